import { useEffect, useRef } from 'react';
import type { BankPageProps } from './BankPage';
import { handOver } from './handOver';
import { stands, useReach } from './WebPage.web';

function isHandedOver({ contentDocument }: HTMLIFrameElement) {
  const parts = [...(contentDocument?.getElementsByClassName('container') ?? [])];
  return parts.some(({ innerHTML }) => handOver.test(innerHTML));
}

/** The pages of a bank inside the app. The demo's banks tell where they lead: a frame doesn't. */
export function BankPage({ source, title, onPlace, onLink, onHandedOver, onEnd }: BankPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useReach('uri' in source ? source.uri : source.baseUrl, onEnd);
  useEffect(() => {
    const hear = ({ source: from, data }: MessageEvent<{ type?: string; url: string; title: string }>) => {
      if (!frame.current || from !== frame.current.contentWindow) return;
      if (data.type === 'link') onLink(data.url);
      if (data.type !== 'page') return;
      onPlace({ url: data.url, title: data.title, canGoBack: false });
      onHandedOver(isHandedOver(frame.current));
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onPlace, onLink, onHandedOver]);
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
