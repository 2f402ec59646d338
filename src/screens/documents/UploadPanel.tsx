import { ScrollView, View } from 'react-native';
import { uploadDocuments, type DocumentRecord } from '@/api/documents';
import { theme } from '@/platform/config';
import { sendOnce } from '@/state/drafts/sending';
import { isAwaited, isUploading, mediaActions, trimMedia } from '@/state/media/media';
import { useMedia } from '@/state/media/useMedia';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useBusyPress } from '@/ui/press/useBusyPress';
import { readFolder } from './folderListing';

/** The owner of the files that are picked here and by the button in the header. */
export const documentsOwner = 'documents';

interface Props {
  /** Empty at the top level. */
  folderId: string;
  onUploaded: (documents: DocumentRecord[]) => Promise<unknown>;
}

export function UploadPanel({ folderId, onUploaded }: Props) {
  const { documentsScreen: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const media = useMedia(documentsOwner);
  const clear = () => dispatch(mediaActions.deleteAllAttachments(documentsOwner));
  const { press: sendFiles, busy } = useBusyPress(async () => {
    const { documents, images, videos } = trimMedia(media);
    const sent = [...documents, ...images, ...videos];
    const request = { type: 'mobile', documents: sent, awsUpload: true, ...(folderId && { folder: folderId }) } as const;
    const find = async () => {
      const { files = [] } = await readFolder(folderId);
      const filed = sent.flatMap(({ url = '' }) => files.find(({ path }) => path?.endsWith(url)) ?? []);
      return filed.length === sent.length ? filed : undefined;
    };
    const filed = await dispatch(sendOnce('documents/filing', request, () => uploadDocuments(request), find));
    dispatch(mediaActions.deleteSent({ owner: documentsOwner, sent }));
    await onUploaded(filed);
  });
  if (Object.values(media).flat().every(isAwaited)) return null; // an iPhone shows no dialog while its picker is open, nor afterwards

  return (
    <DialogFrame title={texts.deleteTitle} hasCloseIcon={false} closesBeside={false} ignoresBackKey className="max-w-[340px]">
      <ScrollView keyboardShouldPersistTaps="handled" className="max-h-[500px] shrink grow-0" contentContainerClassName={cn('items-center py-2', busy && 'pointer-events-none opacity-50')}>
        <RenderAttachments owner={documentsOwner} viewType="row" />
      </ScrollView>
      <View className="items-end px-4"><UploadMedia owner={documentsOwner} icon="plus" allFormats isPrivate /></View>
      <View className="px-4 pb-2">
        <ButtonBackground label={texts.uploadData} disabled={isUploading(media) || busy} onPress={sendFiles} />
        <ButtonBackground label={texts.cancel} background={theme.BUTTON_SECONDARY} disabled={busy} onPress={clear} />
      </View>
    </DialogFrame>
  );
}
