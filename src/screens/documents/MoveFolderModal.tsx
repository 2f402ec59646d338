import { ScrollView, Text, View } from 'react-native';
import { moveDocument } from '@/api/documents';
import { theme } from '@/platform/config';
import { reasonOf } from '@/state/reasonOf';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { Loader } from '@/ui/frame/Loader';
import { Icon } from '@/ui/icons/Icon';
import { TryAgain } from '@/ui/lists/TryAgain';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { IconButton } from '@/ui/press/IconButton';
import { Touchable } from '@/ui/press/Touchable';
import { FolderIcon } from './FolderIcon';
import { useFolder } from './folderListing';
import { useFolderPath } from './useFolderPath';

const byName = { value: 'name', direction: 'asc' } as const;

interface Props {
  documentId: string;
  modalHandler: () => void;
  onMoveSuccess: (folderId: string) => Promise<unknown>;
}

export function MoveFolderModal({ documentId, modalHandler, onMoveSuccess }: Props) {
  const { downloads, btn } = useLanguage();
  const spoken = useSpokenNames();
  const { currentPath, navigateToFolder, goToParentFolder } = useFolderPath();
  const { data, isPending, error, refetch } = useFolder(currentPath.id, byName);
  const folders = data?.folders ?? [];

  const handleMove = async () => {
    await moveDocument(documentId, currentPath.id || null);
    modalHandler();
    await onMoveSuccess(currentPath.id);
  };

  return (
    <DialogFrame title={downloads.moveToFolder} onClose={modalHandler} className="h-[90%] max-h-[37rem] bg-background-primary">
      <View className="min-h-field flex-row items-center bg-surface px-2">
        {currentPath.prevFolder && <IconButton icon="arrow-left" color={theme.BUTTON_PRIMARY} label={spoken('back')} onPress={goToParentFolder} />}
        <Text aria-live="polite" className="flex-1 px-2 font-heading text-base text-text">{currentPath.prevFolder ? currentPath.title : downloads.root}</Text>
      </View>
      <View className="flex-1">
        <Loader isLoading={isPending} />
        {error && !data && <TryAgain reason={reasonOf(error)} onPress={() => refetch()} />}
        {data && folders.length === 0 && <Text className="p-5 text-center font-regular text-base text-muted">{downloads.noFoldersMessage}</Text>}
        <ScrollView contentContainerClassName="px-2" keyboardShouldPersistTaps="handled">
          {folders.map(({ _id, title, isPrivate }) => (
            <Touchable key={_id} hasText onPress={() => navigateToFolder(_id, title, 0)} className="min-h-field flex-row items-center justify-start gap-3 px-2">
              <FolderIcon isPrivate={isPrivate} size={24} />
              <Text className="flex-1 font-regular text-base text-text">{title}</Text>
              <Icon name="chevron-right" color={theme.BUTTON_ICON} />
            </Touchable>
          ))}
        </ScrollView>
      </View>
      <View className="px-4 pb-1 pt-3">
        <ButtonBackground label={downloads.move} disabled={data === undefined} onPress={handleMove} />
        <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={modalHandler} />
      </View>
    </DialogFrame>
  );
}
