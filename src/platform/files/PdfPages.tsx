import type { ReactNode } from 'react';
import Pdf from 'react-native-pdf';

export interface PdfPagesProps {
  address: string;
  /** The size at first: 1 shows a whole page. Browsers fit the width instead. */
  scale?: number;
  onReady: () => void;
  /** `isBroken` is true for a file that can't be shown, false for one that didn't come. */
  onFail: (isBroken: boolean) => void;
  /** In browsers: shown in place of a page that can't be drawn. */
  broken?: ReactNode;
}

const broken = /password|load pdf|pdf format|corrupt/i;

const noIndicator = () => <></>;

/** All pages of a document. The device keeps a copy. */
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
