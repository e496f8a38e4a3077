import { File, Paths } from 'expo-file-system';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import { handOver } from './handOver';
import { isSafePage } from './WebPage';

/** Where the customer is on the bank's pages. */
export interface Place {
  url: string;
  title: string;
  canGoBack: boolean;
  /** A form has led here. */
  byForm?: boolean;
}

export interface BankPageProps {
  /** An address, or a page that posts itself to the bank. */
  source: { uri: string } | { html: string; baseUrl: string };
  title: string;
  onPlace: (place: Place) => void;
  /** A link that no page stands behind: it leads to an app. */
  onLink: (url: string) => void;
  /** Whether the page says that the payment goes on in the bank's app. */
  onHandedOver: (handedOver: boolean) => void;
  /** True when the first page stands, false when a page could not be loaded. */
  onEnd: (loaded: boolean) => void;
  ref?: Ref<{ goBack: () => void }>;
}

const look = `window.ReactNativeWebView.postMessage(String(
  Array.from(document.getElementsByClassName('container')).some((part) => ${handOver}.test(part.innerHTML))
)); true;`;

const noScheme = 'net::ERR_UNKNOWN_URL_SCHEME';

/** The pages of a bank inside the app, which watches where they lead. */
export function BankPage({ source, onPlace, onLink, onHandedOver, onEnd, ref }: BankPageProps) {
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  const move = ({ url, title, canGoBack, navigationType }: WebViewNavigation) => {
    if (Platform.OS === 'android' && navigationType && url.endsWith('.pdf')) {
      const file = new File(Paths.document, 'sso-terms_and_conditions.pdf');
      return void File.downloadFileAsync(url, file, { idempotent: true }).catch(() => {});
    }
    onPlace({ url, title, canGoBack, byForm: navigationType === 'formsubmit' });
  };
  /** A page that is gone keeps nobody from going back. */
  const fail = () => {
    onHandedOver(false);
    onEnd(false);
  };
  return (
    <WebView
      ref={view}
      source={'uri' in source ? { uri: source.uri } : { html: source.html, baseUrl: source.baseUrl }}
      // The app decides about every address: the view itself would open some on its own.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url.startsWith('about:') || isSafePage(url)) return true;
        onLink(url);
        return false;
      }}
      onNavigationStateChange={move}
      injectedJavaScript={look}
      onMessage={({ nativeEvent }) => onHandedOver(nativeEvent.data === 'true')}
      allowFileAccess={false}
      // Others may pay with this phone: a bank's page would know who did before.
      incognito
      domStorageEnabled
      mixedContentMode="compatibility"
      bounces={false}
      onLoad={() => onEnd(true)}
      onError={(event) => {
        const { description, url } = event.nativeEvent;
        if (description !== noScheme) return fail();
        event.preventDefault();
        onLink(url);
      }}
      // While another app is in front the phone may end the page to save memory.
      onContentProcessDidTerminate={fail}
      onRenderProcessGone={fail}
    />
  );
}
