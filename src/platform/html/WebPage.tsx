import { WebView } from 'react-native-webview';

/** A page of others, as its host shows it. */
export const WebPage = ({ address }: { address: string; title: string }) => (
  <WebView source={{ uri: address }} originWhitelist={['http://*', 'https://*']} setSupportMultipleWindows={false} />
);
