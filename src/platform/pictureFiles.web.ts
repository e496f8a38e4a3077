const read = (uri: string) => fetch(uri).then((response) => response.blob());

/** A browser keeps the picture itself in the place of its name. */
export const pictureFiles = {
  keep: async (uri: string) => {
    const reader = new FileReader();
    reader.readAsDataURL(await read(uri));
    await new Promise((resolve, reject) => Object.assign(reader, { onload: resolve, onerror: reject }));
    return String(reader.result);
  },
  find: (name: string): string | null => name,
  remove: (_name: string) => {},
  clear: async () => {},
  partOf: (uri: string, _name: string) => read(uri),
};
