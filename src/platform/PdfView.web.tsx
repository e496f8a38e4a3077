import type { PdfViewProps } from './PdfView';
import { WebPage } from './WebPage';

/** Shows a PDF, with the browser's own viewer but without its bars. */
export const PdfView = ({ source, ...rest }: PdfViewProps) => (
  <WebPage uri={`${typeof source === 'object' ? source.uri : source}#toolbar=0&navpanes=0`} {...rest} />
);
