import { useNavigation } from '@react-navigation/native';
import { Component, type ComponentType, lazy, type ReactNode, Suspense, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import type { Load } from '@/navigation/pages';
import { report } from '@/navigation/report';
import { useOpensTab } from '@/navigation/useOpensTab';
import { FullScreenLoader } from '@/ui/FullScreenLoader';
import { Header } from '@/ui/Header';
import { PageTrouble } from '@/ui/PageTrouble';
import { Settling } from '@/ui/Settling';
import { tone } from '@/ui/theme';

/** Leads out of a page that has nothing else to show, wherever there is something to go back to. */
function WayOut() {
  const canLeave = useNavigation().canGoBack();
  const opensTab = useOpensTab();
  return canLeave && !opensTab && <Header color={tone.ink} stepBarEnabled={false} onLeftPress={back} />;
}

/** Whoever has waited this long for the code of a page may want to leave. */
const patience = 5000;

function Coming() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLate, patience, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <FullScreenLoader isLoading />
      {isLate && (
        <View style={styles.above}>
          <WayOut />
        </View>
      )}
    </>
  );
}

/** Keeps a page that fails from taking the app with it: it tells so and offers to try again. */
class Guard extends Component<{ children: ReactNode; again: () => void }, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch(error: unknown) {
    console.error('A page failed.', error);
  }
  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <View style={styles.failed}>
        <WayOut />
        <PageTrouble onRetry={this.props.again} />
      </View>
    );
  }
}

type Module = { default: ComponentType };

/**
 * The bundler's promise also carries the module itself once its code is there: always on a phone, in a browser after it was
 * fetched. Such a page is drawn at once, without a wait in between. Where the network fails, it is tried once more.
 */
function create(load: Load): ComponentType {
  const loading = load() as Promise<Module> & { _result?: Module | Promise<Module> };
  const loaded = loading._result;
  if (loaded && 'default' in loaded) return loaded.default;
  const again = () => new Promise((resolve) => setTimeout(resolve, 1000)).then(load) as Promise<Module>;
  const patient = loading.catch(again);
  return lazy(() => patient);
}

/** A page that comes when it is first shown. What could not be loaded is loaded anew when it is tried again. */
export function page(load: Load): ComponentType {
  let Loaded = create(load);
  return function Page(props) {
    const [tries, again] = useReducer((count: number) => {
      Loaded = create(load);
      return count + 1;
    }, 0);
    // A stack that is drawn for the first time tells nobody of the page it opens with.
    useEffect(() => queueMicrotask(report), []);
    return (
      <Guard key={tries} again={again}>
        <Suspense fallback={<Coming />}>
          <Settling>
            <Loaded {...props} />
          </Settling>
        </Suspense>
      </Guard>
    );
  };
}

const styles = StyleSheet.create({
  above: { zIndex: 1001 },
  failed: { flex: 1, backgroundColor: tone.page },
});
