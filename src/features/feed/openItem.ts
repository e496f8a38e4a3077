import { push } from '@/navigation/go';
import type { Article } from '@/services/types';
import type { Language } from '@/shared/language';

export type Hashtag = NonNullable<Article['tag']>[number];

export const hashtagName = ({ tagNameTh, tagNameEn }: Hashtag, language: Language) =>
  language === 'thai' ? tagNameTh : tagNameEn;

/** Everything that has a hashtag, on a page of its own. */
export const openHashtag = (tag: Hashtag, language: Language) =>
  push('Hashtag', { tagTitle: hashtagName(tag, language), hastagId: tag.tagNo });

export const titleOf = ({ articleTitleTh, articleTitleEn }: Article, language: Language) =>
  language === 'thai' ? articleTitleTh : articleTitleEn;

/** Opens what an item of the feed holds: a document, a recording, or an article to read. Each stands over the one before. */
export function openItem(item: Article, language: Language) {
  const isAnnounced = ['fund_announcement', 'media_center'].includes(item.contentType);
  if (!isAnnounced) push('ArticleDetail', { data: item });
  else if (item.fileUrl) push('AnnoucementDetail', { pdf: item.fileUrl, title: titleOf(item, language) });
  else push('MediaCenter', { data: item, language });
}
