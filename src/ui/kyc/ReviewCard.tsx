import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { PhotoBox } from '../pictures/PhotoBox';
import { radius, size, tone, widthPercentageToDP } from '../theme';
import { WordsButton } from '../WordsButton';

const texts = textTable({ edit: ['Edit', 'แก้ไขข้อมูล'] });

/** As wide as the screen allows for the next card to look in. */
export const reviewWidth = Math.round(widthPercentageToDP(75)) + 2 * Math.round(widthPercentageToDP(2));

export type ReviewRow = readonly [label: TextEntry, value: string];

interface HeadProps {
  title: TextEntry;
  /** Leads to where it was filled in. */
  onEdit?: () => void;
  /** A correction is being saved. */
  busy?: boolean;
  /** How it stands, in a word. */
  status?: ReactNode;
}
const Head = ({ title, onEdit, busy, status }: HeadProps) => {
  const t = useText();
  return (
    <View style={styles.head}>
      <AppText type="b16" role="heading" style={styles.title}>
        {t(title)}
      </AppText>
      {status}
      {onEdit && (
        <WordsButton
          type="b16"
          busy={busy}
          content={t(texts.edit)}
          label={`${t(texts.edit)} ${t(title)}`}
          hitSlop={size(12)}
          onPress={onEdit}
        />
      )}
    </View>
  );
};

interface Props extends HeadProps {
  /** Whose section it is, where there are several. */
  of?: { title: string; text: string };
  rows: readonly ReviewRow[];
  /** Stands below the rows. */
  children?: ReactNode;
}
/** One section of an application, to be read once more. */
export function ReviewCard({ of: owner, rows, children, ...head }: Props) {
  const t = useText();
  return (
    <View style={styles.card}>
      <Head {...head} />
      {owner && (
        <View style={styles.owner}>
          <AppText type="b14">{owner.title}</AppText>
          <AppText type="t12" style={styles.label}>
            {owner.text}
          </AppText>
        </View>
      )}
      {rows.map(([label, value], index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <View key={index} style={styles.row}>
          <AppText type="t12" style={styles.label}>
            {t(label)}
          </AppText>
          <AppText type="b14" style={styles.value}>
            {value}
          </AppText>
        </View>
      ))}
      {children}
    </View>
  );
}

interface PictureProps extends HeadProps, Pick<ComponentProps<typeof PhotoBox>, 'image' | 'checkImage' | 'sends'> {
  /** What it shows, if the title doesn't say enough. */
  note?: string;
  /** Ways to another picture. Without them this one stays. */
  ways?: { onCameraPress: () => void; onUploadPress: () => void };
}
const none = { onCameraPress() {}, onUploadPress() {} };

/** The same for a picture. */
export const ReviewPicture = ({ image, checkImage, sends, ways, note, ...head }: PictureProps) => (
  <PhotoBox
    image={image}
    checkImage={checkImage}
    sends={sends}
    useViewAsChildrenContainer
    editMode={!!ways}
    {...(ways ?? none)}
    containerStyle={styles.card}
    textContainer={styles.caption}
  >
    <Head {...head} />
    {note && <AppText type="t14">{note}</AppText>}
  </PhotoBox>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    width: '100%',
    marginBottom: 0,
    paddingTop: size(8),
    paddingBottom: size(16),
    paddingHorizontal: size(16),
    borderRadius: radius.card,
    backgroundColor: tone.white,
  },
  caption: { marginBottom: size(8) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(16),
    minHeight: size(56),
    marginBottom: size(8),
    borderBottomWidth: 1,
    borderColor: tone.line,
  },
  title: { flexShrink: 1 },
  owner: { marginBottom: size(8), paddingBottom: size(8), borderBottomWidth: 1, borderColor: tone.line },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: size(16) },
  /** Gives way before its value. */
  label: { flexShrink: 1, color: tone.grey },
  value: { flexShrink: 0, maxWidth: '70%', textAlign: 'right' },
});
