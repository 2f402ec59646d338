import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getConfig } from '@/platform/config';
import { DialogLayer } from '@/platform/frame/DialogLayer';
import { WebPage } from '@/platform/html/WebPage';
import { CloseViewer } from '@/ui/files/CloseViewer';
import { PDFModal } from '@/ui/files/PDFModal';

const { config } = getConfig();

const isPdf = (address: string) => /\.pdf($|[?#])/i.test(address);

/** What a link has brought the member to, over the whole screen. */
export function LinkedDocument({ address, onClose }: { address: string; onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  if (isPdf(address)) return <PDFModal showModal uri={address} modalHandler={onClose} />;
  const title = config.APP_FULL_NAME ?? '';
  return (
    <DialogLayer title={title} fades onClose={onClose}>
      <View accessibilityViewIsModal className="flex-1 bg-black" style={{ paddingTop: top }}>
        <WebPage address={address} title={title} />
        <CloseViewer onPress={onClose} />
      </View>
    </DialogLayer>
  );
}
