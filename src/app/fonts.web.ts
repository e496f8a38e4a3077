import { afterFirstPage } from '@/navigation/afterFirstPage';

/**
 * The faces of the app under the names by which its styles call them. Those of the first page are on their way before it is
 * drawn; the others follow as soon as it stands, so that no title has to wait for its face.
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

function add([family, unicodeRange, file]: (typeof faces)[number]) {
  const address = typeof file === 'string' ? file : file.uri;
  const face = new FontFace(family, `url(${address})`, { unicodeRange, display: 'block' });
  document.fonts.add(face);
  return face;
}

/** A face whose file was lost on its way never asks for it again: a new one takes its place. */
function keep(face: (typeof faces)[number]) {
  let added = add(face);
  return () => {
    if (added.status === 'error') {
      document.fonts.delete(added);
      added = add(face);
    }
    return added.load();
  };
}

export async function loadFonts() {
  const kept = faces.map(keep);
  for (const family of ['Lumaren-Regular', 'Lumaren-Bold']) document.fonts.load(`1em ${family}`, 'aก').catch(() => {});
  afterFirstPage(() => Promise.all(kept.map((load) => load())));
}
