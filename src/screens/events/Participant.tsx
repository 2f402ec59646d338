import type { UserProfile } from '@/api/UserProfile';
import { useLanguage } from '@/texts/LanguageContext';
import { fullName } from '@/ui/people/fullName';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { UserListItem } from '@/ui/people/UserListItem';
import { RemoveButton } from '@/ui/press/RemoveButton';
import { configDate } from '@/ui/words/configDate';
import { setTime } from '@/ui/words/setTime';

/** A member, or a guest whom a member has entered. Of older guests only the address is known. */
export type ParticipantRecord = Partial<UserProfile> & { inviter?: string };

export const nameOf = (person: ParticipantRecord) => fullName(person) || person.email || '';

interface Props {
  person: ParticipantRecord;
  acceptedAt?: string;
  /** Only whoever created the event sees the addresses. */
  showsEmail: boolean;
  onRemove?: () => unknown;
}

export function Participant({ person, acceptedAt, showsEmail, onRemove }: Props) {
  const { membersComponent: texts, likeComponent } = useLanguage();
  const { _id, photo, wohnort, zorv, inviter } = person;
  const { status, zorvelname } = zorv?.[0] ?? {};
  const email = showsEmail ? person.email : undefined;
  const name = fullName(person) || email || likeComponent.externalGuest;
  const since = acceptedAt && `${texts.loggedIn}: ${configDate(acceptedAt)} ${texts.um.trim()} ${setTime(acceptedAt)}`;
  return (
    <UserListItem
      name={name}
      photo={photo}
      status={status}
      lines={[since, wohnort, zorvelname, email !== name && email, inviter && texts.invitedBy(inviter)]}
      onPress={useMemberPage(zorv ? _id : undefined)}
      rightBlock={onRemove && <RemoveButton of={name} onPress={onRemove} />}
    />
  );
}
