import { Text, View } from 'react-native';
import type { FolderRecord } from '@/api/documents';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { BottomSheetWrapper } from '@/ui/dialogs/BottomSheetWrapper';
import { confirm } from '@/ui/dialogs/confirm';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { FolderIcon } from './FolderIcon';
import { ItemMenu } from './ItemMenu';

const { Section, Separator, Button } = BottomSheetWrapper;

interface Props {
  folder: FolderRecord;
  owner: boolean;
  showDeleteButton: boolean;
  navigateToFolder: () => void;
  showFolderModal: () => void;
  deleteFolder: () => Promise<unknown>;
}

export function FolderItem({ folder, owner, showDeleteButton, navigateToFolder, showFolderModal, deleteFolder }: Props) {
  const { downloads, btn } = useLanguage();
  const { _id, title = '', isPrivate } = folder;
  const askToDelete = async () => {
    const question = { title: downloads.delete, message: downloads.areYouSureDeleteFolder, confirm: downloads.delete, dismiss: btn.cancelBtn };
    if (await confirm(question)) await deleteFolder();
  };

  return (
    <View className="mx-4 mb-2 min-h-20 flex-row items-center rounded-tile border-2 border-button bg-background pr-1">
      <Touchable hasText onPress={navigateToFolder} className="min-h-[76px] flex-1 flex-row items-center justify-start gap-3 px-3 py-2">
        <FolderIcon isPrivate={isPrivate} />
        <Text numberOfLines={2} className="flex-1 font-medium text-base text-text">{title}</Text>
      </Touchable>
      {(owner || showDeleteButton) && (
        <ItemMenu id={_id} name={title}>
          <Section>
            {owner && (
              <>
                <Button label={downloads.renameFolder} icon={<Icon name="pencil-outline" color={theme.BUTTON_PRIMARY} />} onPress={showFolderModal} />
                <Separator />
              </>
            )}
            <Button label={downloads.delete} icon={<Icon name="trash-can-outline" color={theme.BUTTON_PRIMARY} />} onPress={askToDelete} />
          </Section>
        </ItemMenu>
      )}
    </View>
  );
}
