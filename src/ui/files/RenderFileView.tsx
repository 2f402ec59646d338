/*
 * Picks the viewer for a stored document by its kind and puts it into the full-screen frame.
 * `UntilLoaded` sits between the two: it hands down the callbacks with which a viewer reports that
 * it is ready or has failed.
 */
import { useWindowDimensions, View } from 'react-native';
import type { DocumentRecord } from '@/api/documents';
import { Picture } from '@/platform/pictures/Picture';
import { VideoSurface } from '@/platform/pictures/VideoSurface';
import { cn } from '@/ui/cn';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { documentAddress } from './documentAddress';
import { FileViewerFrame } from './FileViewerFrame';
import type { FileKind } from './getFileExtension';
import { getPdfScale } from './getPdfScale';
import { remoteFile } from './localCopies';
import { UntilLoaded } from './UntilLoaded';

const PdfPages = lazyScreen(async () => (await import('@/platform/files/PdfPages')).PdfPages);

interface Props {
  fileExtention: FileKind;
  document: DocumentRecord;
  showModal: boolean;
  onClose: () => void;
}

/** A stored document over the whole screen. Sounds and files of other kinds have no viewer. */
export function RenderFileView({ fileExtention: kind, document, showModal, onClose }: Props) {
  // Both hooks' work comes before the return below, so they run in the same order whatever the
  // kind is.
  const scale = getPdfScale(useWindowDimensions());
  const address = documentAddress(document.path);
  // Also covers a document without an address, for which `showModal` has no effect.
  if (!address || kind === 'audio' || kind === 'file') return null;
  // The picture's error handler calls `onFail` without arguments, so the event of the error isn't
  // passed on as if it were a reason. The other viewers get `onFail` itself and may pass one.
  // `broken` goes to the PDF pages alone.
  return (
    <FileViewerFrame name={document.filename} showModal={showModal} modalHandler={onClose}>
      <UntilLoaded file={remoteFile(address, document.filename, document.mimetype)} close={onClose}>
        {({ onReady, onFail, broken }) => (
          // a tap on a picture closes the frame behind it
          <View className={cn('flex-1', kind === 'image' && 'pointer-events-none')}>
            {kind === 'image' && <Picture address={address} keeps="all" onLoad={onReady} onError={() => onFail()} />}
            {kind === 'video' && <VideoSurface address={address} opensFullScreen={false} onReady={onReady} onFail={onFail} />}
            {kind === 'pdf' && <PdfPages address={address} scale={scale} onReady={onReady} onFail={onFail} broken={broken} />}
          </View>
        )}
      </UntilLoaded>
    </FileViewerFrame>
  );
}
