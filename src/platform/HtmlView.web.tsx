import { useEffect, useState } from 'react';
import type { HtmlViewProps } from './HtmlView';

/** Draws what is too wide smaller, and returns the height. */
function layOut({ body, documentElement: root }: Document, fits: boolean) {
  body.style.width = body.style.transform = '';
  const width = body.scrollWidth;
  if (fits && width > root.clientWidth) {
    body.style.width = `${width}px`;
    body.style.transform = `scale(${root.clientWidth / width})`;
  }
  return Math.ceil(body.getBoundingClientRect().height);
}

/** Shows a document of others in a frame without scripts. Its links are links of the browser and open beside the app. */
export function HtmlView({ page, title, height = Infinity, fits }: HtmlViewProps) {
  const [content, setContent] = useState<Document | null>(null);
  const [contentHeight, setContentHeight] = useState(1);

  useEffect(() => {
    if (!content) return;
    const observer = new ResizeObserver(() => setContentHeight(layOut(content, fits)));
    observer.observe(content.documentElement);
    observer.observe(content.body);
    return () => observer.disconnect();
  }, [content, fits]);

  return (
    <iframe
      title={title}
      srcDoc={page}
      sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      onLoad={({ currentTarget }) => setContent(currentTarget.contentDocument)}
      style={{ border: 0, width: '100%', height: Math.min(height, contentHeight) }}
    />
  );
}
