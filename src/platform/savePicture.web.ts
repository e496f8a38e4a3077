import type { Drawn } from './savePicture';

/** Sharp enough to be scanned from a screen or from paper. */
const density = 3;

async function load(svg: SVGElement) {
  const drawing = svg.cloneNode(true) as SVGElement;
  const { width, height } = svg.getBoundingClientRect();
  drawing.setAttribute('width', String(width));
  drawing.setAttribute('height', String(height));
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(drawing))}`;
  await image.decode();
  return image;
}

/** Draws grounds, drawings and words where the page has them. */
async function paint(canvas: CanvasRenderingContext2D, node: Node, left: number, top: number) {
  if (node instanceof Text) {
    const { font, color } = getComputedStyle(node.parentElement as Element);
    Object.assign(canvas, { font, fillStyle: color });
    const range = document.createRange();
    for (const { index, segment } of new Intl.Segmenter('th', { granularity: 'word' }).segment(node.data)) {
      range.setStart(node, index);
      range.setEnd(node, index + segment.length);
      // Of a word that begins a line, the first box can be the end of the line before.
      const place = [...range.getClientRects()].at(-1) ?? range.getBoundingClientRect();
      const { fontBoundingBoxAscent: ascent, fontBoundingBoxDescent: descent } = canvas.measureText(segment);
      canvas.fillText(segment, place.left - left, place.top - top + (place.height + ascent - descent) / 2);
    }
    return;
  }
  if (!(node instanceof Element)) return;
  const place = node.getBoundingClientRect();
  const [x, y] = [place.left - left, place.top - top];
  if (node instanceof SVGElement) {
    return canvas.drawImage(await load(node), x, y, place.width, place.height);
  }
  if (node instanceof HTMLImageElement) {
    await node.decode();
    return canvas.drawImage(node, x, y, place.width, place.height);
  }
  const { backgroundColor, borderTopLeftRadius } = getComputedStyle(node);
  canvas.fillStyle = backgroundColor;
  canvas.beginPath();
  canvas.roundRect(x, y, place.width, place.height, Number.parseFloat(borderTopLeftRadius));
  canvas.fill();
  for (const child of node.childNodes) await paint(canvas, child, left, top);
}

async function addressOf(view: Drawn) {
  const element = view.current as unknown as HTMLElement;
  const { left, top, width, height } = element.getBoundingClientRect();
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: width * density, height: height * density });
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.scale(density, density);
  await paint(context, element, left, top);
  return canvas.toDataURL('image/png');
}

/** What the view shows: as text, and as an address that holds all of it. */
export async function pictureOf(view: Drawn) {
  const pathName = await addressOf(view);
  return { encoded: pathName.replace(/^.*,/, ''), pathName };
}

/** A browser has no file of it. */
export const dropPicture = (_pathName: string) => false;

/** Downloads what the view shows as a picture. */
export async function savePicture(view: Drawn, name: string): Promise<'saved' | 'denied'> {
  const link = document.createElement('a');
  link.href = await addressOf(view);
  link.download = `${name}.png`;
  link.click();
  return 'saved';
}
