import { useState } from 'react';
import { selectCommonState } from '@/state/common';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { Checkbox } from '@/ui/fields/Checkbox';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

interface Props {
  onAnswer: (answer: 'yes' | 'no') => unknown;
  onClose: () => void;
}

/** Asks whether guests may see a post. The member can have it never asked again. */
export function GuestQuestion({ onAnswer, onClose }: Props) {
  const { privacy, global } = useLanguage();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const { guest_naming_plural } = useAppSelector(selectCommonState);
  const [remember, setRemember] = useState(false);
  const answer = (showPostsToGuests: 'yes' | 'no') => {
    if (remember && user) dispatch(updateUserRequest({ privacy: { showPostsToGuests } }, true));
    return onAnswer(showPostsToGuests);
  };

  return (
    <AlertModal showModal showCloseBtn modalTitle={guest_naming_plural} message={privacy.guestModal.title} modalHandler={onClose}>
      <Checkbox label={privacy.guestModal.dontAskAgain} isChecked={remember} setIsChecked={() => setRemember(!remember)} wrapperStyle={{ marginBottom: 12 }} />
      <ButtonBackground label={global.yes} onPress={() => answer('yes')} />
      <ButtonBackground label={global.no} onPress={() => answer('no')} />
    </AlertModal>
  );
}
