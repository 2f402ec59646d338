import { useEffect } from 'react';
import { Text } from 'react-native';
import { isLeftBehind } from '@/api/noAnswer';
import { updateProfileBasic } from '@/api/profile';
import { captureException } from '@/platform/device/crash';
import { storage } from '@/platform/storage/storage';
import { signOutRequest } from '@/state/auth/authActions';
import { selectCommonState, type ServerSettings } from '@/state/common';
import { reasonOf } from '@/state/reasonOf';
import { hideResponse, showResponse } from '@/state/response';
import { store, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserSuccess } from '@/state/users/usersActions';
import { currentDictionary } from '@/texts/textCatalogue';
import { showToast } from '@/ui/dialogs/showToast';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { TextLink } from '@/ui/press/TextLink';

/** Stores the answer in the own record at once, or the next save of the profile would undo it. */
async function accept() {
  try {
    const { acknowledgeAgb } = await updateProfileBasic({ acknowledgeAgb: new Date().toISOString() }, { quiet: true });
    const { user } = store.getState().users;
    if (!user || Number.isNaN(Date.parse(String(acknowledgeAgb)))) return;
    store.dispatch(updateUserSuccess({ ...user, acknowledgeAgb }));
    store.dispatch(hideResponse());
  } catch (error) {
    captureException(error);
    if (!isLeftBehind(error)) showToast({ type: 'error', text: reasonOf(error) ?? currentDictionary().responseHandler.messageLabel });
  }
}

/** The same in every language, since only the German text is binding. */
const question = ({ tou_link, dpd_link }: ServerSettings) =>
  showResponse({
    title: 'Nutzungsbedingungen',
    message: (
      <Text>
        Mit der Nutzung der App stimmen Sie den <TextLink address={tou_link}>Nutzungsbedingungen</TextLink> zu und nehme die{' '}
        <TextLink address={dpd_link}>Datenschutzerklärung</TextLink> zur Kenntnis.
      </Text>
    ),
    options: [<ButtonBackground key="accept" label="Zustimmen" onPress={accept} />],
    cancelBtnLabel: 'Ausloggen',
    onClick: () => store.dispatch(signOutRequest()),
  });

/** Asks a member who hasn't accepted the terms of use yet, if the association wants that. Whoever refuses is signed out. */
export function useTermsOfUse() {
  const isAsked = useAppSelector((state) => Boolean(selectCommonState(state).first_login_accept_agb));
  // Members without this field are never asked.
  const isUndecided = useAppSelector((state) => selectUser(state)?.acknowledgeAgb === null);
  const isLeaving = useAppSelector(({ auth }) => auth.authIsLoading || !storage.getString('token'));
  // Another message may have replaced the question.
  const isFree = useAppSelector(({ response }) => !response.showResponse);

  useEffect(() => {
    if (isAsked && isUndecided && !isLeaving && isFree) store.dispatch(question(selectCommonState(store.getState())));
  }, [isAsked, isUndecided, isLeaving, isFree]);
}
