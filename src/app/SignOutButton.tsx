/*
 * Asks for confirmation and then requests the sign-out. The question also mentions messages that
 * have not been sent yet. The button only dispatches; its busy look follows from authIsLoading in
 * the store.
 */
import { Text } from 'react-native';
import { askToConfirm } from '@/platform/frame/askToConfirm';
import { signOutRequest } from '@/state/auth/authActions';
import { outlivesSignOut, ownUnsent } from '@/state/chat/unsent';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { unsentMessages } from '@/texts/sentences/unsentMessages';
import { DrawerIcon } from '@/ui/icons/DrawerIcon';
import { BusyContent } from '@/ui/press/BusyContent';
import { Touchable } from '@/ui/press/Touchable';

export function SignOutButton({ title }: { title: string }) {
  const { key, logoutAlert: texts } = useLanguage();
  const dispatch = useAppDispatch();
  // Takes a while, since the device is first taken off the back end's list.
  const isLeaving = useAppSelector(({ auth }) => auth.authIsLoading);

  // Gives false if nothing is unsent, which the filter in signOut drops, so no blank lines remain.
  // With two unsent messages the first line ends in ': 2', and the second says whether they are
  // kept or deleted.
  const unsentNotice = () => {
    const count = ownUnsent().length;
    const { label, kept, deleted } = unsentMessages[key];
    return count > 0 && `${label}: ${count}\n${outlivesSignOut ? kept : deleted}`;
  };

  // The notice is built at the press and not while rendering, so the count is that of the moment
  // the question is asked.
  const signOut = async () => {
    const isSure = await askToConfirm({
      title: texts.title,
      message: [unsentNotice(), texts.text].filter(Boolean).join('\n\n'),
      confirm: texts.confirm,
      dismiss: texts.dismiss,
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
