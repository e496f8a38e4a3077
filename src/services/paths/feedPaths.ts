import { again, insisted, once } from './paths';

const feeds = '/feeds/api/v1';
const funds = '/funds/api/v1';
const providentFund = '/pvd/api/v1/me';

/** The paths of the home: its articles, its funds, and the retirement planner behind one of its cards. */
export const feedsFundsPaths = {
  getFeedsAll: again(`${feeds}/feeds/article?fields=All`, 'list', 'body'),
  /** One kind of articles follows. */
  getFeedsByContentType: again(`${feeds}/feeds/article?fields=`, 'list', 'body'),
  /** The number of a hashtag follows. */
  getFeedsByHashTag: insisted(`${feeds}/feeds/article/hashtag?fields=`, 'body'),
  /** The numbers of an article's hashtags follow. */
  getRelatedNews: again(`${feeds}/feeds/article/related_news?fields=`, 'list', 'body'),
  /** What the counter of a shop says of the customer whose id follows. */
  getCounterStatus: again(`${feeds}/getstatus/`),
  /** What it has read from the ID card of that customer. */
  getCounterRecord: again(`${feeds}/prefield/`),
  /** The code that it scans, for the customer whose id follows: the present one, a new one, one that ends soon, none. */
  getCounterCode: again(`${feeds}/checkExpire/`),
  getNewCounterCode: again(`${feeds}/qrcode/`),
  putAwayCounterCode: again(`${feeds}/setQrCodeExpireTime/`),
  endCounterCode: again(`${feeds}/logout/`),
  getFeedSort: again(`${feeds}/admin/content_feed_sort/list`, 'list'),
  getIpoFunds: again(`${funds}/ipoFundsList`, 'list'),
  getRecommendFunds: again(`${funds}/getRecommendFundsList`, 'list'),
  getBestPerformanceFunds: again(`${funds}/getBestPerformanceFundsList`, 'list'),
  /** The id of an article follows. */
  getRelatedFundsByFeed: again(`${funds}/getRelatedFundsByFeed/`, 'record'),
  getSimpleAdvisory: again(`${funds}/simpleAdvisory`, 'list'),
  /** Gives a token of the planner, which serves this customer alone. */
  Token_GetNew: once(`${providentFund}/Token_GetNew`, 'record'),
  TSN_Last_Parameter: again(`${providentFund}/TSN_Last_Parameter`, 'record'),
  /** The same inputs always come to the same result. */
  TSN_Calculate: again(`${providentFund}/TSN_Calculate`, 'record'),
} as const;
