/** What the app takes of the PDF parser. */
declare module 'pdfjs-dist/legacy/build/pdf.mjs' {
  interface Viewport {
    width: number;
    height: number;
    convertToViewportPoint(x: number, y: number): [left: number, top: number];
  }
  export interface Page {
    getViewport(options: { scale: number }): Viewport;
    getTextContent(): Promise<{ items: { str?: string }[] }>;
    getAnnotations(): Promise<{ url?: string; rect: [left: number, bottom: number, right: number, top: number] }[]>;
    render(options: { canvas: HTMLCanvasElement; viewport: Viewport }): { promise: Promise<void> };
  }
  export function getDocument(options: { url: string; verbosity: number }): {
    promise: Promise<{ numPages: number; getPage(number: number): Promise<Page> }>;
    destroy(): Promise<void>;
  };
}
/** Loaded for what it does: it offers itself to the parser. */
declare module 'pdfjs-dist/legacy/build/pdf.worker.mjs';
