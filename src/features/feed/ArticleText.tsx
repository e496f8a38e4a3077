import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import type { Article } from '@/services/types';
import { monthLookup } from '@/shared/dates';
import type { Language } from '@/shared/language';
import { useLanguage } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { size, tone } from '@/ui/theme';

export const textOf = ({ contentTh, contentEn }: Article, language: Language) =>
  (language === 'thai' ? contentTh : contentEn) ?? '';

/** "01 March 2024", and in Thai the year of the Buddhist era; nothing for an item without a date. */
export function ArticleDay({ article: { createdAt } }: { article: Article }) {
  const language = useLanguage();
  const day = dayjs(createdAt || null);
  if (!day.isValid()) return null;
  const year = day.year() + (language === 'thai' ? 543 : 0);
  return (
    <AppText type="t12" style={styles.day}>
      {`${day.format('DD')} ${monthLookup(day.month())} ${year}`}
    </AppText>
  );
}

const styles = StyleSheet.create({ day: { marginTop: size(8), color: tone.grey } });
