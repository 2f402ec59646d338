import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { unlessGone } from '@/api/gone';
import * as api from '@/api/kreise';
import type { KreisRecord } from '@/api/kreise';
import type { MemberLine } from '@/api/PostRecord';
import type { UserProfile } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { removeKreis } from '@/state/kreise/kreisMembership';
import { getKreiseById, shownKreis } from '@/state/kreise/kreise';
import { usePagedList } from '@/state/lists/usePagedList';
import { isUploading } from '@/state/media/media';
import { hideAfter, showResponse } from '@/state/response';
import { isMe, ownId } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { PagedList } from '@/ui/lists/PagedList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { TryAgain } from '@/ui/lists/TryAgain';
import { MemberPicker } from '@/ui/people/MemberPicker';
import { Button } from '@/ui/press/Button';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { EditBtn } from '@/ui/press/EditBtn';
import { closeKreis } from './closeKreis';
import { KreisAbout } from './KreisAbout';
import { KreisMember } from './KreisMember';
import { useKreisForm } from './useKreisForm';

type Kind = 'admin' | 'member';
type Row = { key: string } & ({ title: string; kind: Kind } | { isEnd: true } | { person: MemberLine | UserProfile; kind: Kind });

export function KreiseInfoScreen() {
  const { kreiseId } = useRouteParams<'KreisePostsStack', 'KreiseInfoScreen'>();
  const dispatch = useAppDispatch();
  const { record: kreis, failed, reason } = shownKreis.read(useAppSelector((state) => state.kreise), kreiseId);
  useEffect(() => void dispatch(getKreiseById({ id: kreiseId })), [dispatch, kreiseId]);
  if (kreis) return <Info key={kreis.id} kreis={kreis} />;
  return (
    <Layout headerComponent={<BackButton />}>
      {failed ? <TryAgain alone reason={reason} onPress={() => dispatch(getKreiseById({ id: kreiseId }))} /> : <Loader isLoading />}
    </Layout>
  );
}

function Info({ kreis }: { kreis: KreisRecord }) {
  const { kreiseSettings: texts, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const { id, name = '', sm_num = 0, admins = [], creator } = kreis;
  const isAdmin = admins.some(isMe);
  const { isEditing, owner, form, pictures, begin, save, goBack } = useKreisForm(kreis, isAdmin);
  const [picking, setPicking] = useState<Kind>();
  const members = usePagedList<UserProfile>({
    question: ['circle members', name],
    idOf: ({ _id }) => _id,
    load: async (page) => {
      const { Data } = await api.getKreiseSubscribers(name, page, 10);
      return { items: (Data?.data ?? []).flatMap((entry) => entry.id ?? []), total: Data?.total };
    },
  });

  /** Reads the number of members again, since the change may have been made before. */
  const after = async (change: Promise<unknown>) => {
    await change;
    await dispatch(getKreiseById({ id }));
  };
  const add = ({ _id }: { _id: string }) =>
    after((picking === 'admin' ? api.addAdminToKreise(id, _id) : api.addUserToKreise(id, _id, ownId())).then(() => void members.renew()));
  const removeAdmin = (userId: string) => after(api.removeAdminFromKreise(id, userId));
  const removeMember = (userId: string) => after(api.removeUserFromKreise(id, userId).then(() => members.remove(userId)));

  const deleteKreis = async () => {
    await dispatch(hideAfter(() => dispatch(removeKreis(id))));
    closeKreis(id);
  };
  const askToDelete = async () => {
    // What is shown may be older than the last removal or a new name, and an earlier try may have deleted the circle.
    const newest = await api.getKreiseById(id).catch(unlessGone);
    if (!newest) return deleteKreis();
    const { Data } = await api.getKreiseSubscribers(newest.Data?.name ?? name, 1, 2);
    const isAlone = Data?.data?.every((member) => isMe(member.id));
    dispatch(
      showResponse(
        isAlone
          ? {
              title: `${texts.toDeleteKreiseBtn}?`,
              message: texts.deleteKreiseDescr,
              options: [<ButtonBackground key="delete" label={btn.clearBtn} onPress={deleteKreis} />],
              cancelBtnLabel: btn.declineReqBtn,
            }
          : { title: texts.kreiseDeleteMembersLeftTitle, message: texts.kreiseDeleteMembersLeft },
      ),
    );
  };

  const rows: Row[] = [
    { key: 'admins', title: `Admins: ${admins.length}`, kind: 'admin' },
    ...admins.map((person) => ({ key: `admin ${person._id}`, person, kind: 'admin' as const })),
    { key: 'members', title: `${texts.subscribers}: ${sm_num}`, kind: 'member' },
    ...members.items.map((person) => ({ key: person._id, person, kind: 'member' as const })),
    ...(isMe(creator) && !members.hasMore ? [{ key: 'end', isEnd: true } as const] : []),
  ];
  const renderRow = (row: Row) => {
    if ('person' in row) {
      const { kind, person } = row;
      return <KreisMember kind={kind} person={person} isEditing={isEditing} creatorId={creator} removeAdmin={removeAdmin} removeMember={removeMember} />;
    }
    if ('isEnd' in row) {
      return <View className="px-4 pt-6"><Button label={texts.toDeleteKreiseBtn} textStyle={{ color: theme.ERROR_PRIMARY }} onPress={askToDelete} /></View>;
    }
    return <SectionTitle title={row.title} onAdd={isEditing ? () => setPicking(row.kind) : undefined} />;
  };

  return (
    <Layout
      headerComponent={
        <BackButton
          title={name}
          callback={goBack}
          rightBlock={<EditBtn showButton={isAdmin} editMode={isEditing} size={30} disabled={isEditing && isUploading(pictures.media)} onPress={isEditing ? save : begin} />}
        />
      }
    >
      <PagedList
        list={{ ...members, items: rows }}
        keyOf={({ key }) => key}
        renderItem={renderRow}
        header={<KreisAbout kreis={kreis} owner={owner} form={isEditing ? form : undefined} />}
      />
      <MemberPicker
        open={picking !== undefined}
        onClose={() => setPicking(undefined)}
        values={picking === 'admin' ? admins : members.items}
        onSelect={add}
      />
    </Layout>
  );
}
