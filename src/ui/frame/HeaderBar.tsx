import { Suspense, type ComponentProps, type ReactElement } from 'react';
import { Keyboard, View } from 'react-native';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import type { UploadMedia as Upload } from '@/ui/files/UploadMedia';
import { MenuIcon } from '@/ui/icons/MenuIcon';
import { IconButton } from '@/ui/press/IconButton';
import { Touchable } from '@/ui/press/Touchable';
import { lazyScreen } from './lazyScreen';
import { ScreenTitle } from './ScreenTitle';
import { UnreadDot } from './UnreadDot';

const UploadMedia = lazyScreen<ComponentProps<typeof Upload>>(async () => (await import('@/ui/files/UploadMedia')).UploadMedia);

interface Props {
  title?: string;
  searchBar?: boolean;
  addIcon?: boolean;
  addEventHandler?: () => unknown;
  /** Shows an upload button that stores private files of all kinds for this owner. */
  uploadMedia?: string;
  rightCorner?: ReactElement;
}

function openMenu() {
  Keyboard.dismiss();
  navigationService.toggleDrawer();
  ignoreNextTap();
}

/** The header of the screens that the menu opens. */
export function HeaderBar({ title, searchBar, addIcon, addEventHandler, uploadMedia, rightCorner }: Props) {
  const { screenTitles } = useLanguage();
  const spoken = useSpokenNames();
  return (
    <View testID="header" className="min-h-header w-full flex-row items-center justify-between bg-surface px-1">
      <Touchable label={spoken('menu')} onPress={openMenu} className="items-center">
        <MenuIcon color={theme.TOUCHABLE_PRIMARY} />
        <UnreadDot />
      </Touchable>
      <ScreenTitle numberOfLines={2} className="my-2 flex-1 px-1 text-center font-heading-bold text-lg text-button-icon">
        {searchBar ? screenTitles.searchTitle : title}
      </ScreenTitle>
      <View className="min-w-touch flex-row justify-end">
        {addIcon && <IconButton icon="plus-circle" size={28} color={theme.ACTIVE_INPUT} label={spoken('add')} onPress={addEventHandler} />}
        {uploadMedia && (
          <Suspense>
            <UploadMedia owner={uploadMedia} icon="plus-filled" allFormats isPrivate />
          </Suspense>
        )}
        {rightCorner}
      </View>
    </View>
  );
}
