import type { UserProfile } from '@/api/UserProfile';
import { getConfig } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { fullName } from '@/ui/people/fullName';
import { MemberRow } from '@/ui/people/MemberRow';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { IconButton } from '@/ui/press/IconButton';

const { theme } = getConfig();

/** A member, or a guest whom a member has entered. Older guests are nothing but an address. */
export type ParticipantRecord = Partial<UserProfile> & { inviter?: string; guestName?: string };

export const nameOf = (person: ParticipantRecord) => fullName(person) || person.guestName || person.email || '';

interface Props {
  person: ParticipantRecord;
  /** Only whoever created the event sees the addresses. */
  showsEmail: boolean;
  onRemove?: () => unknown;
}

/** Somebody who takes part, or waits for a place. */
export function Participant({ person, showsEmail, onRemove }: Props) {
  const spoken = useSpokenNames();
  const { _id, photo, wohnort, zorv, email, inviter } = person;
  const { status, zorvelname } = zorv?.[0] ?? {};
  const name = nameOf(person);
  return (
    <MemberRow
      name={name}
      photo={photo}
      status={status}
      lines={[wohnort, zorvelname, showsEmail && email !== name && email]}
      onPress={useMemberPage(inviter ? undefined : _id)}
      rightBlock={onRemove && <IconButton icon="trash-can-outline" color={theme.ERROR_PRIMARY} label={`${spoken('remove')}: ${name}`} onPress={onRemove} />}
    />
  );
}
