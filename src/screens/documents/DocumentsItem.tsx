import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { deleteDocument, statisticDocuments, type DocumentRecord } from '@/api/documents';
import { isGone } from '@/api/gone';
import { isUnanswered } from '@/api/noAnswer';
import { theme } from '@/platform/config';
import { isMe } from '@/state/session/me';
import { useLanguage } from '@/texts/LanguageContext';
import { BottomSheetWrapper } from '@/ui/dialogs/BottomSheetWrapper';
import { confirm } from '@/ui/dialogs/confirm';
import { showToast } from '@/ui/dialogs/showToast';
import { documentAddress } from '@/ui/files/documentAddress';
import { FileIcon } from '@/ui/files/FileIcon';
import { getFileExtension } from '@/ui/files/getFileExtension';
import { remoteFile, useLocalCopy, type useLocalCopies } from '@/ui/files/localCopies';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { fullName } from '@/ui/people/fullName';
import { BusyContent } from '@/ui/press/BusyContent';
import { Touchable } from '@/ui/press/Touchable';
import { ItemMenu } from './ItemMenu';

const { Section, Separator, Button } = BottomSheetWrapper;
const icon = (name: IconName) => <Icon name={name} color={theme.BUTTON_PRIMARY} />;

interface Props {
  document: DocumentRecord;
  showDeleteButton: boolean;
  /** Belongs to the screen, since a download outlives its row. */
  copies: ReturnType<typeof useLocalCopies>;
  /** Called at a tap. The returned function tells later whether the member still waits for this file. */
  tap: () => () => boolean;
  /** For files that the app can show itself. */
  openViewer: () => void;
  showFolderModal: () => void;
  showMoveModal: () => void;
  handleDeleteDocument: () => Promise<unknown>;
}

export function DocumentsItem({ document, showDeleteButton, copies, tap, openViewer, showFolderModal, showMoveModal, handleDeleteDocument }: Props) {
  const { downloads, documentsGallery, eventLabels, post } = useLanguage();
  const [isOpening, setIsOpening] = useState(false);
  const { _id, path = '', filename = 'Unknown.pdf', mimetype, createdAt, uploader } = document;
  const owner = isMe(uploader);
  const kind = getFileExtension(document);
  const address = documentAddress(path) ?? '';
  const file = remoteFile(address, filename, mimetype);
  const { isLoading, onDevice } = useLocalCopy(file);
  const uploaderName = typeof uploader === 'object' && uploader.name ? fullName({ lastname: 'Unknown', ...uploader }) : 'Unknown Unknown';

  const offerDownload = async () => {
    if (await copies.offer(file)) statisticDocuments(_id, 'downloaded').catch(() => {});
  };
  const open = async () => {
    const isAwaited = tap();
    setIsOpening(true);
    const go = async (failure: unknown) => {
      if (isGone(failure)) await handleDeleteDocument();
      if (!isUnanswered(failure)) throw failure;
    };
    await statisticDocuments(_id, 'seen').catch(go).finally(() => setIsOpening(false));
    if (!isAwaited()) return;
    if (kind !== 'file' && kind !== 'audio') openViewer();
    else if (onDevice) await copies.open(file);
    else await offerDownload();
  };
  const askToDelete = async () => {
    const question = { title: downloads.delete, message: documentsGallery.modalDesc, confirm: documentsGallery.delete, dismiss: documentsGallery.cancel };
    if (!(await confirm(question))) return;
    await deleteDocument(_id);
    await handleDeleteDocument();
  };
  const copyLink = async () => {
    await setStringAsync(address);
    showToast({ type: 'success', text: 'Link kopiert' });
  };

  return (
    <View className="mx-4 mb-2 flex-row items-center rounded-tile border border-surface bg-background pr-1">
      <Touchable hasText onPress={open} className="min-h-[64px] flex-1 flex-row items-center justify-start gap-3 px-3 py-2">
        <FileIcon fileExtention={kind} document={document} isDownloading={isLoading || isOpening} color={theme.BUTTON_PRIMARY} />
        <View className="flex-1">
          <View className="flex-row flex-wrap justify-between gap-x-3">
            <Text className="shrink font-regular text-xs text-text">{owner ? post.myPost : uploaderName}</Text>
            {createdAt ? <Text className="font-regular text-xs italic text-muted">{new Date(createdAt).toLocaleDateString()}</Text> : null}
          </View>
          <Text className="font-regular text-sm text-button">{filename}</Text>
        </View>
      </Touchable>
      <ItemMenu id={_id} name={filename}>
        {(owner || showDeleteButton) && (
          <Section>
            {owner && (
              <>
                <Button label={downloads.rename} icon={icon('pencil-outline')} onPress={showFolderModal} />
                <Separator />
                <Button label={downloads.move} icon={icon('folder-move-outline')} onPress={showMoveModal} />
                <Separator />
              </>
            )}
            <Button label={downloads.delete} icon={icon('trash-can-outline')} onPress={askToDelete} />
          </Section>
        )}
        <Section>
          {onDevice && kind !== 'file' && (
            <>
              <Button label={downloads.openInFinder} icon={icon('folder-open-outline')} onPress={() => copies.open(file)} />
              <Separator />
            </>
          )}
          {onDevice ? (
            <Button label={downloads.deleteFile} icon={icon('cellphone-remove')} onPress={() => copies.remove(file)} />
          ) : (
            <Button
              label={downloads.downloadFile}
              icon={<BusyContent busy={isLoading} color={theme.BUTTON_PRIMARY}>{icon('download-outline')}</BusyContent>}
              onPress={isLoading ? () => {} : offerDownload}
            />
          )}
        </Section>
        <Section>
          <Button label={eventLabels.copyLinkLabel} icon={icon('content-copy')} onPress={copyLink} />
        </Section>
      </ItemMenu>
    </View>
  );
}
