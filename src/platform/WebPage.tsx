import { WebView } from 'react-native-webview';
import { config } from './config';

export interface WebPageProps {
  uri: string;
  title: string;
  /** True when the page stands, false when it could not be loaded. */
  onEnd: (loaded: boolean) => void;
  /** What the page reports: a player tells by a word how it stands. */
  onMessage?: (words: string) => void;
}

/** Pages come over a safe connection, or from our own back end. */
export const isSafePage = (address: string) =>
  /^https:\/\//i.test(address) || (config.ENDPOINT !== '' && address.startsWith(`${config.ENDPOINT}/`));

/** A page of the web inside the app. It reaches no file of the phone, and leads to no page that isn't safe. */
export const WebPage = ({ uri, onEnd, onMessage }: WebPageProps) => (
  <WebView
    source={{ uri }}
    // What this list leaves out would be handed to other apps unasked: the test below decides alone.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:') || isSafePage(url)}
    allowFileAccess={false}
    mixedContentMode="compatibility"
    bounces={false}
    allowsInlineMediaPlayback
    allowsFullscreenVideo
    mediaPlaybackRequiresUserAction={false}
    onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    onLoad={() => onEnd(true)}
    onError={() => onEnd(false)}
    onHttpError={() => onEnd(false)}
    // While another app is in front the phone may end the page to save memory.
    onContentProcessDidTerminate={() => onEnd(false)}
    onRenderProcessGone={() => onEnd(false)}
  />
);
