import * as api from '@/api/kreise';
import type { MemberLine } from '@/api/PostRecord';
import type { UserProfile } from '@/api/UserProfile';
import { getConfig } from '@/platform/config';
import { storage } from '@/platform/storage';
import { hideResponse, showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { ContactRequestButton } from '@/ui/people/ContactRequestButton';
import { fullName } from '@/ui/people/fullName';
import { KreiseSubscriber } from '@/ui/people/KreiseSubscriber';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { IconButton } from '@/ui/press/IconButton';

const { theme } = getConfig();

interface Props {
  kreiseId: string;
  kind: 'admin' | 'member';
  person: MemberLine | UserProfile;
  isEditing: boolean;
  creatorId?: string;
  /** Brings the screen up to date once the change is made. */
  after: (change: Promise<unknown>) => Promise<unknown>;
}

/** A member or administrator, whom another administrator may remove. */
export function KreisMember({ kreiseId, kind, person, isEditing, creatorId, after }: Props) {
  const { kreiseSettings: texts, kreiseInfoScreen, btn } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const ownId = storage.getString('userID');
  const name = fullName(person);
  const canRemove = isEditing && person._id !== ownId && person._id !== creatorId;

  const option = (label: string, remove: (kreiseId: string, userId: string) => Promise<unknown>) => {
    const press = async () => {
      await after(remove(kreiseId, person._id));
      dispatch(hideResponse());
    };
    return <ButtonBackground key={label} label={label} onPress={press} />;
  };
  const ask = () =>
    dispatch(
      showResponse({
        title: texts.deleteKreiseModalTitle,
        message: kind === 'admin' ? kreiseInfoScreen.revokeAdmin(name) : `"${name}" ${texts.deleteMemberDescr}`,
        options:
          kind === 'admin'
            ? [option(texts.retractAdminRights, api.removeAdminFromKreise), option(texts.deleteAdminAndUser, api.removeUserFromKreise)]
            : [option(texts.deleteMemberBtn, api.removeUserFromKreise)],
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
