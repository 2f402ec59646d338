import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { Picture } from '@/platform/pictures/Picture';
import { HtmlPost } from './HtmlPost';

/** As in the app that goes out: Android and iOS load nothing by http. */
const mockLoaded = (address: string) => (address.startsWith('https:') ? <Text>{address}</Text> : null);

function MockPage({ source }: WebViewProps) {
  const html = source && 'html' in source ? source.html : '';
  const [, address = ''] = /<img src="([^"]+)"/.exec(html) ?? [];
  return mockLoaded(/Policy" content="[^"]*\bupgrade-insecure-requests;/.test(html) ? address.replace('http:', 'https:') : address);
}
jest.mock('react-native-webview', () => ({ WebView: MockPage }));
jest.mock('expo-image', () => ({ Image: ({ source }: { source: string }) => mockLoaded(source) }));

test('phones show the pictures that newsletters and linked pages name by http', () => {
  jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
  render(
    <>
      <HtmlPost html='<img src="http://a.example/newsletter.png">' />
      <Picture address="http://a.example/page.png" />
    </>,
  );
  screen.getByText('https://a.example/newsletter.png');
  screen.getByText('https://a.example/page.png');
});
