import { PageView } from './PageView';

export const WebPage = ({ address }: { address: string; title: string }) => (
  <PageView source={{ uri: address }} originWhitelist={['http://*', 'https://*']} setSupportMultipleWindows={false} />
);
