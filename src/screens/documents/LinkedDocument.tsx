import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getConfig } from '@/platform/config';
import { DialogLayer } from '@/platform/DialogLayer';
import { WebPage } from '@/platform/WebPage';
import { useSpokenNames } from '@/texts/spokenNames';
import { PDFModal } from '@/ui/files/PDFModal';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { Touchable } from '@/ui/press/Touchable';

const { theme, config } = getConfig();

const isPdf = (address: string) => /\.pdf($|[?#])/i.test(address);

/** What a link has brought the member to, over the whole screen. */
export function LinkedDocument({ address, onClose }: { address: string; onClose: () => void }) {
  const spoken = useSpokenNames();
  const { top } = useSafeAreaInsets();
  if (isPdf(address)) return <PDFModal showModal uri={address} modalHandler={onClose} />;
  const title = config.APP_FULL_NAME ?? '';
  return (
    <DialogLayer title={title} fades onClose={onClose}>
      <View accessibilityViewIsModal className="flex-1 bg-black" style={{ paddingTop: top }}>
        <WebPage address={address} title={title} />
        <Touchable label={spoken('close')} onPress={onClose} className="absolute right-5 h-touch w-touch items-center" styles={{ top: top + 12 }}>
          <View className="h-[30px] w-[30px] items-center justify-center rounded-full bg-border">
            <CloseIcon color={theme.BACKGROUND} />
          </View>
        </Touchable>
      </View>
    </DialogLayer>
  );
}
