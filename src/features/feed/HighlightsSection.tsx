/*
 * Shows the recommended feeds of the store as a looping carousel under a section title. It only
 * reads them; loading happens elsewhere.
 */
import { useAppSelector, useText } from '@/store/hooks';
import { ContentCarousel } from './ContentCarousel';
import { FeedSection } from './FeedSection';
import { feed } from './texts';

/** What is worth knowing today, of any kind. */
export function HighlightsSection() {
  const t = useText();
  const items = useAppSelector(({ feedReducer }) => feedReducer.recommendFeeds);
  return (
    <FeedSection title={t(feed[2])}>
      <ContentCarousel isloop hasPlanner items={items} />
    </FeedSection>
  );
}
