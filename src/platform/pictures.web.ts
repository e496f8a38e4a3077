import { type Fit, options, type Stamp, type Taken } from './pictureSizes';

export * from './pictureSizes';

const load = async (uri: string) => createImageBitmap(await fetch(uri).then((response) => response.blob()));

/** Draws the picture anew, and whatever comes over it. */
async function draw(
  picture: ImageBitmap,
  scale: number,
  quality: number,
  over?: (context: CanvasRenderingContext2D, width: number, height: number) => void,
): Promise<Taken> {
  const canvas = document.createElement('canvas');
  const width = Math.round(picture.width * scale);
  const height = Math.round(picture.height * scale);
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.drawImage(picture, 0, 0, width, height);
  over?.(context, width, height);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!file) throw new Error('The picture could not be drawn.');
  return { uri: URL.createObjectURL(file), width, height };
}

/** The picture as a file that fits. A small one keeps its size. */
export async function fitPicture(uri: string, { width, height, quality }: Fit) {
  const picture = await load(uri);
  return draw(picture, Math.min(1, width / picture.width, height / picture.height), quality);
}

/** A copy of the picture with the stamp on it. */
export async function stampPicture({ uri }: Taken, { mark, scale, words, fontSize, color }: Stamp) {
  const [picture, drawn] = await Promise.all([uri, String(mark)].map(load));
  const { uri: stamped } = await draw(picture as ImageBitmap, 1, 0.92, (context, width, height) => {
    const { width: wide, height: high } = drawn as ImageBitmap;
    context.drawImage(
      drawn as ImageBitmap,
      (width - wide * scale) / 2,
      (height - high * scale) / 2,
      wide * scale,
      high * scale,
    );
    Object.assign(context, { font: `${fontSize}px sans-serif`, fillStyle: color, textAlign: 'center' });
    context.fillText(words, width / 2, height / 2 + fontSize);
  });
  return stamped;
}

/** Lets the customer choose from their photos, and tells as soon as they have. Undefined when they don't. */
export async function pickPicture(chosen?: () => void) {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
  await new Promise((resolve) => {
    Object.assign(input, { onchange: resolve, oncancel: resolve });
    input.click();
  });
  const [file] = input.files ?? [];
  if (!file) return undefined;
  chosen?.();
  return fitPicture(URL.createObjectURL(file), options);
}
