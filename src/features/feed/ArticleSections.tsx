/*
 * Builds the article sections of the feed from one component, `ArticleSection`, which the exported
 * ones merely configure. It reads its list from the store by name, shows the first articles as
 * cards in a carousel and the next ones as rows, and hands the complete list to the page behind
 * the button for all.
 */
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import { activityLog, tapEvent } from '@/services/activity';
import type { Article } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { size } from '@/ui/theme';
import { ArticleRows } from './ArticleRows';
import { ContentCarousel } from './ContentCarousel';
import { FeedSection, feedColumn } from './FeedSection';
import { openItem } from './openItem';
import { feedPlace, recordItem, recordViewAll } from './records';
import { feed } from './texts';

interface Section {
  /**
   * Used directly as a key of the feed's state, so a new name in `ArticleList` needs a list there.
   */
  list: ArticleList;
  title: TextEntry;
  /** What the analytics call it. */
  location: string;
  /** How many of its articles stand as cards, and how many of the next ones as rows. */
  cards: number;
  /**
   * Left out, it counts as none.
   */
  rows?: number;
  /**
   * Goes to the carousel only, so it has no effect in a section without cards.
   */
  hasPlanner?: boolean;
  /** The activity log has always known every tap in it. */
  isLogged?: boolean;
}
export type ArticleList =
  'feedInsights' | 'feedNewsAndGuide' | 'feedGuide' | 'feedInvestmentMaterial' | `feedPVDCategory${1 | 2 | 3}`;

function ArticleSection({ list, title, location, cards, rows = 0, hasPlanner, isLogged }: Section) {
  const t = useText();
  const language = useLanguage();
  const articles = useAppSelector(({ feedReducer }) => feedReducer[list]);
  const viewAll = () => {
    recordViewAll(location, isLogged);
    push('ArticleSeeAll', { data: articles, title: t(title) });
  };
  // Serves the rows only; the carousel isn't given it.
  const open = (article: Article) => {
    // A logged section reports 'list item' even for a highlighted article.
    const type = !isLogged && article.isHighlight === 1 ? 'highlight item' : 'list item';
    tapEvent('tap_card', { ...feedPlace, element: String(article.id), location, type });
    recordItem(article);
    if (isLogged) activityLog(`feed : ${article.id}`, '');
    openItem(article, language);
  };
  // Starts where the cards end: 5 cards and 3 rows take the articles at 5, 6 and 7. If there are
  // only six articles a single row remains, and with five or fewer the block of rows is left out.
  const listed = articles.slice(cards, cards + rows);
  return (
    <FeedSection title={t(title)} onViewAll={viewAll}>
      {cards > 0 && <ContentCarousel items={articles.slice(0, cards)} hasPlanner={hasPlanner} />}
      {listed.length > 0 && (
        <View style={[styles.rows, cards > 0 && styles.below]}>
          <ArticleRows dated articles={listed} onOpen={open} />
        </View>
      )}
    </FeedSection>
  );
}

export const KnowledgeSection = () => (
  <ArticleSection list="feedInvestmentMaterial" title={feed[8]} location="investment knowledge" cards={5} rows={3} />
);
export const MarketInsightsSection = () => (
  <ArticleSection list="feedInsights" title={feed[4]} location="market and fund insights" cards={5} />
);
export const InvestorGuideSection = () => (
  <ArticleSection list="feedGuide" title={feed[9]} location="investor guide" cards={0} rows={3} isLogged />
);
/**
 * The caller chooses list, title and planner; the reported location and the number of cards are
 * the same for all news.
 */
export const NewsSection = (news: Pick<Section, 'list' | 'title' | 'hasPlanner'>) => (
  <ArticleSection {...news} location="company news and industry" cards={5} />
);

const styles = StyleSheet.create({
  rows: { width: feedColumn, alignSelf: 'center' },
  below: { marginTop: size(24) },
});
