const invalid = new Set<string>();

/** Pictures of the back end. The browser keeps them by itself, so that only those that are missing need care. */
export const imageStorage = {
  async clear() {},
  isInvalidUri: (address: string) => invalid.has(address),
  find: () => null,
  fetch: (address: string) =>
    new Promise<string>((resolve, reject) => {
      const picture = new Image();
      picture.onload = () => resolve(address);
      picture.onerror = () => {
        invalid.add(address);
        reject(new Error(`The picture ${address} could not be loaded.`));
      };
      picture.src = address;
    }),
};
