import type { Article } from '@/services/types';
import { Row } from '@/ui/Row';
import { dayOf } from './ArticleRow';

interface Props {
  items: readonly Article[];
  onOpen: (item: Article) => void;
}

/** Announcements one below the other. They have one text, whatever the language. */
export const AnnouncementRows = ({ items, onOpen }: Props) =>
  items.map((item, index) => (
    <Row
      key={item.id}
      title={item.articleShow ?? ''}
      note={dayOf(item)}
      last={index === items.length - 1}
      onPress={() => onOpen(item)}
    />
  ));
