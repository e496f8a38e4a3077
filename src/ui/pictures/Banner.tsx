import { StyleSheet, View } from 'react-native';
import { bannerTexts } from '@/shared/texts/pictures';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { radius, tone, widthPercentageToDP } from '../theme';
import { Picture } from './Picture';

/** The drawing of a banner by itself. */
export const withoutGround = (banner: string) =>
  banner.replace(/<path fill="var\(--ground[^>]*>/g, '').replace(/viewBox="[^"]*"/, 'viewBox="216 8 120 112"');

interface Props {
  /** One of the drawings `banner-…`. */
  of: string;
  text: keyof typeof bannerTexts;
  width?: number;
}

/** An invitation: what it is about on the left, its drawing on the right. */
export function Banner({ of, text, width = widthPercentageToDP(87) }: Props) {
  const t = useText();
  return (
    <View style={[styles.card, { width }]}>
      <Picture of={of} width={width} />
      <View style={[styles.words, { paddingLeft: width * 0.07, width: width * 0.62 }]}>
        <AppText type="b18" style={styles.title}>
          {t(bannerTexts[text])}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.card, overflow: 'hidden' },
  words: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  title: { color: tone.white },
});
