import type { Page } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { useEffect, useRef } from 'react';
import type { PdfViewProps } from './PdfView';

/** One page as a picture that tells its text, with its links above it. */
async function draw(page: Page, width: number) {
  const scale = width / page.getViewport({ scale: 1 }).width;
  const viewport = page.getViewport({ scale });
  const sharp = page.getViewport({ scale: scale * Math.min(2, devicePixelRatio) });
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: sharp.width, height: sharp.height });
  canvas.style.width = '100%';
  canvas.setAttribute('role', 'img');
  const [{ items }, notes] = await Promise.all([
    page.getTextContent(),
    page.getAnnotations(),
    page.render({ canvas, viewport: sharp }).promise,
  ]);
  canvas.ariaLabel = items.map(({ str }) => str).join(' ');

  const sheet = document.createElement('div');
  sheet.style.position = 'relative';
  sheet.append(canvas);
  for (const { url, rect } of notes) {
    if (!url) continue;
    const [left, bottom] = viewport.convertToViewportPoint(rect[0], rect[1]);
    const [right, top] = viewport.convertToViewportPoint(rect[2], rect[3]);
    const link = Object.assign(document.createElement('a'), { href: url, target: '_blank', rel: 'noreferrer' });
    link.ariaLabel = url;
    link.style.cssText = `position:absolute;left:${left}px;top:${top}px;width:${right - left}px;height:${bottom - top}px`;
    sheet.append(link);
  }
  return sheet;
}

/** A PDF that tells which of its pages shows: the browser's own viewer keeps that to itself. */
export default function PdfPages({ source, title, onEnd, onPage }: PdfViewProps) {
  const place = useRef<HTMLElement>(null);
  const tell = useRef({ onEnd, onPage });
  tell.current = { onEnd, onPage };
  const url = typeof source === 'object' ? source.uri : String(source);

  useEffect(() => {
    const view = place.current;
    if (!view) return;
    const leaving = new AbortController();
    const { signal } = leaving;
    const look = (count: number) => {
      const middle = view.getBoundingClientRect().top + view.clientHeight / 2;
      const isAtEnd = view.scrollTop + view.clientHeight >= view.scrollHeight - 1;
      const begun = [...view.children].filter((sheet) => sheet.getBoundingClientRect().top <= middle).length;
      tell.current.onPage?.(isAtEnd ? view.children.length : begun, count);
    };
    const show = async () => {
      try {
        // The parser comes with the first document, and then works in the page itself.
        const [{ getDocument }] = await Promise.all([
          import('pdfjs-dist/legacy/build/pdf.mjs'),
          import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
        ]);
        const task = getDocument({ url, verbosity: 0 });
        signal.addEventListener('abort', () => task.destroy());
        const pdf = await task.promise;
        view.addEventListener('scroll', () => look(pdf.numPages), { signal });
        for (let number = 1; number <= pdf.numPages; number++) {
          const sheet = await draw(await pdf.getPage(number), view.clientWidth);
          if (signal.aborted) return;
          view.append(sheet);
          tell.current.onEnd(true);
          look(pdf.numPages);
        }
      } catch {
        if (!signal.aborted) tell.current.onEnd(false);
      }
    };
    show();
    return () => {
      leaving.abort();
      view.replaceChildren();
    };
  }, [url]);
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the keys scroll it
    <section ref={place} aria-label={title} tabIndex={0} style={{ flex: 1, overflowY: 'auto' }} />
  );
}
