import { useState } from 'react';
import { Platform } from 'react-native';
import { htmlLayout } from './htmlLayout';
import { PageView } from './PageView';

export interface HtmlViewProps {
  /** A whole document, which forbids scripts by itself. */
  page: string;
  title: string;
  /** Higher content scrolls within the view. Without it, the view grows with its content. */
  height?: number;
  /** Draws what is too wide smaller. */
  fits: boolean;
  zooms: boolean;
  onLink: (address: string) => void;
  /** Called before a link leads to another place in the document. */
  onPlaceLink?: () => void;
}

/** Where the build keeps the fonts. On iOS the dot stands for the app's own folder; an empty text would be ignored. */
const baseUrl = Platform.select({ android: 'file:///android_asset/fonts/', default: '.' });

/** Shows a document of others. Its links are never followed here, but handed on. */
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
      originWhitelist={['*']} // otherwise the system would open other addresses without being asked
      onShouldStartLoadWithRequest={({ url }) => isOwnPage(url)}
      // Android waits only a quarter of a second for that answer. If the app is busy, the link replaces the document, which is then drawn again.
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
