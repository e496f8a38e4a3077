import { type RefObject, useEffect, useRef } from 'react';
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

/** Hears what the page in a frame says, and nobody else. */
export function useMessages<Message>(frame: RefObject<HTMLIFrameElement | null>, hear?: (message: Message) => void) {
  useEffect(() => {
    if (!hear) return;
    const listen = ({ source, data }: MessageEvent<Message>) => {
      if (frame.current && source === frame.current.contentWindow) hear(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [frame, hear]);
}

/** A page of the web inside the app. */
export function WebPage({ uri, title, onEnd, onMessage }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useReach(uri, onEnd);
  useMessages(frame, onMessage);
  return (
    <iframe
      ref={frame}
      src={uri}
      allow="autoplay; fullscreen; encrypted-media"
      title={title}
      style={{ flex: 1, border: 0 }}
      onLoad={({ currentTarget }) => onEnd(stands(currentTarget))}
    />
  );
}
