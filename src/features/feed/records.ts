import { analytics } from '@/platform/analytics';
import { config } from '@/platform/config';
import { recordScreen, recordTap } from '@/services/activity';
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

/** The whole list of a section is opened. The activity log has always known of some of them, of others only with the analytics. */
export function recordViewAll(location: string, alwaysLogged = false) {
  if (alwaysLogged || countsTaps()) recordTap({ ...feedPlace, element: 'view all', location, type: 'text' });
  recordScreen(feedPlace.section, `${location} view all`);
}
