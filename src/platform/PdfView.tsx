import Pdf from 'react-native-pdf';
import { openLink } from './openLink';

export interface PdfViewProps {
  /** A file of the app package, or an address. */
  source: number | string | { readonly uri: string };
  title: string;
  /** True when the document stands, false when it could not be had. */
  onEnd: (loaded: boolean) => void;
  /** Which page shows now, and how many there are. */
  onPage?: (page: number, count: number) => void;
}

/** Shows a PDF. A link in it opens outside the app. */
export const PdfView = ({ source, onEnd, onPage }: PdfViewProps) => (
  <Pdf
    source={typeof source === 'string' ? { uri: source } : source}
    trustAllCerts={false}
    fitPolicy={0}
    renderActivityIndicator={() => <></>}
    onLoadComplete={() => onEnd(true)}
    onPageChanged={onPage}
    onError={() => onEnd(false)}
    onPressLink={openLink}
    style={{ flex: 1, backgroundColor: 'transparent' }}
  />
);
