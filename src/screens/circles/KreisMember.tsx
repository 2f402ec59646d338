import type { MemberLine } from '@/api/PostRecord';
import type { UserProfile } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { hideAfter, showResponse } from '@/state/response';
import { isMe } from '@/state/session/me';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { ContactRequestButton } from '@/ui/people/ContactRequestButton';
import { fullName } from '@/ui/people/fullName';
import { KreiseSubscriber } from '@/ui/people/KreiseSubscriber';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { IconButton } from '@/ui/press/IconButton';

interface Props {
  kind: 'admin' | 'member';
  person: MemberLine | UserProfile;
  isEditing: boolean;
  creatorId?: string;
  removeAdmin: (id: string) => Promise<unknown>;
  removeMember: (id: string) => Promise<unknown>;
}

/** A member or administrator of a circle, whom an administrator may remove. */
export function KreisMember({ kind, person, isEditing, creatorId, removeAdmin, removeMember }: Props) {
  const { kreiseSettings: texts, kreiseInfoScreen, btn } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const name = fullName(person);
  const canRemove = isEditing && !isMe(person) && person._id !== creatorId;

  const option = (label: string, remove: Props['removeMember']) => (
    <ButtonBackground key={label} label={label} onPress={() => dispatch(hideAfter(() => remove(person._id)))} />
  );
  const ask = () =>
    dispatch(
      showResponse({
        title: texts.deleteKreiseModalTitle,
        message: kind === 'admin' ? kreiseInfoScreen.revokeAdmin(name) : `"${name}" ${texts.deleteMemberDescr}`,
        options:
          kind === 'admin'
            ? [option(texts.retractAdminRights, removeAdmin), option(texts.deleteAdminAndUser, removeMember)]
            : [option(texts.deleteMemberBtn, removeMember)],
        cancelBtnLabel: btn.declineReqBtn,
      }),
    );

  return (
    <KreiseSubscriber
      subscriber={person}
      rightBlock={
        <>
          {kind === 'member' && <ContactRequestButton member={person} />}
          {canRemove && <IconButton icon="trash-can-outline" size={32} color={theme.ERROR_PRIMARY} label={`${spoken('remove')}: ${name}`} onPress={ask} />}
        </>
      }
    />
  );
}
