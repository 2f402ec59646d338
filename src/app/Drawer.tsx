import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { Image, Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showResponse } from '@/state/response';
import { seenNotificationsRequests } from '@/state/notifications';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser, selectUserIsLoading } from '@/state/users';
import { getUserProfileRequest } from '@/state/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { DrawerIcon } from '@/ui/DrawerIcon';
import { logo } from '@/ui/Logo';
import { DrawerLabel } from './DrawerLabel';
import { DrawerProfile } from './DrawerProfile';
import { drawerRows, type DrawerRow } from './drawerRows';
import { navigationService } from './navigationService';
import { SignOutButton } from './SignOutButton';

function DrawerFooter() {
  const { screenTitles } = useLanguage();
  return (
    <View className="flex-row items-center justify-between px-5 py-4">
      <Image source={logo} accessibilityIgnoresInvertColors resizeMode="contain" className="h-[50px] w-[30%]" />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={screenTitles.appInfoTitle}
        className="h-11 w-11 items-center justify-center active:opacity-60"
        onPress={() => navigationService.navigate('AppInfoScreen')}
      >
        <DrawerIcon name="infoIcon" width={20} height={21} fill="#2B8FBB" />
      </Pressable>
    </View>
  );
}

/** The panel with the member's own header, the menu and the way out. */
export function Drawer({ navigation, state }: DrawerContentComponentProps) {
  const { btn, drawer } = useLanguage();
  const user = useAppSelector(selectUser);
  const userIsLoading = useAppSelector(selectUserIsLoading);
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const focused = state.routeNames[state.index] ?? '';

  const openRow = ({ leadsTo, marksSeen = [] }: DrawerRow) => {
    if (!user) {
      dispatch(showResponse({ message: 'Es müssen erst alle Basis-Informationen ausgefüllt sein, bevor die App genutzt werden kann.' }));
    }
    for (const type of marksSeen) void dispatch(seenNotificationsRequests({ type }));
    navigationService.navigate(...leadsTo);
    navigation.closeDrawer();
  };

  const toProfileDetails = (userId: string) => {
    navigationService.navigate('Details', { screen: 'Details', params: { userId, route: 'Posts' } });
    navigation.closeDrawer();
    dispatch(getUserProfileRequest(userId));
  };

  return (
    <ScrollView
      className="bg-background"
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', paddingTop: insets.top, paddingBottom: insets.bottom }}
    >
      <View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={btn.cancelBtn}
          className="h-[50px] w-[50px] items-center justify-center active:opacity-60"
          onPress={navigation.closeDrawer}
        >
          <DrawerIcon name="closeIcon" width={20} height={21} fill="#469DC4" />
        </Pressable>
        <DrawerProfile user={user} userIsLoading={userIsLoading} toProfileDetails={toProfileDetails} />
        {drawerRows.map((row) => (
          // A circle's feed belongs to the news.
          <DrawerLabel key={row.label} row={row} isCurrent={focused.includes(row.leadsTo[0])} onPress={() => openRow(row)} />
        ))}
        <SignOutButton title={drawer.logout} />
      </View>
      <DrawerFooter />
    </ScrollView>
  );
}
