import { useState } from 'react';
import { Platform } from 'react-native';
import { htmlLayout } from './htmlLayout';
import { PageView } from './PageView';

export interface HtmlViewProps {
  /** A whole document whose own rules forbid it to run anything. */
  page: string;
  title: string;
  /** Content that is higher scrolls inside. Without a height the view grows with its content. */
  height?: number;
  /** What is too wide is drawn smaller. */
  fits: boolean;
  zooms: boolean;
  onLink: (address: string) => void;
  /** Before a link leads to another place in the document. */
  onPlaceLink?: () => void;
}

/** Where the build keeps the fonts. iOS completes the dot to the app's own folder, and drops an empty text. */
const baseUrl = Platform.select({ android: 'file:///android_asset/fonts/', default: '.' });

/** Shows a document of others. Its links are handed on, never followed. */
export function HtmlView({ page, height, fits, zooms, onLink, onPlaceLink }: HtmlViewProps) {
  const [contentHeight, setContentHeight] = useState(1);
  const [losses, setLosses] = useState(0);
  const scrolls = height !== undefined;

  const isOwnPage = (address: string) => {
    if (/^(about|file):/.test(address)) {
      if (address.includes('#')) onPlaceLink?.();
      return true;
    }
    onLink(address);
    return false;
  };

  return (
    <PageView
      key={losses}
      source={{ html: page, baseUrl }}
      style={{ height: Math.min(height ?? Infinity, contentHeight), flex: 0, backgroundColor: 'transparent' }}
      originWhitelist={['*']} // any other address would be handed to the system, unasked
      onShouldStartLoadWithRequest={({ url }) => isOwnPage(url)}
      // Android waits a quarter of a second for that answer. While the app is busy, a link's page takes the document's place.
      onLoadStart={({ nativeEvent: { url } }) => /^http/i.test(url) && setLosses(losses + 1)}
      setSupportMultipleWindows={false}
      injectedJavaScript={htmlLayout(fits)}
      onMessage={({ nativeEvent }) => setContentHeight(Number(nativeEvent.data) || 1)}
      scrollEnabled={scrolls}
      nestedScrollEnabled={scrolls}
      bounces={false}
      overScrollMode="never"
      setBuiltInZoomControls={zooms}
      setDisplayZoomControls={false}
      domStorageEnabled={false}
    />
  );
}
