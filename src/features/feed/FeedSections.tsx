import { type ComponentType, memo, type Ref, startTransition, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { RootState } from '@/store';
import { useAppSelector, useText } from '@/store/hooks';
import type { FeedState } from '@/store/slices/feed';
import { AppText } from '@/ui/AppText';
import { radius, screenHeight, size, tone } from '@/ui/theme';
import { AnnouncementsSection } from './AnnouncementsSection';
import { InvestorGuideSection, KnowledgeSection, MarketInsightsSection, NewsSection } from './ArticleSections';
import { IpoFundsSection, RecommendedFundsSection, TopPerformanceFundsSection } from './FundSections';
import { HighlightsSection } from './HighlightsSection';
import { SimpleAdvisorySection } from './SimpleAdvisorySection';
import { feed, mapFeed } from './texts';

/** Below a heading of its own, where the service orders the sections. */
const memberNews = 'รายงาน ข่าวสารกองทุนสำรองเลี้ยงชีพ';

type List = { [Key in keyof FeedState]: FeedState[Key] extends unknown[] ? Key : never }[keyof FeedState];

/**
 * The sections by the names that the service orders them by, each with the list that it takes from the store. Without a list
 * to show there is no section.
 */
const sections: Record<string, [list: List, Section: ComponentType]> = {
  แนะนำ: ['recommendFeeds', HighlightsSection],
  'กองทุน IPO': ['ipoFunds', IpoFundsSection],
  มุมมองการลงทุน: ['feedInsights', MarketInsightsSection],
  กองทุนแนะนำ: ['recommendFunds', RecommendedFundsSection],
  ข่าวสารและรางวัล: ['feedNewsAndGuide', () => <NewsSection list="feedNewsAndGuide" title={feed[6]} />],
  กองทุนผลตอบแทนเด่น: ['bestPerformanceFunds', TopPerformanceFundsSection],
  แผนการลงทุนตัวอย่าง: ['simpleAdvisoryData', SimpleAdvisorySection],
  สาระการลงทุน: ['feedInvestmentMaterial', KnowledgeSection],
  คู่มือนักลงทุน: ['feedGuide', InvestorGuideSection],
  ประกาศกองทุนรวม: ['feedAnnounceMent', AnnouncementsSection],
  [memberNews]: ['feedPVDCategory1', () => <NewsSection list="feedPVDCategory1" title={feed[11]} />],
  คลังความรู้ด้านการวางแผนการเงิน: [
    'feedPVDCategory2',
    () => <NewsSection hasPlanner list="feedPVDCategory2" title={feed[12]} />,
  ],
  หนังสือชี้ชวนส่วนสรุปกองทุนสำรองเลี้ยงชีพ: ['feedPVDCategory3', () => <NewsSection list="feedPVDCategory3" title={feed[13]} />],
};

/** In this order where the service has none. */
const usual = Object.keys(sections);

const orderOf = ({ feedReducer }: RootState) => feedReducer.feedSortList;
const shownSections = (state: RootState) =>
  (orderOf(state).length > 0 ? orderOf(state) : usual).filter((name) => {
    const list = sections[name]?.[0];
    return list && state.feedReducer[list].length > 0;
  });

/** There is something to show, old or new. */
export const useHasFeed = () => useAppSelector((state) => shownSections(state).length > 0);

/** Is told how far the page has been scrolled. */
export type Follow = (scrolled: number) => void;

/** So many screens are drawn ahead while there is time: what is drawn as it is scrolled to costs frames. */
const ahead = 6;

/** The first two sections stand at once, the others before they come into sight. */
export function FeedSections({ ref }: { ref: Ref<Follow> }) {
  const names = useAppSelector(shownSections, shallowEqual);
  const isOrdered = useAppSelector((state) => orderOf(state).length > 0);
  const [drawn, setDrawn] = useState(2);
  const at = useRef({ scrolled: 0, end: 0 });
  const look = () => {
    const { scrolled, end } = at.current;
    if (end < scrolled + (1 + ahead) * screenHeight) startTransition(() => setDrawn(drawn + 1));
  };
  useImperativeHandle(ref, () => (scrolled) => {
    at.current.scrolled = scrolled;
    look();
  });
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        at.current.end = layout.y + layout.height;
        look();
      }}
    >
      {names.slice(0, drawn).map((name, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the service may name a section twice
        <Section key={`${name} ${place}`} name={name} isHeaded={isOrdered && name === memberNews} />
      ))}
    </View>
  );
}

const Section = memo(({ name, isHeaded }: { name: string; isHeaded: boolean }) => {
  const t = useText();
  const Content = sections[name]?.[1];
  return (
    <>
      {isHeaded && (
        <AppText type="b14" role="heading" style={styles.heading}>
          {t(mapFeed.providentFund)}
        </AppText>
      )}
      {Content && <Content />}
    </>
  );
});

const styles = StyleSheet.create({
  heading: {
    marginBottom: size(-24),
    alignSelf: 'center',
    marginTop: size(48),
    paddingVertical: size(8),
    paddingHorizontal: size(24),
    borderRadius: radius.full,
    backgroundColor: tone.sky,
    color: tone.deep,
    overflow: 'hidden',
  },
});
