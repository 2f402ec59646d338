import type { UserProfile } from '@/api/UserProfile';
import { config } from '@/platform/config';
import { answered } from '@/state/actions/watch';
import { sendOnce } from '@/state/drafts/sending';
import { sendRequestRequest } from '@/state/requests/requestsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { fullName } from './fullName';

const { WITHOUT_CONTACTS } = config;

/** The same in every language. */
const requestMessage = ({ sender, receiver }: { sender: string; receiver: string }) =>
  `Hallo ${receiver}, \n\n du hast eine neue Kontaktanfrage von ${sender} erhalten. Du kannst sie in der App annehmen oder ablehnen.`;

const mayAsk = ({ _id, contact_list = [], sent_contact_request = [] }: UserProfile, memberId: string) =>
  memberId !== _id && !contact_list.includes(memberId) && !sent_contact_request.some(({ id }) => id === memberId);

/** The `onPress` of a button that sends a contact request. Undefined where none is possible. */
export function useContactRequest(member: Pick<UserProfile, '_id' | 'name'> & { firstname?: string }) {
  const { profileDetails } = useLanguage();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  if (WITHOUT_CONTACTS || !user || !mayAsk(user, member._id)) return undefined;

  const message = requestMessage({ sender: fullName(user), receiver: member.firstname || member.name || '' });
  const request = sendRequestRequest(member._id, message, profileDetails.sendRequestSuccessLabel);
  return () => dispatch(sendOnce<unknown>(`contact/${member._id}`, message, () => dispatch(answered(request)))); // another button may have sent it already
}
