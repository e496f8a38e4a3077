import { useEffect } from 'react';
import type { WebPageProps } from './WebPage';

/** Pages come over a safe connection, or from our own back end. */
export function isSafePage(address: string) {
  if (!address || !URL.canParse(address, location.href)) return false;
  const { protocol, origin } = new URL(address, location.href);
  return protocol === 'https:' || origin === location.origin;
}

/** A frame also loads the page that tells of an error. Only one of our own lets us see that. */
export function stands({ contentWindow }: HTMLIFrameElement) {
  try {
    const [page] = (contentWindow?.performance.getEntriesByType('navigation') ?? []) as PerformanceNavigationTiming[];
    return !page || page.responseStatus < 400;
  } catch {
    return true;
  }
}

/** A frame doesn't tell either that nobody answers. */
export function useReach(uri: string, onEnd: WebPageProps['onEnd']) {
  useEffect(() => {
    fetch(new URL('/', new URL(uri, location.href)), { method: 'HEAD', mode: 'no-cors' }).catch(() => onEnd(false));
  }, [uri, onEnd]);
}

/** A page of the web inside the app. */
export function WebPage({ uri, title, onEnd }: WebPageProps) {
  useReach(uri, onEnd);
  return (
    <iframe
      src={uri}
      title={title}
      style={{ flex: 1, border: 0 }}
      onLoad={({ currentTarget }) => onEnd(stands(currentTarget))}
    />
  );
}
