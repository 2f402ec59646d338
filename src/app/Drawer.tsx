import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import { oncePainted } from '@/platform/device/painted';
import { useDrawerStatus, type DrawerContentComponentProps } from '@/platform/frame/DrawerEl';
import { holdFocus } from '@/platform/frame/holdFocus';
import { EditionLogo } from '@/platform/pictures/EditionLogo';
import { markAsSeen } from '@/state/notifications/notifications';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser, selectUserIsLoading } from '@/state/users/users';
import { getUserProfileRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { failure } from '@/ui/frame/failure';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { DrawerIcon } from '@/ui/icons/DrawerIcon';
import { Touchable } from '@/ui/press/Touchable';
import { DrawerLabel } from './DrawerLabel';
import { DrawerProfile } from './DrawerProfile';
import type { DrawerMenuItem } from './drawerRows';
import { SignOutButton } from './SignOutButton';

function DrawerFooter() {
  const { screenTitles } = useLanguage();
  return (
    <View className="flex-row items-center justify-between px-5 py-4">
      <View className="h-[50px] w-[30%]">
        <EditionLogo />
      </View>
      <Touchable label={screenTitles.appInfoTitle} className="items-center" onPress={() => navigationService.navigate('AppInfoScreen')}>
        <DrawerIcon name="infoIcon" width={20} height={21} fill="#2B8FBB" />
      </Touchable>
    </View>
  );
}

export function Drawer({ navigation, state, rows }: DrawerContentComponentProps & { rows: DrawerMenuItem[] }) {
  const { drawer } = useLanguage();
  const spoken = useSpokenNames();
  const user = useAppSelector(selectUser);
  const userIsLoading = useAppSelector(selectUserIsLoading);
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const canOpen = useCanOpen();
  const isThere = useCanOpen({ tellsGuests: true });
  const isClosed = useDrawerStatus() === 'closed';
  const focused = state.routeNames[state.index] ?? '';
  useEffect(() => (isClosed ? undefined : holdFocus('menu')), [isClosed]);

  /** Closes the menu first: an old phone would show it until the next screen is drawn. */
  const closeAnd = (open: () => void) => {
    navigation.closeDrawer();
    oncePainted(open);
  };
  const openRow = ({ leadsTo, marksSeen = [] }: DrawerMenuItem) => {
    dispatch(markAsSeen(marksSeen));
    closeAnd(() => navigationService.navigate(...leadsTo));
  };

  const toProfileDetails = ({ _id: userId }: UserProfile) => {
    closeAnd(() => navigationService.navigate('Details', { screen: 'Details', params: { userId, backRoute: 'Posts' } }));
    dispatch(getUserProfileRequest(userId));
  };

  return (
    <ScrollView
      id="menu"
      role="navigation"
      keyboardShouldPersistTaps="handled"
      // Otherwise the Tab key would reach a closed panel.
      className={cn('bg-background', isClosed && 'web:invisible web:transition-[visibility] web:delay-300')}
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', paddingTop: insets.top, paddingBottom: insets.bottom }}
    >
      <View>
        <Touchable label={spoken('close')} className="h-[50px] w-[50px] items-center" onPress={navigation.closeDrawer}>
          <DrawerIcon name="closeIcon" width={20} height={21} fill="#469DC4" />
        </Touchable>
        <ErrorBoundary fallback={failure} subject={user}>
          <DrawerProfile user={user} userIsLoading={userIsLoading} onPress={user && canOpen('Details') ? () => toProfileDetails(user) : undefined} />
        </ErrorBoundary>
        {rows.filter(({ leadsTo: [route] }) => isThere(route)).map((row) => (
          // The feed of a circle belongs to the news.
          <DrawerLabel key={row.label} row={row} isCurrent={focused.includes(row.leadsTo[0])} onPress={openRow} />
        ))}
        <SignOutButton title={drawer.logout} />
      </View>
      <DrawerFooter />
    </ScrollView>
  );
}
