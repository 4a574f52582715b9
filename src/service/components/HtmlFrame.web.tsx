/*
 * Shows the page in a sandboxed iframe and passes on the messages that this frame posts to the
 * window.
 */
import { useEffect, useRef } from 'react';
import type { HtmlFrameProps } from './HtmlFrame';

export function HtmlFrame({ page, onMessage, startsFilm = false }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // The listener is added once, so it reads the newest callback from here instead of keeping the
  // first one.
  const latest = useRef(onMessage);
  latest.current = onMessage;

  useEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      // Messages from other frames reach the same window, so two of these on one screen must be
      // told apart by their source.
      if (source === frame.current?.contentWindow) latest.current(data);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Rich text"
      sandbox="allow-scripts"
      allow={startsFilm ? 'autoplay' : undefined}
      srcDoc={page}
      scrolling="no"
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
