import { lazy, Suspense, useState } from 'react';
import type { PdfViewProps } from './PdfView';
import { WebPage } from './WebPage';

const PdfPages = lazy(() => import('./PdfPages'));

/**
 * Shows a PDF. Browsers on phones have no viewer of their own for one inside a page, so the app draws it. What another site
 * keeps to itself is left to the browser.
 */
export const PdfView = (props: PdfViewProps) => {
  const { source, title, onEnd, onPage } = props;
  const [isForeign, setForeign] = useState(false);
  const uri = String(typeof source === 'object' ? source.uri : source);
  const end = (stands: boolean) => {
    if (stands || onPage || new URL(uri, location.href).origin === location.origin) onEnd(stands);
    else setForeign(true);
  };
  if (isForeign) return <WebPage uri={`${uri}#toolbar=0&navpanes=0`} title={title} onEnd={onEnd} />;
  return (
    <Suspense>
      <PdfPages {...props} onEnd={end} />
    </Suspense>
  );
};
