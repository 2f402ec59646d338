import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { queryClient } from '@/api/queryClient';
import type { ZorvMembership } from '@/api/UserProfile';
import { getZorvelToEnter } from '@/api/zorvel';
import { answered } from '@/state/actions/watch';
import { selectCommonState } from '@/state/common';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { confirm } from '@/ui/dialogs/confirm';
import { changedEntry } from '@/ui/lists/changedEntry';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AddButton } from '../AddButton';
import { TabPage } from '../TabPage';
import { useProfileForm } from '../useProfileForm';
import { membershipsToSend, newMembership, readMemberships, repeatedNames, withRefused, type EditedMembership } from './memberships';
import { ZorvelMembershipItem } from './ZorvelMembershipItem';

const storedMemberships = () => selectUser(store.getState())?.zorv ?? [];

/** The units that the member belongs to or asks to join. */
export function ProfileZorvel() {
  const { profileClubs: texts, profileZorvelScreen: messages, profileKorp, btn } = useLanguage();
  const { users_can_create_new_zorvel: canCreate, users_can_request_new_zorvel: canRequest } = useAppSelector(selectCommonState);
  const dispatch = useAppDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  const { data: units = [], refetch } = useQuery({ queryKey: ['units to enter'], queryFn: getZorvelToEnter }, queryClient);

  const { values: { zorv }, setValues, submitForm } = useProfileForm('memberships', {
    read: (user) => ({ zorv: readMemberships(user) }),
    write: (values) => ({ zorv: membershipsToSend(values.zorv) }),
    refusal: (values) => {
      const repeated = repeatedNames(values.zorv);
      if (repeated.length > 0) return `${texts.matchClubLabel} ${repeated.join(',')} ${texts.matchClubContinueLabel}`;
      return values.zorv.some(({ zorvelname }) => !zorvelname) ? texts.setClubLabel : undefined;
    },
    notices: (values) =>
      values.zorv.flatMap(({ type, zorvelname = '' }) => {
        if (storedMemberships().some((entry) => entry.zorvelname === zorvelname.trim())) return []; // stored ones may keep their type
        if (type === 'requestNew') return messages.requestNewMessage(zorvelname);
        return type === 'create' ? messages.createMessage(zorvelname) : [];
      }),
    leftOver: (sent, stored) => ({ zorv: withRefused(sent.zorv, stored.zorv) }),
  });

  const change = (id: string, news: Partial<EditedMembership>) => void setValues((all) => ({ zorv: changedEntry(all.zorv, id, news) }));
  const add = (type: ZorvMembership['type']) => {
    setIsChoosing(false);
    void setValues({ zorv: [...zorv, newMembership(zorv, type)] });
  };
  /** Saves the removal alone, without what else was typed. */
  const remove = async ({ _id, zorvelname = '' }: EditedMembership) => {
    if (storedMemberships().some((entry) => entry._id === _id)) {
      if (!(await confirm({ title: messages.deleteConfirm(zorvelname), confirm: btn.ok, dismiss: btn.cancelBtn }))) return;
      await dispatch(answered(updateUserRequest((own) => ({ zorv: own.zorv?.filter((entry) => entry._id !== _id) }))));
    }
    await setValues((all) => ({ zorv: all.zorv.filter((entry) => entry._id !== _id) }));
  };

  return (
    <TabPage>
      {zorv.map((entry, place) => (
        <ZorvelMembershipItem
          key={entry._id}
          zorvel={entry}
          isFirst={place === 0}
          units={units}
          loadUnits={() => units.length === 0 && void refetch()}
          onChange={change}
          onRemove={remove}
        />
      ))}
      <AddButton to={profileKorp.verband} onPress={() => (canCreate || canRequest ? setIsChoosing(true) : add('requestExisting'))} />
      <ButtonBackground label={btn.saveBtn} onPress={submitForm} />
      <AlertModal showModal={isChoosing} modalHandler={() => setIsChoosing(false)} message={texts.selectVariant}>
        <ButtonBackground label={texts.requestExistingZorv} onPress={() => add('requestExisting')} />
        {canRequest && <ButtonBackground label={texts.requestNewZorvel} onPress={() => add('requestNew')} />}
        {canCreate && <ButtonBackground label={texts.createZorv} onPress={() => add('create')} />}
      </AlertModal>
    </TabPage>
  );
}
