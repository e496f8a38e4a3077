import { useCallback, useRef } from 'react';
import type { BankPageProps } from './BankPage';
import { handOver } from './handOver';
import { stands, useMessages, useReach } from './WebPage.web';

function isHandedOver({ contentDocument }: HTMLIFrameElement) {
  const parts = [...(contentDocument?.getElementsByClassName('container') ?? [])];
  return parts.some(({ innerHTML }) => handOver.test(innerHTML));
}

/** The pages of a bank inside the app. The demo's banks tell where they lead: a frame doesn't. */
export function BankPage({ source, title, onPlace, onLink, onHandedOver, onEnd }: BankPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useReach('uri' in source ? source.uri : source.baseUrl, onEnd);
  const hear = useCallback(
    ({ type, url, title }: { type?: string; url: string; title: string }) => {
      if (type === 'link') onLink(url);
      if (type !== 'page' || !frame.current) return;
      onPlace({ url, title, canGoBack: false });
      onHandedOver(isHandedOver(frame.current));
    },
    [onPlace, onLink, onHandedOver],
  );
  useMessages(frame, hear);
  return (
    <iframe
      ref={frame}
      {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
      title={title}
      style={{ flex: 1, border: 0 }}
      onLoad={({ currentTarget }) => onEnd(stands(currentTarget))}
    />
  );
}
