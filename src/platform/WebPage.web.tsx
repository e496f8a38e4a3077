export interface WebPageProps {
  uri: string;
  title: string;
  /** True when the page stands, false when it could not be loaded. */
  onEnd: (loaded: boolean) => void;
}

/** A page of the web inside the app. */
export const WebPage = ({ uri, title, onEnd }: WebPageProps) => (
  <iframe
    src={uri}
    title={title}
    style={{ flex: 1, border: 0 }}
    onLoad={() => onEnd(true)}
    onError={() => onEnd(false)}
  />
);
