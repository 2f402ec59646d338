import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { config } from '@/platform/config';
import { DialogLayer } from '@/platform/frame/DialogLayer';
import { WebPage } from '@/platform/html/WebPage';
import { CloseViewer } from '@/ui/files/CloseViewer';
import { PDFModal } from '@/ui/files/PDFModal';
import { ForeignLink } from './ForeignLink';
import { isOwnAddress } from './isOwnAddress';

const isPdf = (address: string) => /\.pdf($|[?#])/i.test(address);

/** Shows the document that a link has led to. Only pages of the association may fill the screen, which doesn't say whose they are. */
export function LinkedDocument({ address, onClose }: { address: string; onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  if (!isOwnAddress(address)) return <ForeignLink address={address} onClose={onClose} />;
  if (isPdf(address)) return <PDFModal showModal uri={address} modalHandler={onClose} />;
  const title = config.APP_FULL_NAME;
  return (
    <DialogLayer title={title} fades onClose={onClose}>
      <View accessibilityViewIsModal className="flex-1 bg-black" style={{ paddingTop: top }}>
        <WebPage address={address} title={title} />
        <CloseViewer onPress={onClose} />
      </View>
    </DialogLayer>
  );
}
