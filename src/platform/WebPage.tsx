import { WebView } from 'react-native-webview';

export interface WebPageProps {
  uri: string;
  title: string;
  /** True when the page stands, false when it could not be loaded. */
  onEnd: (loaded: boolean) => void;
}

/** A page of the web inside the app. It reaches no file of the phone. */
export const WebPage = ({ uri, onEnd }: WebPageProps) => (
  <WebView
    source={{ uri }}
    originWhitelist={['https://*', 'http://*']}
    allowFileAccess={false}
    mixedContentMode="compatibility"
    bounces={false}
    onLoadEnd={() => onEnd(true)}
    onError={() => onEnd(false)}
    onHttpError={() => onEnd(false)}
  />
);
