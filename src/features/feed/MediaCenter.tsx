/*
 * Shows one article that arrives whole in the route params, so nothing is fetched here: its title,
 * a video if it has a link, its day and its HTML body.
 */
import { View } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import type { Article } from '@/services/types';
import type { Language } from '@/shared/language';
import { useLanguage } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { HtmlText } from '@/ui/HtmlText';
import { size } from '@/ui/theme';
import { VideoPlayer } from '@/ui/VideoPlayer';
import { ArticleDay, textOf } from './ArticleText';
import { titleOf } from './openItem';
import { ReadingPage } from './ReadingPage';

/** A recording or an announcement, in the language in which it was opened. */
export default function MediaCenter({ route: { params } }: PageProps<{ data: Article; language: Language }>) {
  const chosen = useLanguage();
  // A language in the params wins over the current one, so the title and body stay together in it
  // even when the setting changes.
  const { data: article, language = chosen } = params ?? {};
  // Without an article the page is empty, but its header still offers the way back.
  if (!article) return <ReadingPage />;
  const title = titleOf(article, language);
  return (
    <ReadingPage>
      <AppText type="l24" role="heading" style={{ marginBottom: size(16) }}>
        {title}
      </AppText>
      {article.videoUrl && <VideoPlayer link={article.videoUrl} title={title} />}
      <ArticleDay article={article} />
      <View style={{ marginTop: size(24) }}>
        <HtmlText kind="article" html={textOf(article, language)} />
      </View>
    </ReadingPage>
  );
}
