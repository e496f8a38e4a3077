/*
 * Draws a list of articles, and a placeholder of the same build with five rows. Both use the
 * `list` style and the same measures for the picture, so that little moves when the articles
 * arrive. The widths of the grey bars double as keys and therefore have to differ from one
 * another.
 */
import { StyleSheet, View } from 'react-native';
import type { Article } from '@/services/types';
import { Row } from '@/ui/Row';
import { Bone, Breath, Placeholder } from '@/ui/Skeleton';
import { tone } from '@/ui/theme';
import { ArticleRow, articlePicture } from './ArticleRow';

interface Props {
  /**
   * If empty, the style with the rule is left out, so no stray line is drawn.
   */
  articles: readonly Article[];
  dated?: boolean;
  /**
   * Gets the whole article, whereas the row itself reports only that it was pressed.
   */
  onOpen: (article: Article) => void;
}

/** Articles one below the other, with a rule above the first one too. */
export const ArticleRows = ({ articles, dated, onOpen }: Props) => (
  <View style={articles.length > 0 && styles.list}>
    {articles.map((article) => (
      <ArticleRow key={article.id} dated={dated} article={article} onPress={() => onOpen(article)} />
    ))}
  </View>
);

/** The same while they are on their way. */
export const ArticleRowsSkeleton = () => (
  <Placeholder style={styles.list}>
    {[152, 176, 128, 168, 144].map((width) => (
      <Breath key={width}>
        <Row
          title=""
          picture={
            <>
              <View style={[articlePicture, styles.bone]} />
              <Bone width={width} height={16} />
            </>
          }
        />
      </Breath>
    ))}
  </Placeholder>
);

const styles = StyleSheet.create({
  list: { borderTopWidth: 1, borderTopColor: tone.line },
  bone: { backgroundColor: tone.off },
});
