import { lazy, Suspense } from 'react';
import type { PdfViewProps } from './PdfView';
import { WebPage } from './WebPage';

const PdfPages = lazy(() => import('./PdfPages'));

/** Shows a PDF, with the browser's own viewer but without its bars. Where the pages count, the app draws them itself. */
export const PdfView = (props: PdfViewProps) => {
  const { source, onPage, ...rest } = props;
  if (!onPage) {
    return <WebPage uri={`${typeof source === 'object' ? source.uri : source}#toolbar=0&navpanes=0`} {...rest} />;
  }
  return (
    <Suspense>
      <PdfPages {...props} />
    </Suspense>
  );
};
