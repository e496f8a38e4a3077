import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/routes';
import { config } from '@/platform/config';
import { WebPage } from '@/platform/WebPage';
import { Header } from './Header';
import { PageTrouble } from './PageTrouble';
import { Ring } from './Ring';
import { Screen } from './Screen';
import { tone } from './theme';

/** Only pages that come over a safe connection, or from our own back end. */
const isAllowed = (address: string) =>
  /^https:\/\//i.test(address) || (config.ENDPOINT !== '' && address.startsWith(`${config.ENDPOINT}/`));

/** A page of the web under the app's own header. */
export default function WebViewPage({
  route: { params: { source = '', title = '' } = {} },
}: PageProps<{ source: string; title: string }>) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(isAllowed(source) ? 'loading' : 'failed');
  return (
    <Screen
      ground="white"
      scroll={false}
      style={styles.page}
      header={<Header color={tone.ink} headerTitle={title} stepBarEnabled={false} onLeftPress={back} />}
    >
      {state === 'failed' ? (
        <PageTrouble onRetry={() => setState(isAllowed(source) ? 'loading' : 'failed')} />
      ) : (
        <WebPage uri={source} title={title} onEnd={(loaded) => setState(loaded ? 'loaded' : 'failed')} />
      )}
      {state === 'loading' && (
        <View style={styles.wait} pointerEvents="none">
          <Ring size={48} />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
  wait: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
