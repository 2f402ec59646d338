import Pdf from 'react-native-pdf';

export interface PdfPagesProps {
  address: string;
  /** How large a page is shown at first; at 1 it fits as a whole. A browser fits its width. */
  scale?: number;
  onReady: () => void;
  onFail: () => void;
}

const noIndicator = () => <></>;

/** All pages of a document, kept on the device once they were loaded. */
export const PdfPages = ({ address, scale, onReady, onFail }: PdfPagesProps) => (
  <Pdf
    source={{ uri: address, cache: true }}
    scale={scale}
    trustAllCerts={false}
    renderActivityIndicator={noIndicator}
    onLoadComplete={onReady}
    onError={onFail}
    style={{ flex: 1, backgroundColor: 'transparent' }}
  />
);
