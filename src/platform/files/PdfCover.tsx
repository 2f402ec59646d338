import { useRef } from 'react';
import { View } from 'react-native';
import Pdf from 'react-native-pdf';
import { captureRef } from 'react-native-view-shot';
import type { PickedFile } from './PickedFile';

interface Props {
  address: string;
  onDone: (picture?: PickedFile) => void;
}

/** Draws the first page out of sight, and takes a picture of it. */
export function PdfCover({ address, onDone }: Props) {
  const page = useRef<View>(null);
  const capture = async () => {
    await new Promise((resolve) => setTimeout(resolve, 300)); // `onLoadComplete` comes before the page is drawn
    const uri = await captureRef(page, { format: 'png' });
    onDone({ uri, name: uri.split('/').pop() ?? '', type: 'image/png' });
  };
  return (
    <View ref={page} collapsable={false} style={{ position: 'absolute', top: 5000, width: 300, height: 388, backgroundColor: '#fff' }}>
      <Pdf source={{ uri: address }} singlePage style={{ flex: 1 }} onLoadComplete={() => void capture().catch(() => onDone())} onError={() => onDone()} />
    </View>
  );
}
