import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { Article } from '@/services/types';
import { useLanguage } from '@/store/hooks';
import { size } from '@/ui/theme';
import { ArticleRows } from './ArticleRows';
import { ContentCarousel } from './ContentCarousel';
import { openItem } from './openItem';
import { ReadingPage } from './ReadingPage';
import { recordListed, recordWayBack } from './records';

const leave = () => {
  recordWayBack();
  back();
};

/** All articles of a section of the home: the first ones also as cards. */
export default function ArticleSeeAll({
  route: { params: { data: articles = [], title } = {} },
}: PageProps<{ data: Article[]; title: string }>) {
  const language = useLanguage();
  // What is in sight answers the tap.
  const shown = useDeferredValue(articles, articles.slice(0, 5));
  const open = (article: Article) => {
    recordListed(article, article.contentType);
    openItem(article, language);
  };
  return (
    <ReadingPage wide leavesAtOnce title={title} onLeave={leave}>
      <View style={styles.cards}>
        <ContentCarousel items={articles.slice(0, 5)} />
      </View>
      <View style={styles.column}>
        <ArticleRows articles={shown} onOpen={open} />
      </View>
    </ReadingPage>
  );
}

const styles = StyleSheet.create({
  cards: { marginVertical: size(24) },
  column: { paddingHorizontal: size(24) },
});
