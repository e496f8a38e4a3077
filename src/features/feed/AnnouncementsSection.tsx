/*
 * Puts the first three announcements from the store into a section of the feed. The button for all
 * of them passes the whole list on to a page of its own, while a tap on a row opens a recording or
 * the document. Each of these ways out is recorded before the navigation.
 */
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import { recordTap } from '@/services/activity';
import type { Article } from '@/services/types';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { AnnouncementRows } from './AnnouncementRows';
import { FeedSection, feedColumn } from './FeedSection';
import { openItem } from './openItem';
import { feedPlace, recordItem, recordViewAll } from './records';
import { feed } from './texts';

/**
 * Shared by the record of a tapped row and that of the button for all, so that both are reported
 * under one name.
 */
const location = 'fund announcement';

/** The latest documents and recordings about the funds. */
export function AnnouncementsSection() {
  const t = useText();
  const language = useLanguage();
  const items = useAppSelector(({ feedReducer }) => feedReducer.feedAnnounceMent);
  const viewAll = () => {
    recordViewAll(location, true);
    // The page shows what it is given here: the complete list, not the three rows, and a title
    // already in the current language.
    push('AnnoucementSeeAll', { data: items, textHeader: t(feed[10]) });
  };
  const open = (item: Article) => {
    recordTap({ ...feedPlace, element: String(item.id), location, type: 'text item' }, 'tap_card');
    recordItem(item);
    // Here a recording comes before the document that may belong to it.
    if (item.videoUrl) push('MediaCenter', { data: item, language });
    else openItem(item, language);
  };
  return (
    <FeedSection title={t(feed[10])} onViewAll={viewAll}>
      <View style={styles.rows}>
        <AnnouncementRows items={items.slice(0, 3)} onOpen={open} />
      </View>
    </FeedSection>
  );
}

const styles = StyleSheet.create({ rows: { width: feedColumn, alignSelf: 'center' } });
