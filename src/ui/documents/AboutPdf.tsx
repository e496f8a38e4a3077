/*
 * Shows one PDF under a header with its name. The route either names a document of the app, looked
 * up in the current language, or gives an address, and `frome` decides which. Whatever can't be
 * resolved becomes undefined, for which `PdfDocument` shows its notice.
 */
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { isSafePage } from '@/platform/WebPage';
import { recordTap } from '@/services/activity';
import { useLanguage } from '@/store/hooks';
import { Header } from '../Header';
import { Screen } from '../Screen';
import { tone } from '../theme';
import { type DocumentKey, legalDocuments } from './legalDocuments';
import { PdfDocument } from './PdfPage';

interface Params {
  /** The key of a document of ours, or the address of another one. */
  documentName: DocumentKey | (string & {});
  /** The title. */
  name: string;
  /** "Simple_Advisory" says that an address is given. */
  frome: string;
}

/** One document under its name. */
export default function AboutPdf({
  route: { params: { documentName = '', name = '', frome } = {} },
}: PageProps<Params>) {
  const language = useLanguage();
  // Typed as partial because the name comes from the route and may match no key.
  const ours: Partial<Record<string, (typeof legalDocuments)[typeof language][DocumentKey]>> = legalDocuments[language];
  // An address is used only if `isSafePage` accepts it. Without `frome` the same text is taken as
  // a key and finds nothing.
  const source = frome !== 'Simple_Advisory' ? ours[documentName] : isSafePage(documentName) ? documentName : undefined;
  // The tap is recorded before the page is left.
  const leave = () => {
    recordTap({
      section: 'feed section',
      screen: 'about pdf',
      element: 'icon chevron left',
      location: 'banner open mf account',
      always: true,
    });
    back();
  };
  return (
    <Screen
      ground="white"
      scroll={false}
      style={{ paddingTop: 0, paddingBottom: 0 }}
      header={<Header color={tone.ink} headerTitle={name} stepBarEnabled={false} onLeftPress={leave} />}
    >
      <PdfDocument source={source} title={name} />
    </Screen>
  );
}
