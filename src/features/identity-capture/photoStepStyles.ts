import { StyleSheet } from 'react-native';
import { radius, size, tone } from '@/ui/theme';

/** What the pages around a photograph share. */
export const photoStepStyles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: '8%' },
  card: {
    width: '100%',
    padding: size(8),
    paddingTop: size(16),
    borderRadius: radius.sheet,
    backgroundColor: tone.white,
  },
  caption: { paddingHorizontal: size(8), color: tone.grey },
});
