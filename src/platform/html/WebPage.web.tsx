/** The frame keeps a page of others from reaching the app. */
export const WebPage = ({ address, title }: { address: string; title: string }) => (
  <iframe title={title} src={address} sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox" style={{ border: 0, flex: 1, background: 'white' }} />
);
