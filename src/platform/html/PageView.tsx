import { useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/** Some pages are themselves the reason why the system ends them. */
const mostTries = 10;

/** A web page. When memory is short, the system ends it and leaves it white: then it is drawn again. */
export function PageView(props: WebViewProps) {
  const [ends, setEnds] = useState(0);
  const drawAnew = () => setEnds((before) => Math.min(before + 1, mostTries));
  return <WebView key={ends} {...props} onContentProcessDidTerminate={drawAnew} onRenderProcessGone={drawAnew} />;
}
