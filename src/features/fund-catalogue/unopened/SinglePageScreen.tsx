/*
 * Shows one centred title and text under a bar with a close button. All the words come from the
 * route, and the page keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { AppText } from '@/ui/AppText';
import { CloseButton } from '@/ui/LeaveButton';
import { Colors, heightPercentageToDP, size, tone } from '@/ui/theme';

/** A title and a text about something, under a cross that closes them. */
export default function SinglePageScreen({
  route: { params: { title = '', body = '', titleItem = '' } = {} },
}: PageProps<{ title: string; body: string; titleItem: string }>) {
  // Parameters that are missing become empty text, also when there are none at all. The fixed
  // words remain: titleItem 'A' and title 'B' give 'Title for A B', and without them only 'Title
  // for' can be seen.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <CloseButton color={tone.ink} />
      </View>
      <View style={styles.content}>
        <AppText type="l30" role="heading" style={styles.words}>{`Title for ${titleItem} ${title}`}</AppText>
        <AppText type="t16" style={styles.words}>{`Content for ${titleItem} ${body}`}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.white },
  bar: { height: heightPercentageToDP(12.5), justifyContent: 'flex-end', padding: size(24) },
  content: { flex: 1, justifyContent: 'center', gap: size(8), padding: size(24), backgroundColor: Colors.grey05 },
  words: { textAlign: 'center' },
});
