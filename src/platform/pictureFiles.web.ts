const read = (uri: string) => fetch(uri).then((response) => response.blob());

/** A browser keeps the picture itself in the place of its name. Its storage is small, so it gets what would be sent. */
export const pictureFiles = {
  keep: async (uri: string) => {
    const { fitPicture, uploadSize } = await import('./pictures');
    const reader = new FileReader();
    reader.readAsDataURL(await read((await fitPicture(uri, uploadSize)).uri));
    await new Promise((resolve, reject) => Object.assign(reader, { onload: resolve, onerror: reject }));
    return String(reader.result);
  },
  find: (name: string): string | null => name,
  remove: (_name: string) => {},
  clear: async () => {},
  partOf: (uri: string, _name: string) => read(uri),
};
