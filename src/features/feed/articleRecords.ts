/*
 * Turns what a reader does on an article into records for analytics. Most methods build on the
 * same section and a screen named after an id, and add what was tapped and where. They return
 * nothing that a page has to wait for, and they keep no state between calls.
 */
import { analytics } from '@/platform/analytics';
import { recordScreen, recordTap, type Tap, tapEvent } from '@/services/activity';
import type { Article, Fund, Id } from '@/services/types';
import { isRecommended } from '@/store/fundOrder';
import type { Hashtag } from './openItem';
import { countsTaps, feedPlace } from './records';

const on = (id: Id | undefined) => ({ section: feedPlace.section, screen: `content ${id}` });

const tabs = { content: 'content', funds: 'related fund' };

/** An offering that is recommended counts as each of them. */
function statusesOf(fund: Fund) {
  const isOffered = Number(fund.ipo_status) === 1;
  const recommended = isRecommended(fund);
  // An offered and recommended fund gives 'ipo', 'ipo recommend' and 'recommend'; one that is
  // neither gives false, false and 'default'. The last entry is a string in every case.
  return [isOffered && 'ipo', isOffered && recommended && 'ipo recommend', recommended ? 'recommend' : 'default'];
}

/** The taps on an article, each under the number of what was tapped. */
export const articleRecords = {
  tab: ({ id }: Article, tab: keyof typeof tabs) =>
    tapEvent('tap_tab', { ...on(id), element: tabs[tab], type: 'tab', more: { tab_name: 'detail and related fund' } }),
  wayBack({ id }: Article) {
    recordTap({ ...on(id), element: 'icon chevron left', type: 'icon' });
    if (countsTaps()) recordScreen(feedPlace.section, on(id).screen);
  },
  video({ id }: Article, state: string) {
    // Starting and pausing both count as a tap on the player; its other states are ignored.
    if (state !== 'playing' && state !== 'paused') return;
    tapEvent('tap_button', { ...on(id), element: 'play video button', type: 'icon', always: true });
  },
  fund(fund: Fund) {
    const tap: Tap = { ...on(fund.id), element: fund.fund_name, location: 'related fund', type: 'fund card' };
    const statuses = statusesOf(fund).filter((status) => status !== false);
    // One tap becomes a record for each status. For an offered fund that isn't recommended, 'ipo'
    // goes out here and 'default', being the last, through recordTap below.
    for (const status of statuses.slice(0, -1)) tapEvent('tap_card', { ...tap, status });
    recordTap({ ...tap, status: statuses.at(-1) }, 'tap_card');
  },
  hashtag: ({ id, tagNameEn }: Hashtag) => recordTap({ ...on(id), element: tagNameEn, location: 'content detail' }),
  // Besides the tap, the same content goes to two more analytics calls, and the feed is recorded
  // as the screen.
  related({ id, contentType }: Article) {
    const content = { content_type: contentType, item_id: id };
    recordTap({ ...on(id), element: String(id), location: 'related content', type: 'list item' }, 'tap_card');
    analytics.sale('select_content', content);
    analytics.attribution('af_content_view', content);
    recordScreen(feedPlace.section, feedPlace.screen);
  },
};
