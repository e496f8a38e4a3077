/** What the bundler makes of a file: a number on phones, an address in the browser, with the size where it is a picture. */
declare module '*.pdf' {
  const file: number | string;
  export default file;
}

declare module '*.ttf' {
  const file: number | string;
  export default file;
}

declare module '*.png' {
  const file: import('react-native').ImageRequireSource;
  export default file;
}

declare module '*.jpg' {
  const file: import('react-native').ImageRequireSource;
  export default file;
}
