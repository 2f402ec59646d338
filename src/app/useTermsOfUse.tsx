import { useEffect } from 'react';
import { Text } from 'react-native';
import { updateProfileBasic } from '@/api/profile';
import { captureException } from '@/platform/crash';
import { signOutRequest } from '@/state/auth/authActions';
import { selectCommonState, type ServerSettings } from '@/state/common';
import { hideResponse, showResponse } from '@/state/response';
import { store, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserSuccess } from '@/state/users/usersActions';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { TextLink } from '@/ui/press/TextLink';

const isValidDateString = (text?: string | null) => !Number.isNaN(Date.parse(text ?? ''));

/** The answer goes into the own record at once: else the next save of the profile would take it back. */
async function accept() {
  try {
    const { acknowledgeAgb } = await updateProfileBasic({ acknowledgeAgb: new Date().toISOString() });
    const { user } = store.getState().users;
    if (!user || !isValidDateString(acknowledgeAgb)) return;
    store.dispatch(updateUserSuccess({ ...user, acknowledgeAgb }));
    store.dispatch(hideResponse());
  } catch (error) {
    captureException(error);
  }
}

/** Says the same in every language: only the German text is binding. */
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

/** Where the association asks for it, a member who has not accepted the terms of use accepts them or leaves. */
export function useTermsOfUse() {
  const user = useAppSelector(selectUser);
  const isAsked = useAppSelector((state) => Boolean(selectCommonState(state).first_login_accept_agb));
  // A record without the field belongs to somebody who is never asked. Each new record of the others asks again: another
  // message may have taken the question's place, or the member has left and come back.
  const undecided = isAsked && user?.acknowledgeAgb === null ? user : undefined;

  useEffect(() => {
    if (undecided) store.dispatch(question(selectCommonState(store.getState())));
  }, [undecided]);
}
