import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mapFeed } from '@/shared/texts/feed';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { requestFeed } from '@/store/slices/feed';
import { AppText } from '@/ui/AppText';
import { TopPanel } from '@/ui/home/TopPanel';
import { PageTrouble } from '@/ui/PageTrouble';
import { Ring } from '@/ui/Ring';
import { size, tone } from '@/ui/theme';
import { FeedSections, type Follow, useHasFeed } from './FeedSections';

/** The home: who is signed in, the next step of an account that is being opened, and what is worth reading today. */
export default function Feed() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { top } = useSafeAreaInsets();
  const hasFeed = useHasFeed();
  const follow = useRef<Follow>(null);
  const isLoading = useAppSelector(({ feedReducer }) => feedReducer.isFeedLoadMore);
  const load = () => dispatch(requestFeed(language));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language reloads it with everything else
  useEffect(() => void load(), []);
  return (
    <ScrollView
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => follow.current?.(nativeEvent.contentOffset.y)}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <TopPanel showGreeting containerStyle={{ paddingTop: Math.max(top + size(5), size(35)) }} />
      {hasFeed && <FeedSections ref={follow} />}
      {!hasFeed && (isLoading ? <Loading /> : <PageTrouble onRetry={load} />)}
    </ScrollView>
  );
}

function Loading() {
  const t = useText();
  return (
    <View style={styles.loading}>
      <Ring size={size(48)} />
      <AppText type="t16">{t(mapFeed.loading)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  content: { flexGrow: 1, paddingBottom: size(48) },
  loading: { alignItems: 'center', gap: size(16), marginTop: size(96) },
});
