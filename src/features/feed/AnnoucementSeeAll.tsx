/*
 * Lists the announcements that the route hands over; nothing is requested here, and without
 * parameters the list is empty. The first render holds ten rows at most and a deferred one brings
 * the rest: of 250 items 10 show at first, then 100. A tap is recorded before the item opens.
 */
import { useDeferredValue } from 'react';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { tapEvent } from '@/services/activity';
import type { Article } from '@/services/types';
import { useLanguage } from '@/store/hooks';
import { AnnouncementRows } from './AnnouncementRows';
import { openItem } from './openItem';
import { ReadingPage } from './ReadingPage';
import { feedPlace, recordOpening, recordWayBack } from './records';

/**
 * Needs nothing from the component, so it stands outside. The record is made before the page goes.
 */
const leave = () => {
  recordWayBack('fund annoucement');
  back();
};

/** The latest hundred announcements. */
export default function AnnoucementSeeAll({
  route: { params: { data = [], textHeader } = {} },
}: PageProps<{ data: Article[]; textHeader: string }>) {
  const language = useLanguage();
  // What is in sight answers the tap.
  const shown = useDeferredValue(data.slice(0, 100), data.slice(0, 10));
  const open = (item: Article) => {
    tapEvent('tap_card', { ...feedPlace, element: String(item.id), location: item.contentType, type: 'text' });
    recordOpening(item);
    openItem(item, language);
  };
  return (
    <ReadingPage leavesAtOnce title={textHeader} onLeave={leave}>
      <AnnouncementRows items={shown} onOpen={open} />
    </ReadingPage>
  );
}
