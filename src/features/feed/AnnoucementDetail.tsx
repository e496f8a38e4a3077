/*
 * Shows the document of one announcement below its title. Both come from the route; if it brings
 * no parameters the page still opens, without a heading and with no source for the document.
 */
import { StyleSheet } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { AppText } from '@/ui/AppText';
import { PdfDocument } from '@/ui/documents/PdfPage';
import { Screen } from '@/ui/Screen';
import { size } from '@/ui/theme';
import { ReadingHeader } from './ReadingPage';

/** The document of an announcement. */
export default function AnnoucementDetail({
  route: { params: { pdf, title } = {} },
}: PageProps<{ pdf: string; title: string }>) {
  // Scrolling is switched off for the screen, and the bottom padding is zero so that the document
  // can reach the edge.
  return (
    <Screen ground="white" scroll={false} style={styles.page} header={<ReadingHeader />}>
      {title && (
        <AppText type="t14" role="heading" aria-level={1} style={styles.title}>
          {title}
        </AppText>
      )}
      <PdfDocument source={pdf ? { uri: pdf } : undefined} title={title} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: size(8), paddingBottom: 0 },
  title: { marginBottom: size(16), paddingHorizontal: size(24) },
});
