/*
 * Shows the opening of an article from nothing but its route params: a cover with category and
 * title, then the text. It loads nothing and keeps no state. The way on to the full article
 * appears only for a link that isLink accepts, and the same string is then handed to openLink.
 */
import { StyleSheet, View } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { isLink, openLink } from '@/platform/openLink';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import ImageOverlay from '@/ui/ImageOverlay';
import { BackButton } from '@/ui/LeaveButton';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

const texts = textTable({ more: ['Read More', 'อ่านเพิ่มเติม'] });

/**
 * Declared as complete, yet the page also renders when it is opened without params.
 */
interface Params {
  imgUrl: string;
  category: string;
  title: string;
  body: string;
  link: string;
}

/** The beginning of an article that goes on outside the app. */
export default function Article({ route: { params = {} } }: PageProps<Params>) {
  // These defaults replace undefined only; a null or an empty body is passed on as it is. The
  // category may be null as well, since it goes through String(category ?? '') before it is put in
  // capitals.
  const { imgUrl, category, title, body = 'Body of Text', link = '' } = params;
  const t = useText();
  return (
    <Screen style={styles.page}>
      <ImageOverlay source={{ uri: imgUrl }} style={styles.cover}>
        <View style={styles.back}>
          <BackButton />
        </View>
        <AppText type="b12" style={styles.white}>
          {String(category ?? '').toUpperCase()}
        </AppText>
        <AppText type="l24" role="heading" numberOfLines={2} style={styles.white}>
          {title}
        </AppText>
      </ImageOverlay>
      <View style={styles.text}>
        <AppText type="t14">{body}</AppText>
        {isLink(link) && (
          <TapArea role="link" hitSlop={size(8)} onPress={() => openLink(link)} style={styles.more}>
            <AppText type="b14" style={styles.link}>
              {t(texts.more)}
            </AppText>
            <Icon name="right" size={size(24)} color={tone.deep} />
          </TapArea>
        )}
      </View>
    </Screen>
  );
}

/**
 * The page gives up its top and side padding so that the cover can reach the edges. Inside the
 * cover, back takes all the height left over, which holds the button at the top and pushes
 * category and title to the bottom.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 0, paddingHorizontal: 0, paddingBottom: size(80) },
  cover: { height: size(185), justifyContent: 'flex-end', padding: size(24), overflow: 'hidden' },
  back: { flex: 1 },
  white: { color: tone.white },
  text: { gap: size(24), padding: size(24) },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  link: { color: tone.deep },
});
