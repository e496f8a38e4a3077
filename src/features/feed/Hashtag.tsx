/*
 * Lists the articles under one hashtag. The id from the route goes into the path for useList, and
 * the result decides what stands below the title: a skeleton while it is undefined, a notice with
 * a retry when it is null, a notice for an empty list, or else the rows. Tapping a row records it
 * first and then opens the article in the current language.
 */
import { StyleSheet, View } from 'react-native';
import notFound from '@/assets/pictures/notice-not-found';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { feedsFundsPaths } from '@/services/paths/feedPaths';
import type { Article, Id } from '@/services/types';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { PageTrouble } from '@/ui/PageTrouble';
import { Picture } from '@/ui/pictures/Picture';
import { StateNotice } from '@/ui/StateNotice';
import { size } from '@/ui/theme';
import { ArticleRows, ArticleRowsSkeleton } from './ArticleRows';
import { openItem } from './openItem';
import { ReadingPage } from './ReadingPage';
import { recordListed, recordWayBack } from './records';
import { bodyOf, useList } from './useList';

const none = { english: 'There are no articles with this hashtag yet.', thai: 'ยังไม่มีบทความที่มีแฮชแท็กนี้' };

/**
 * Takes the place of the plain back that the header would use by default, so that the tap is
 * recorded before the page is left.
 */
const leave = () => {
  recordWayBack();
  back();
};

/** Everything to read that has one hashtag. */
export default function Hashtag({
  route: { params: { hastagId = '', tagTitle = '' } = {} },
}: PageProps<{ hastagId: Id; tagTitle: string }>) {
  const t = useText();
  const language = useLanguage();
  // The id becomes part of a URL, so a slash or question mark in it must not change the path:
  // 'a/b' is sent as 'a%2Fb'.
  const path = feedsFundsPaths.getFeedsByHashTag + encodeURIComponent(hastagId);
  const { found, retry } = useList(path, bodyOf<Article>);
  const open = (article: Article) => {
    recordListed(article, 'fund recommend');
    openItem(article, language);
  };
  return (
    <ReadingPage title="Hashtag" onLeave={leave}>
      <AppText type="l24" role="heading">
        {tagTitle}
      </AppText>
      <View style={styles.content}>
        {found === undefined && <ArticleRowsSkeleton />}
        {found === null && <PageTrouble onRetry={retry} />}
        {found?.length === 0 && (
          <StateNotice fill picture={<Picture of={notFound} on="white" width={size(120)} />} title={t(none)} />
        )}
        {found && found.length > 0 && <ArticleRows articles={found} onOpen={open} />}
      </View>
    </ReadingPage>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, marginTop: size(16) } });
