import Pdf from 'react-native-pdf';

export interface PdfPagesProps {
  address: string;
  onReady: () => void;
  onFail: () => void;
}

const noIndicator = () => <></>;

/** All pages of a document, kept on the device once they were loaded. */
export const PdfPages = ({ address, onReady, onFail }: PdfPagesProps) => (
  <Pdf
    source={{ uri: address, cache: true }}
    trustAllCerts={false}
    renderActivityIndicator={noIndicator}
    onLoadComplete={onReady}
    onError={onFail}
    style={{ flex: 1, backgroundColor: 'transparent' }}
  />
);
