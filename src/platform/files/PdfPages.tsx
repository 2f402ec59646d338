import type { ReactNode } from 'react';
import Pdf from 'react-native-pdf';

export interface PdfPagesProps {
  address: string;
  /** How large a page is shown at first; at 1 it fits as a whole. A browser fits its width. */
  scale?: number;
  onReady: () => void;
  /** With `true`, the file came, but is no document that can be shown. */
  onFail: (isBroken: boolean) => void;
  /** In a browser it stands in for each page that can't be drawn. */
  broken?: ReactNode;
}

const broken = /password|load pdf|pdf format|corrupt/i;

const noIndicator = () => <></>;

/** All pages of a document, kept on the device once they were loaded. */
export const PdfPages = ({ address, scale, onReady, onFail }: PdfPagesProps) => (
  <Pdf
    source={{ uri: address, cache: true }}
    scale={scale}
    trustAllCerts={false}
    renderActivityIndicator={noIndicator}
    onLoadComplete={onReady}
    onError={(error) => onFail(broken.test(String(error)))}
    style={{ flex: 1, backgroundColor: 'transparent' }}
  />
);
