/*
 * Answers the app's requests for articles, for the funds that go with one and for the order of the
 * feed. The stories are gathered and sorted once, when the module loads, and the routes search
 * that one list. The article routes pass it through articlesFor, which drops what is meant for
 * other accounts, then narrow it by type or tag. At the end recordOf turns a story's plain text
 * into a record with HTML in both languages.
 */
import type { Article } from '../src/services/types.ts';
import { products } from './catalogue.ts';
import { content, memberContent } from './feedContent/index.ts';
import { type Story, tags } from './feedContent/story.ts';
import { records } from './funds.ts';
import { type Call, open } from './service.ts';

const feeds = '/feeds/api/v1';
const funds = '/funds/api/v1';

interface Listed extends Story {
  contentType: string;
}
/**
 * Days are compared as text, which works because they are written year first. Filtering makes a
 * new array for each request, so sorting its result leaves this shared one as it is.
 */
const newestFirst: Listed[] = Object.entries(content)
  .flatMap(([contentType, stories]) => stories.map((story) => ({ ...story, contentType })))
  .sort((a, b) => b.on.localeCompare(a.on));

/** The app says what kind of account it shows the feed to. Who is a member of a provident fund, the token tells. */
function articlesFor({ headers, person }: Call) {
  const audience = String(headers.usershow ?? '');
  const isMember = person?.providentFund || audience.startsWith('PVD');
  // The group whose stories are left out: a header with MutualFund in it hides those for
  // newcomers, any other text those for investors. Without a header nobody's are hidden on this
  // ground.
  const other = audience && (audience.includes('MutualFund') ? 'newcomers' : 'investors');
  return newestFirst.filter((story) =>
    story.contentType in memberContent ? isMember : !story.for || story.for !== other,
  );
}

const picture = (origin: string, name: string) => `${origin}/feed-files/pictures/${name}.png`;

/** An editor's text as HTML. Pictures come in the size that the editor saw them in. */
const toHtml = (text: string, origin: string) =>
  text
    .replace(/!\[\]\((.+?)\)/g, (_, name) => `<img src="${picture(origin, name)}" style="width:960px;height:540px">`)
    .replace(/\[(.+?)\]\((.+?)\)/g, (_, words, to) => `<a href="${to.startsWith('/') ? origin + to : to}">${words}</a>`)
    .split(/\n{2,}/)
    .map((block) => {
      if (block.startsWith('## ')) return `<h2>${block.slice(3)}</h2>`;
      if (!block.startsWith('- ')) return `<p>${block}</p>`;
      return `<ul>${block.replace(/^- (.*)\n?/gm, '<li>$1</li>')}</ul>`;
    })
    .join('');

/**
 * The first line is the title, the second the summary, the rest the body. The word joiner keeps a
 * line from breaking inside the Thai name, and goes in before the split so that all three parts
 * get it.
 */
function read(text: string, origin: string) {
  const [title = '', summary, ...body] = text.trim().replaceAll('วาร์เนล', 'วาร์\u2060เนล').split('\n');
  return { title, summary, html: toHtml(body.join('\n').trim(), origin) };
}

function recordOf(story: Listed, { origin, language }: Call): Article {
  const [th, en] = [read(story.th, origin), read(story.en, origin)];
  return {
    id: story.id,
    contentType: story.contentType,
    isHighlight: story.highlight ? 1 : 0,
    createdAt: `${story.on}T03:00:00.000Z`,
    articleTitleTh: th.title,
    articleTitleEn: en.title,
    articleShow: (language === 'en' ? en : th).title,
    shortDesTh: th.summary,
    shortDesEn: en.summary,
    contentTh: th.html,
    contentEn: en.html,
    imageUrl: story.picture ? picture(origin, story.picture) : null,
    videoUrl: story.video,
    fileUrl: story.file ? `${origin}/feed-files/${language}/${story.file}.pdf` : '',
    tag:
      story.tags?.map((key) => {
        const [tagNo, tagNameTh, tagNameEn] = tags[key];
        return { id: tagNo, tagNo, tagNameTh, tagNameEn };
      }) ?? null,
  };
}

const answer = (call: Call, stories: Listed[]) => ({ body: stories.map((story) => recordOf(story, call)) });

/** How many of the tags named in a request an article has. */
const shared = ({ query }: Call, story: Story) => {
  const wanted = query.get('fields')?.split(',') ?? [];
  // Tags are compared by their number as text: with fields=3,7 a story tagged 7 and 9 scores 1. A
  // score of 0 is falsy, so the routes can filter by the count itself.
  return (story.tags ?? []).filter((key) => wanted.includes(String(tags[key][0]))).length;
};

export const feedRoutes = [
  open(`GET ${feeds}/feeds/article`, (call) => {
    const wanted = call.query.get('fields');
    return answer(
      call,
      articlesFor(call).filter(({ contentType }) => wanted === 'All' || wanted === contentType),
    );
  }),
  open(`GET ${feeds}/feeds/article/hashtag`, (call) =>
    answer(
      call,
      articlesFor(call).filter((story) => shared(call, story)),
    ),
  ),
  /** The closest ones first: that is the article itself, if it was its own tags that were named. */
  open(`GET ${feeds}/feeds/article/related_news`, (call) => {
    const related = articlesFor(call).filter((story) => shared(call, story));
    // The sort is stable, so stories that share equally many tags stay newest first.
    return answer(call, related.sort((a, b) => shared(call, b) - shared(call, a)).slice(0, 6));
  }),
  open(`GET ${funds}/getRelatedFundsByFeed/:id`, (call) => {
    const codes = newestFirst.find(({ id }) => id === Number(call.part.id))?.funds ?? [];
    // A story lists its funds by code without the prefix, so the prefix comes off before the
    // comparison. An unknown article has no codes and gets an empty list.
    const related = products(50).filter(({ code }) => codes.includes(code.replace('VARNEL ', '')));
    return { data: { data: records(call, related).map((fund) => ({ ...fund, id: fund.fund_no })) } };
  }),
  open(`GET ${feeds}/admin/content_feed_sort/list`, ({ world }) => [{ contentFeed: world.feedOrder }]),
];
