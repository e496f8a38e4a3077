/*
 * Lays out an article as a row with picture, title and, on request, its day. `dayOf` and the
 * measures of the picture are exported, since announcements and the placeholder rows use them too.
 */
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import type { Article } from '@/services/types';
import { useLanguage } from '@/store/hooks';
import { ArticleImage } from '@/ui/CachedImage';
import { Row } from '@/ui/Row';
import { size } from '@/ui/theme';
import { titleOf } from './openItem';

interface Props {
  article: Article;
  /** Says when it appeared. */
  dated?: boolean;
  onPress: () => void;
}

/** An article in a list. */
export const ArticleRow = ({ article, dated, onPress }: Props) => (
  <Row
    picture={<ArticleImage source={{ uri: article.imageUrl ?? '' }} style={articlePicture} />}
    title={titleOf(article, useLanguage())}
    note={dated ? dayOf(article) : undefined}
    onPress={onPress}
  />
);

/** "02/03/21"; nothing for an item without a date. */
export function dayOf({ createdAt }: Article) {
  // `dayjs(undefined)` means now and is valid, so the check of `createdAt` below is what keeps an
  // undated item from showing today.
  const day = dayjs(createdAt || undefined);
  return createdAt && day.isValid() ? day.format('DD/MM/YY') : undefined;
}

export const { articlePicture } = StyleSheet.create({
  articlePicture: { width: size(98), height: size(55), borderRadius: size(8) },
});
