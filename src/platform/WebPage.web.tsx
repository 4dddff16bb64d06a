import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isConnected } from './network';
import { fromSandbox, toSandbox } from './sandboxPages';
import type { WebPageProps } from './WebPage';

/**
 * An iframe. It is isolated from the app and its storage, so its URL can't be read. The sandbox's pages report theirs.
 */
export function WebPage({ source, onMessage, onUrlChange, onLoadEnd, onFailure, failure }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isOffline, setIsOffline] = useState(false);
  const url = useRef('');
  const handleData = useEffectEvent((data: unknown) => {
    if (typeof data === 'string') return onMessage?.({ data, url: url.current });
    const { address } = (data ?? {}) as { address?: unknown };
    if (typeof address !== 'string') return;
    url.current = fromSandbox(address);
    onUrlChange?.(url.current);
  });
  useEffect(() => {
    const handleMessage = ({ source: sender, data }: MessageEvent) => {
      if (sender === frame.current?.contentWindow) handleData(data);
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, []);
  // An iframe doesn't report that its page couldn't be loaded.
  const reportOffline = useEffectEvent(() => {
    if ('html' in source) return;
    setIsOffline(true);
    onFailure?.('offline');
    onLoadEnd?.();
  });
  useEffect(() => {
    isConnected().then(isOnline => isOnline || reportOffline());
  }, []);
  if (isOffline) return failure;
  return (
    <iframe
      ref={frame}
      title="Web page"
      sandbox="allow-forms allow-scripts"
      {...('uri' in source ? { src: toSandbox(source.uri) } : { srcDoc: source.html })}
      onLoad={onLoadEnd}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
