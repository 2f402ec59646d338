/*
 * Shows a PDF in a dialog over the screen, with buttons to download and to close it. The address
 * comes from a record or from a bare `uri`. The page viewer is loaded on first use and reports
 * through the events that `UntilLoaded` hands it.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { theme } from '@/platform/config';
import { DialogLayer } from '@/platform/frame/DialogLayer';
import { useSpokenNames } from '@/texts/spokenNames';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { failure } from '@/ui/frame/failure';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { Touchable } from '@/ui/press/Touchable';
import { DownloadButton } from './DownloadButton';
import { isURIEncoded } from './isURIEncoded';
import { remoteFile } from './localCopies';
import { UntilLoaded } from './UntilLoaded';

const PdfPages = lazyScreen(async () => (await import('@/platform/files/PdfPages')).PdfPages);

interface Props {
  showModal: boolean;
  modalHandler: () => void;
  file?: AttachmentRecord;
  /** For a file without a record. */
  uri?: string;
}

export function PDFModal({ showModal, modalHandler: close, file, uri }: Props) {
  const spoken = useSpokenNames();
  const { top: inset } = useSafeAreaInsets();
  // The record's address wins, and an empty one falls back to `uri`.
  const address = file?.url || uri;
  // Without an address nothing opens, even if `showModal` is set. The return must stay below the
  // hooks, which have to run on every render.
  if (!showModal || !address) return null;

  // Keeps both buttons clear of the status bar and level with each other: an inset of 47 puts them
  // at 67.
  const top = inset + 20;
  // Despite its name, `isURIEncoded` supplies the address that the pages load, while `remoteFile`
  // gets the address as it came. The download button needs a record with an address, so a file
  // given by `uri` alone has none.
  return (
    <DialogLayer title={file?.fileName ?? 'PDF'} fades onClose={close}>
      <View accessibilityViewIsModal className="flex-1 bg-veil">
        <ErrorBoundary fallback={failure}>
          <UntilLoaded file={remoteFile(address, file?.fileName, file?.mimetype)} close={close}>{(events) => <PdfPages address={isURIEncoded(address)} {...events} />}</UntilLoaded>
        </ErrorBoundary>
        {file?.url ? <DownloadButton {...file} url={file.url} beforeOpen={close} btnStyle={{ top, left: 20, right: 'auto', backgroundColor: theme.ICON_BORDER }} /> : null}
        <Touchable
          label={spoken('close')}
          onPress={close}
          className="absolute right-5 h-touch w-touch items-center rounded-full bg-border"
          styles={{ top }}
        >
          <CloseIcon color={theme.BACKGROUND} width={16} height={16} />
        </Touchable>
      </View>
    </DialogLayer>
  );
}
