import { Text } from 'react-native';
import { askToConfirm } from '@/platform/frame/askToConfirm';
import { signOutRequest } from '@/state/auth/authActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { DrawerIcon } from '@/ui/icons/DrawerIcon';
import { BusyContent } from '@/ui/press/BusyContent';
import { Touchable } from '@/ui/press/Touchable';

export function SignOutButton({ title }: { title: string }) {
  const { logoutAlert: texts } = useLanguage();
  const dispatch = useAppDispatch();
  // The device is taken off the back end's list first, which may take a while.
  const isLeaving = useAppSelector(({ auth }) => auth.authIsLoading);

  const signOut = async () => {
    const isSure = await askToConfirm({
      title: texts.title || 'Logout',
      message: texts.text || 'Do you want to logout?',
      confirm: texts.confirm || 'Yes',
      dismiss: texts.dismiss || 'No',
    });
    if (isSure) dispatch(signOutRequest());
  };

  return (
    <Touchable hasText className="flex-row items-center justify-start gap-3 px-5 py-2" onPress={signOut}>
      <BusyContent busy={isLeaving} color="#9C9C9C">
        <DrawerIcon name="signOutIcon" fill="#9C9C9C" />
      </BusyContent>
      <Text className="font-heading text-sm text-text">{title}</Text>
    </Touchable>
  );
}
