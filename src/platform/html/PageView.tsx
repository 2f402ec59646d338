import { useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/** Some pages are themselves what ends their drawing. */
const mostTries = 10;

/** A web page. Short of memory, the system ends what draws it and leaves it white, mostly behind another app: then it's drawn anew. */
export function PageView(props: WebViewProps) {
  const [ends, setEnds] = useState(0);
  const drawAnew = () => setEnds((before) => Math.min(before + 1, mostTries));
  return <WebView key={ends} {...props} onContentProcessDidTerminate={drawAnew} onRenderProcessGone={drawAnew} />;
}
