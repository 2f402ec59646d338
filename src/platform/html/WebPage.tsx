import { PageView } from './PageView';

/** A page of others, as its host shows it. */
export const WebPage = ({ address }: { address: string; title: string }) => (
  <PageView source={{ uri: address }} originWhitelist={['http://*', 'https://*']} setSupportMultipleWindows={false} />
);
