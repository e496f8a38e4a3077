/*
 * Shows a PDF, either inside another page through `PdfDocument` or as a page of its own with a
 * closing cross. The page takes a source or a bare address from the route, and the source wins if
 * both are there. An empty address counts as none, so it ends in the notice and not in a viewer
 * without a file.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import notFound from '@/assets/pictures/notice-not-found';
import type { PageProps } from '@/navigation/pages';
import { PdfView, type PdfViewProps } from '@/platform/PdfView';
import { useText } from '@/store/hooks';
import { Arriving } from '../Arriving';
import { CloseButton } from '../LeaveButton';
import { Picture } from '../pictures/Picture';
import { StateNotice } from '../StateNotice';
import { shadow, size, tone } from '../theme';
import type { DocumentSource } from './legalDocuments';

const name = { english: 'Document', thai: 'เอกสาร' };
const missing = { english: 'This document is not available yet.', thai: 'ยังไม่มีเอกสารนี้' };

/**
 * `onPage` is handed on to `PdfView` untouched. An empty `title` is replaced by the general word,
 * just like one left out.
 */
interface DocumentProps extends Pick<PdfViewProps, 'onPage'> {
  source?: DocumentSource;
  title?: string;
}

/** A PDF that fills its place, or a word that there is none. */
export function PdfDocument({ source, title, onPage }: DocumentProps) {
  const t = useText();
  // Returns before `PdfView` is mounted. Hooks have to stay above this line, as they must run on
  // every render.
  if (!source) {
    return <StateNotice fill picture={<Picture of={notFound} on="white" width={size(120)} />} title={t(missing)} />;
  }
  return (
    <Arriving>{(onEnd) => <PdfView source={source} title={title || t(name)} onEnd={onEnd} onPage={onPage} />}</Arriving>
  );
}

/** One document under a cross that closes it: a file of the app, or whatever lies at an address. */
export default function PdfPage({
  route: { params: { source, uri = '' } = {} },
}: PageProps<{ source: DocumentSource; uri: string }>) {
  // The inset is a margin above the bar, so the bar keeps its full height below a notch or status
  // bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <View style={[styles.bar, { marginTop: top }]}>
        <CloseButton color={tone.ink} />
      </View>
      <PdfDocument source={source ?? (uri ? { uri } : undefined)} />
    </View>
  );
}

/**
 * The bar is drawn before the document; its `zIndex` keeps its shadow above what follows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.white },
  bar: {
    zIndex: 1,
    height: size(70),
    justifyContent: 'center',
    paddingHorizontal: size(24),
    backgroundColor: tone.white,
    ...shadow.lift,
  },
});
