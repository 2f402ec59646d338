import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';
import type { FolderPath } from './useFolderPath';

interface Props {
  currentPath: FolderPath;
  goToParentFolder: () => void;
  showFoldersModal: () => void;
}

/** The name of the open folder, the way up, and the button for a new folder. */
export function CurrentFolder({ currentPath: { title, prevFolder }, goToParentFolder, showFoldersModal }: Props) {
  const { downloads } = useLanguage();
  const spoken = useSpokenNames();
  return (
    <View className="w-full flex-row items-center bg-background-primary px-1 py-1">
      <IconButton icon="arrow-left" size={32} color={theme.ACTIVE_INPUT} label={spoken('back')} disabled={!prevFolder} onPress={goToParentFolder} />
      <Text numberOfLines={4} ellipsizeMode="middle" aria-live="polite" className="flex-1 px-2 text-center font-heading text-base text-text">
        {prevFolder ? `../${title}` : downloads.root}
      </Text>
      <IconButton icon="folder-plus-outline" size={32} color={theme.BUTTON_PRIMARY} label={downloads.createNewFolder} onPress={showFoldersModal} />
    </View>
  );
}
