/*
 * Opens one article in two stages. `Opened` draws the video or picture, the title and the day at
 * once; `Content` follows in a deferred render and looks up the related funds and articles. If
 * there are funds, two tabs switch between the text with its related articles and the fund cards.
 * What the reader does is reported through `articleRecords` before it takes effect.
 */
import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { feedsFundsPaths as paths } from '@/services/paths/feedPaths';
import type { Article, Fund } from '@/services/types';
import { fundFilter } from '@/shared/texts/funds';
import { sortRelatedFunds } from '@/store/fundOrder';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Chip } from '@/ui/Chip';
import { isBareLink } from '@/ui/extractVideoId';
import { FundCard } from '@/ui/fund/FundCard';
import { openFund } from '@/ui/fund/openFund';
import { HtmlText } from '@/ui/HtmlText';
import { WidePicture } from '@/ui/pictures/WidePicture';
import { SwitchButton } from '@/ui/Segmented';
import { size, tone } from '@/ui/theme';
import { VideoPlayer } from '@/ui/VideoPlayer';
import { ArticleRows } from './ArticleRows';
import { ArticleDay, textOf } from './ArticleText';
import { articleRecords } from './articleRecords';
import { hashtagName, openHashtag, openItem, titleOf } from './openItem';
import { ReadingPage } from './ReadingPage';
import { feedDetail } from './texts';
import { bodyOf, useList } from './useList';

/** An article, with the funds and the other articles that it is related to. */
export default function ArticleDetail({ route: { params } }: PageProps<{ data: Article }>) {
  // Without parameters the page stays empty but can still be left; the way back is then not
  // recorded.
  const article = params?.data;
  const leave = () => {
    if (article) articleRecords.wayBack(article);
    back();
  };
  return (
    <ReadingPage wide onLeave={leave}>
      {article && <Opened article={article} />}
    </ReadingPage>
  );
}

function Opened({ article }: { article: Article }) {
  const language = useLanguage();
  // The tap is answered with what stands at the top; the text follows at once.
  const isWhole = useDeferredValue(true, false);
  // Only a video link that isn't bare gets the player. A bare link, like none at all, leaves the
  // picture, whose address falls back to an empty string.
  const { videoUrl, imageUrl } = article;
  const title = titleOf(article, language);
  return (
    <>
      {videoUrl && !isBareLink(videoUrl) ? (
        <VideoPlayer link={videoUrl} title={title} onState={(state) => articleRecords.video(article, state)} />
      ) : (
        <WidePicture source={{ uri: imageUrl ?? '' }} />
      )}
      <View style={styles.column}>
        <AppText type="l24" role="heading">
          {title}
        </AppText>
        <ArticleDay article={article} />
        {isWhole && <Content article={article} />}
      </View>
    </>
  );
}

/** By their hashtags, or else by their kind. */
const relatedPath = ({ tag, contentType }: Article) =>
  tag?.length
    ? paths.getRelatedNews + tag.map(({ tagNo }) => encodeURIComponent(tagNo)).join(',')
    : paths.getFeedsByContentType + encodeURIComponent(contentType);

/**
 * The list sits in a `data` within the `data` of the answer. If either is absent the result is
 * undefined, which `Content` tells apart from an empty list.
 */
const fundsOf = ({ data }: { data?: { data?: Fund[] } }) => data?.data;

type Tab = 'content' | 'funds';

/**
 * Holds both lists above the tabs. Switching unmounts the tab that was shown, but what was found
 * stays here for when the reader turns back.
 */
function Content({ article }: { article: Article }) {
  const t = useText();
  const [tab, setTab] = useState<Tab>('content');
  // Decides the space above the text: undefined keeps a gap of 96 open, an empty list shrinks it
  // to 24, and a filled one brings the tabs.
  const { found: funds } = useList(paths.getRelatedFundsByFeed + encodeURIComponent(article.id), fundsOf);
  // Tags numbered 12 and 7 are asked for as "12,7". Each is encoded by itself, so the comma
  // between them remains a separator. With no tags, or an empty list of them, the content type is
  // used instead.
  const { found: related } = useList(relatedPath(article), bodyOf<Article>);
  const turn = (next: Tab) => {
    articleRecords.tab(article, next);
    setTab(next);
  };
  return (
    <>
      {funds?.length ? (
        <SwitchButton
          label={t(feedDetail[0])}
          labels={{ content: t(feedDetail[0]), funds: t(feedDetail[1]) }}
          detailsSelected={tab === 'content'}
          onPress={turn}
          style={styles.tabs}
        />
      ) : (
        // Nothing moves when they come, nor if they never do.
        <View style={funds ? styles.noTabs : styles.placeOfTabs} />
      )}
      {tab === 'content' ? <Text article={article} related={related ?? []} /> : <RelatedFunds funds={funds ?? []} />}
    </>
  );
}

function Text({ article, related }: { article: Article; related: Article[] }) {
  const t = useText();
  const language = useLanguage();
  // The id serves to drop the article itself from its related ones. Both sides are compared as
  // strings, so 42 and "42" count as the same article.
  const { tag, id } = article;
  return (
    <>
      <HtmlText kind="article" html={textOf(article, language)} />
      {Boolean(tag?.length) && (
        <View style={styles.tags}>
          {tag?.map((each) => (
            <Chip
              key={each.tagNo}
              white
              onPress={() => {
                articleRecords.hashtag(each);
                openHashtag(each, language);
              }}
            >
              {hashtagName(each, language)}
            </Chip>
          ))}
        </View>
      )}
      <AppText type="l24" role="heading" aria-level={2} style={styles.related}>
        {t(feedDetail[2])}
      </AppText>
      <ArticleRows
        articles={related.filter((other) => String(other.id) !== String(id))}
        onOpen={(other) => {
          // Recorded as a related article here, since `openItem` is also used by other lists and
          // isn't told where the tap came from.
          articleRecords.related(other);
          openItem(other, language);
        }}
      />
    </>
  );
}

function RelatedFunds({ funds }: { funds: Fund[] }) {
  const t = useText();
  return (
    <View style={styles.funds}>
      <AppText type="t10" style={styles.remark}>
        {`${t(fundFilter[8])}\n${t(fundFilter[19])}`}
      </AppText>
      {sortRelatedFunds(funds).map((fund) => (
        <RelatedFundCard key={fund.fund_no} fund={fund} />
      ))}
    </View>
  );
}

/**
 * Takes the fund from the card, so one function outside the components serves all the cards.
 */
const openRelated = (fund: Fund) => {
  articleRecords.fund(fund);
  openFund(fund);
};

/** A fund with its return of one year. None at all isn't told from none known. */
function RelatedFundCard({ fund }: { fund: Fund }) {
  const t = useText();
  return (
    <FundCard
      grows
      fund={fund}
      period="return12m"
      zero="-"
      periodName={t(fundFilter[4])}
      shows={{ period: Boolean(fund.return12m) }}
      noNav="-"
      onPress={openRelated}
    />
  );
}

const styles = StyleSheet.create({
  column: { paddingTop: size(24), paddingHorizontal: size(24) },
  tabs: { marginVertical: size(24) },
  noTabs: { height: size(24) },
  placeOfTabs: { height: size(96) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8), marginTop: size(24) },
  related: { marginTop: size(48), marginBottom: size(16) },
  funds: { gap: size(8) },
  remark: { marginBottom: size(8), color: tone.loss },
});
