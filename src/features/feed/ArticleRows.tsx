import { StyleSheet, View } from 'react-native';
import type { Article } from '@/services/types';
import { tone } from '@/ui/theme';
import { ArticleRow } from './ArticleRow';

interface Props {
  articles: readonly Article[];
  dated?: boolean;
  onOpen: (article: Article) => void;
}

/** Articles one below the other, with a rule above the first one too. */
export const ArticleRows = ({ articles, dated, onOpen }: Props) => (
  <View style={styles.list}>
    {articles.map((article) => (
      <ArticleRow key={article.id} dated={dated} article={article} onPress={() => onOpen(article)} />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { borderTopWidth: 1, borderTopColor: tone.line } });
