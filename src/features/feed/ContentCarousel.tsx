import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from '@/platform/analytics';
import { activityLog, tapEvent } from '@/services/activity';
import type { Article } from '@/services/types';
import { useLanguage } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { ArticleImage } from '@/ui/CachedImage';
import { Carousel } from '@/ui/Carousel';
import { Chip } from '@/ui/Chip';
import { Receding } from '@/ui/Receding';
import { Ring } from '@/ui/Ring';
import { TapArea } from '@/ui/TapArea';
import { isPad, screenWidth, size, tone, widthPercentageToDP } from '@/ui/theme';
import { useFelt } from '@/ui/useFelt';
import { type Hashtag, hashtagName, openHashtag, openItem, titleOf } from './openItem';
import { openPlanner } from './openPlanner';
import { feedPlace, recordOpening } from './records';

interface Props {
  items: readonly Article[];
  /** From the last card on to the first one. */
  isloop?: boolean;
  /** The card of the retirement planner opens it. */
  hasPlanner?: boolean;
}

/** Things to read as large cards, side by side. */
export function ContentCarousel({ items, isloop, hasPlanner }: Props) {
  const draw = useCallback(
    (item: Article, shown: boolean) => <Story item={item} shown={shown} hasPlanner={hasPlanner} />,
    [hasPlanner],
  );
  return <Carousel neighbours ends={!isloop} items={items} width={cardWidth} renderItem={draw} />;
}

function Story({ item, shown, hasPlanner }: { item: Article; shown: boolean; hasPlanner?: boolean }) {
  const language = useLanguage();
  const [isWaiting, setWaiting] = useState(false);
  const waits = useFelt(isWaiting);
  const open = async () => {
    recordOpening(item);
    if (!isPlanner(item)) return openItem(item, language);
    recordPlanner();
    if (!hasPlanner) return;
    setWaiting(true);
    await openPlanner();
    setWaiting(false);
  };
  return (
    <View style={styles.story}>
      <TapArea aria-busy={waits} onPress={open} style={(pressed) => pressed && styles.pressed}>
        <ArticleImage source={{ uri: item.imageUrl ?? '' }} style={styles.picture} />
        {waits && (
          <View style={styles.wait}>
            <Ring size={size(48)} color={tone.white} />
          </View>
        )}
        <Receding away={!shown} opacity={0}>
          <AppText type="b16" style={styles.title}>
            {titleOf(item, language)}
          </AppText>
          <AppText type="t14" style={styles.grey}>
            {language === 'thai' ? item.shortDesTh : item.shortDesEn}
          </AppText>
        </Receding>
      </TapArea>
      <Receding away={!shown} opacity={0} style={styles.marks}>
        {item.tag?.map((tag) => (
          <Chip
            key={tag.tagNo}
            white
            onPress={() => {
              recordHashtag(tag, item);
              openHashtag(tag, language);
            }}
          >
            {hashtagName(tag, language)}
          </Chip>
        ))}
      </Receding>
    </View>
  );
}

const isPlanner = ({ tag }: Article) => tag?.some(({ tagNameEn }) => tagNameEn === 'Sunvale');

function recordPlanner() {
  tapEvent('tap_button', { ...feedPlace, element: 'Sunvale', location: 'on screen', type: 'icon', always: true });
  activityLog('feed: Sunvale', '');
}

/** Every place of the home to which an item belongs counts the tap. */
const places: [location: string, holds: (item: Article) => boolean][] = [
  ['highlight', ({ isHighlight }) => isHighlight === 1],
  ['market and fund insights', ({ contentType }) => contentType === 'investment_outlook'],
  ['company news and industry', ({ contentType }) => contentType === 'news_and_award'],
  [
    'investment knowledge',
    ({ contentType, isHighlight }) => contentType === 'investment_knowledge' && isHighlight === 1,
  ],
];

function recordHashtag({ tagNameEn }: Hashtag, item: Article) {
  for (const [location, holds] of places) {
    if (holds(item)) {
      tapEvent('tap_card', { ...feedPlace, screen: `content[${item.id}]`, element: tagNameEn, location });
    }
  }
  analytics.screenView(feedPlace.section, `hashtag ${tagNameEn}`);
  analytics.tagScreenName(feedPlace.section);
  activityLog(`hashtag ${tagNameEn}`, feedPlace.section);
  activityLog(`feed : ${tagNameEn}`, '');
}

const cardWidth = Math.round(0.75 * screenWidth) + 7 * Math.round(0.02 * screenWidth);

/** A tablet shows the same part of it. */
const picture = isPad
  ? { width: widthPercentageToDP(87), aspectRatio: 345 / 160 }
  : { width: screenWidth - size(45), height: size(160) };

const styles = StyleSheet.create({
  /** In the middle of the screen it begins where the page's column does. */
  story: { paddingLeft: cardWidth / 2 - widthPercentageToDP(43.5) },
  pressed: { opacity: 0.8 },
  picture: { ...picture, borderRadius: size(8) },
  wait: { ...picture, position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: size(16), marginBottom: size(8) },
  grey: { color: tone.grey },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8), marginTop: size(16) },
});
