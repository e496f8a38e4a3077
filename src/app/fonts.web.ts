/**
 * The faces of the app under the names by which its styles call them. The browser fetches what a text needs of them; those
 * of the first page are on their way before it is drawn.
 */
const thai = 'U+02D7, U+0303, U+0331, U+0E01-0E5B, U+200C-200D, U+25CC';
const latin = 'U+0000-00FF, U+2000-206F, U+20AC, U+2122, U+2191, U+2193, U+2212, U+FEFF';
const faces = [
  ['Lumaren-Light', thai, require('@fontsource/anuphan/files/anuphan-thai-300-normal.woff2')],
  ['Lumaren-Light', latin, require('@fontsource/anuphan/files/anuphan-latin-300-normal.woff2')],
  ['Lumaren-Regular', thai, require('@fontsource/anuphan/files/anuphan-thai-400-normal.woff2')],
  ['Lumaren-Regular', latin, require('@fontsource/anuphan/files/anuphan-latin-400-normal.woff2')],
  ['Lumaren-Bold', thai, require('@fontsource/anuphan/files/anuphan-thai-600-normal.woff2')],
  ['Lumaren-Bold', latin, require('@fontsource/anuphan/files/anuphan-latin-600-normal.woff2')],
  ['Prompt-Regular', thai, require('@fontsource/prompt/files/prompt-thai-400-normal.woff2')],
  ['Prompt-Regular', latin, require('@fontsource/prompt/files/prompt-latin-400-normal.woff2')],
] as const;

export async function loadFonts() {
  for (const [family, unicodeRange, file] of faces) {
    const address = typeof file === 'string' ? file : file.uri;
    document.fonts.add(new FontFace(family, `url(${address})`, { unicodeRange, display: 'block' }));
  }
  for (const family of ['Lumaren-Regular', 'Lumaren-Bold']) document.fonts.load(`1em ${family}`, 'aก').catch(() => {});
}
