import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import type { PageProps } from '@/navigation/pages';
import { analytics } from '@/platform/analytics';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getAudience, getId, getUnitholderPVD } from '@/store/selectors';
import { followOpening, getUserPdpa, requestFeed } from '@/store/slices/feed';
import { AppText } from '@/ui/AppText';
import { TopPanel } from '@/ui/home/TopPanel';
import { PageTrouble } from '@/ui/PageTrouble';
import { RefreshControl } from '@/ui/RefreshControl';
import { Ring } from '@/ui/Ring';
import { size, tone } from '@/ui/theme';
import { AccountOpeningProgressGuide } from './AccountOpeningProgressGuide';
import { NewFeed, NewFeedNoMF, NewFeedPVD } from './banners';
import { FeedSections, type Follow, useHasFeed } from './FeedSections';
import { FirstTimeInstructions } from './FirstTimeInstructions';
import { headOf, stepOf } from './head';
import { NewManualButton } from './NewManualButton';
import { minutesForBank } from './OpeningNews';
import { mapFeed } from './texts';

const banners = { NewFeed, NewFeedNoMF, NewFeedPVD };

/** Loads the home for those whom it is chosen for, and anew when they turn out to be others. */
function useLoading() {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const audience = useAppSelector(getAudience);
  const isUnderWay = useAppSelector(({ feedReducer }) => feedReducer.requestingFeed || feedReducer.isFeedLoadMore);
  // An empty home that loads nothing has failed, unless it has yet to ask.
  const [hasAsked, setAsked] = useState(false);
  const load = () => dispatch(requestFeed(language));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language reloads it with everything else
  useLayoutEffect(() => {
    load();
    setAsked(true);
  }, [audience]);
  return { isLoading: isUnderWay || !hasAsked, load };
}

/** Each visit asks what has become of an account that is being opened. Gives what asks at once. */
function useOpening() {
  const dispatch = useAppDispatch();
  const follow = useCallback(() => void dispatch(followOpening()), [dispatch]);
  useFocusEffect(
    useCallback(() => {
      follow();
      // A number that was confirmed on the way into the provident fund serves only there.
      const state = store.getState();
      if (getUnitholderPVD(state) === null && stepOf(state) === 1) storage.remove('GET_MOBILE');
    }, [follow]),
  );
  return follow;
}

/** What happens once with each sign-in. */
function useArrival() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    analytics.screenView('feed section', 'feed');
    const { auth, feedReducer } = store.getState();
    storage.write('userid', JSON.stringify(auth.id));
    if (auth.id && !feedReducer.isMounted) dispatch(getUserPdpa());
  }, [dispatch]);
}

/** The home: who is signed in, the next step of an account that is being opened, and what is worth reading today. */
export default function Feed({ route }: PageProps<{ type: string }>) {
  const { top } = useSafeAreaInsets();
  const isVisitor = useAppSelector(getId) === '';
  const hasFeed = useHasFeed();
  const { isLoading, load } = useLoading();
  const follow = useOpening();
  const minutes = useAppSelector(minutesForBank);
  const { banner, step, manuals } = useAppSelector(headOf, shallowEqual);
  const [isPulled, setPulled] = useState(false);
  const scrolled = useRef<Follow>(null);
  useArrival();
  const pull = () => {
    setPulled(true);
    load();
    follow();
  };
  if (isPulled && !isLoading) setPulled(false);
  const Banner = banner && banners[banner];
  return (
    <View style={styles.page}>
      <ScrollView
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => scrolled.current?.(nativeEvent.contentOffset.y)}
        style={styles.page}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isPulled} onRefresh={pull} />}
      >
        <TopPanel showGreeting containerStyle={{ paddingTop: Math.max(top + size(5), size(35)) }} />
        {Banner && <Banner />}
        {step !== undefined && (
          <AccountOpeningProgressGuide stepNumber={step} timeRemaining={minutes} type={route.params?.type ?? ''} />
        )}
        {manuals === 'above' && <NewManualButton />}
        {hasFeed && <FeedSections ref={scrolled} />}
        {!hasFeed && (isLoading ? <Loading /> : <PageTrouble onRetry={load} />)}
        {manuals === 'below' && hasFeed && <NewManualButton />}
      </ScrollView>
      {isVisitor && <FirstTimeInstructions />}
    </View>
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
