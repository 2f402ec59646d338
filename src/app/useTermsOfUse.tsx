import { useEffect } from 'react';
import { Text } from 'react-native';
import { updateProfileBasic } from '@/api/profile';
import { captureException } from '@/platform/crash';
import { signOutRequest } from '@/state/authActions';
import { selectCommonState, type ServerSettings } from '@/state/common';
import { hideResponse, showResponse } from '@/state/response';
import { store, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users';
import { updateUserSuccess } from '@/state/usersActions';
import { ButtonBackground } from '@/ui/ButtonBackground';
import { openLink } from '@/ui/openLink';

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

const Link = ({ label, address }: { label: string; address: string }) => (
  <Text accessibilityRole="link" className="text-link underline" onPress={() => void openLink(address)}>
    {label}
  </Text>
);

/** Says the same in every language: only the German text is binding. */
const question = ({ tou_link, dpd_link }: ServerSettings) =>
  showResponse({
    title: 'Nutzungsbedingungen',
    message: (
      <Text>
        Mit der Nutzung der App stimmen Sie den <Link label="Nutzungsbedingungen" address={tou_link} /> zu und nehme die{' '}
        <Link label="Datenschutzerklärung" address={dpd_link} /> zur Kenntnis.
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
  // A record without the field belongs to somebody who is never asked.
  const undecided = isAsked && user?.acknowledgeAgb === null ? user._id : undefined;

  useEffect(() => {
    if (undecided) store.dispatch(question(selectCommonState(store.getState())));
  }, [undecided]);
}
