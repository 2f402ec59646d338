import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { HtmlView } from './HtmlView';

/** Follows a link before the app has answered whether it may, as on a busy Android phone. */
function MockImpatientView({ source, onLoadStart }: WebViewProps) {
  const [shown, setShown] = useState(source && 'html' in source ? source.html : '');
  const follow = () => {
    setShown('Elsewhere');
    onLoadStart?.({ nativeEvent: { url: 'https://example.org/' } } as never);
  };
  return <Text onPress={follow}>{shown}</Text>;
}
jest.mock('react-native-webview', () => ({ WebView: MockImpatientView }));

test('a link leaves the document where it is, also when the app answers too late', () => {
  render(<HtmlView page="Newsletter" title="" fits zooms={false} onLink={() => {}} />);
  fireEvent.press(screen.getByText('Newsletter'));
  screen.getByText('Newsletter');
});
