import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { activityLog, recordScreen, recordTap, tapEvent } from '@/services/activity';
import type { Article } from '@/services/types';

/** Where a tap on the home is, as the analytics know it. */
export const feedPlace = { section: 'feed section', screen: 'feed' };

export const countsTaps = () => config.FIREBASE_ANALYTIC_EVENT === 'true';

/** An item of the feed is opened. */
export function recordItem({ id, contentType }: Article) {
  if (!countsTaps()) return;
  const content = { content_type: contentType, item_id: id };
  analytics.event('select_content', content);
  analytics.attribution('af_content_view', content);
}

/** The same from a carousel or from a whole list, which also names the place. */
export function recordOpening(item: Article) {
  recordItem(item);
  if (countsTaps()) recordScreen(feedPlace.section, feedPlace.screen);
  activityLog(`feed : ${item.id}`, '');
}

/** An article in a whole list is opened. */
export function recordListed(item: Article, location: string) {
  const type = 'fund card';
  tapEvent('tap_card', { ...feedPlace, element: String(item.id), location, type, status: 'default' });
  recordOpening(item);
}

/** A whole list is left. */
export function recordWayBack(location?: string) {
  if (!countsTaps()) return;
  recordTap({ ...feedPlace, element: 'icon chevron left', location, type: 'icon' });
  recordScreen(feedPlace.section, feedPlace.screen);
}

/** The whole list of a section is opened. The activity log has always known of some of them, of others only with the analytics. */
export function recordViewAll(location: string, alwaysLogged = false) {
  if (alwaysLogged || countsTaps()) recordTap({ ...feedPlace, element: 'view all', location, type: 'text' });
  recordScreen(feedPlace.section, `${location} view all`);
}
