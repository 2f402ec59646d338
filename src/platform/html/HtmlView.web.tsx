import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { HtmlViewProps } from './HtmlView';

/** Draws what is too wide smaller, and returns the document's height. */
function layOut({ body, documentElement: root }: Document, fits: boolean) {
  body.style.width = body.style.transform = '';
  const width = body.scrollWidth;
  if (fits && width > root.clientWidth) {
    body.style.setProperty('width', `${width}px`, 'important');
    body.style.transform = `scale(${root.clientWidth / width})`;
  }
  return Math.ceil(body.getBoundingClientRect().height);
}

/** In milliseconds. How long the text waits for its pictures. Those of old letters may never come. */
const patience = 1000;

/** Shows a document of others in a frame without scripts. The browser opens its links beside the app. */
export function HtmlView({ page, title, height = Infinity, fits, onPlaceLink }: HtmlViewProps) {
  const [content, setContent] = useState<Document | null>(null);
  const [contentHeight, setContentHeight] = useState(1);
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    if (content) return;
    const timer = setInterval(() => {
      const begun = frame.current?.contentDocument;
      if (begun?.body?.hasChildNodes()) setContent(begun); // a slow device may still have nothing in the frame
    }, patience);
    return () => clearInterval(timer);
  }, [content]);

  useEffect(() => {
    if (!content) return;
    const observer = new ResizeObserver(() => {
      if (content.documentElement.clientWidth) setContentHeight(layOut(content, fits)); // a covered screen has no width
    });
    observer.observe(content.documentElement);
    observer.observe(content.body);
    return () => observer.disconnect();
  }, [content, fits]);

  const press = useEffectEvent(({ target }: Event) => {
    const link = (target as Element).closest('a');
    if (link?.target === '_self') flushSync(() => onPlaceLink?.());
  });
  useEffect(() => {
    const hear = (event: Event) => press(event);
    content?.addEventListener('click', hear);
    return () => content?.removeEventListener('click', hear);
  }, [content]);

  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={page.replaceAll('href="#', 'href="about:srcdoc#')} // otherwise they would lead into the app
      sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      onLoad={({ currentTarget }) => setContent(currentTarget.contentDocument)}
      style={{ border: 0, width: '100%', height: Math.min(height, contentHeight) }}
    />
  );
}
