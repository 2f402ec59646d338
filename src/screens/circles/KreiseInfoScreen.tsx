import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import * as api from '@/api/kreise';
import type { KreisRecord } from '@/api/kreise';
import type { MemberLine } from '@/api/PostRecord';
import type { UserProfile } from '@/api/UserProfile';
import { getConfig } from '@/platform/config';
import { storage } from '@/platform/storage/storage';
import { editKreise, getKreiseById, removeKreis, shownKreis } from '@/state/kreise';
import { usePagedList } from '@/state/lists/usePagedList';
import { isUploading, mediaActions, selectMediaState, trimMedia } from '@/state/media/media';
import { useMedia } from '@/state/media/useMedia';
import { hideAfter, showResponse } from '@/state/response';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { showToast } from '@/ui/dialogs/showToast';
import { useDraft } from '@/ui/fields/useDraft';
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
import { RoundButton } from '@/ui/press/RoundButton';
import { closeKreis } from './closeKreis';
import { KreisAbout } from './KreisAbout';
import { kreisPictures } from './kreisPicture';
import { KreisMember } from './KreisMember';

const { theme } = getConfig();

type Kind = 'admin' | 'member';
type Row = { key: string } & ({ heading: Kind } | { isEnd: true } | { person: MemberLine | UserProfile; kind: Kind });

/** What a circle is about, how loudly it may call, and who belongs to it. */
export function KreiseInfoScreen() {
  const { kreiseId } = useRouteParams<'KreisePostsStack', 'KreiseInfoScreen'>();
  const dispatch = useAppDispatch();
  const { record: kreis, failed, reason } = shownKreis.read(useAppSelector((state) => state.kreise), kreiseId);
  useEffect(() => void dispatch(getKreiseById({ id: kreiseId })), [dispatch, kreiseId]);
  if (kreis) return <Info kreis={kreis} />;
  return (
    <Layout headerComponent={<BackButton />}>
      {failed ? <TryAgain alone reason={reason} onPress={() => dispatch(getKreiseById({ id: kreiseId }))} /> : <Loader isLoading />}
    </Layout>
  );
}

function Info({ kreis }: { kreis: KreisRecord }) {
  const { kreiseSettings: texts, messages, invalidInputs, btn } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const ownId = storage.getString('userID') ?? '';
  const { id, name = '', description = '', admins = [], creator } = kreis;
  const owner = `kreis/${id}`;
  const media = useMedia(owner);
  const [hasBegun, setHasBegun] = useState(false);
  const [picking, setPicking] = useState<Kind>();
  const members = usePagedList<UserProfile>({
    question: ['circle members', name],
    idOf: ({ _id }) => _id,
    load: async (page) => {
      const { Data } = await api.getKreiseSubscribers(name, page, 10);
      return { items: (Data?.data ?? []).flatMap((entry) => entry.id ?? []), total: Data?.total };
    },
  });
  const isAdmin = admins.some(({ _id }) => _id === ownId);

  const form = useDraft(owner, {
    initialValues: { name, description },
    enableReinitialize: true,
    validate: (typed) => (typed.name.trim() ? {} : { name: invalidInputs.fieldRequired }),
    onSubmit: async (typed) => {
      await dispatch(editKreise({ kreiseId: id, payload: { ...typed, photo: trimMedia(media).images } })).unwrap();
      showToast({ type: 'success', text: messages.changesSaved });
      // What was changed meanwhile is still to be saved.
      if (selectMediaState(store.getState(), owner) === media) setHasBegun(false);
    },
  });
  const isEditing = hasBegun || form.dirty;
  const loadPictures = () => dispatch(mediaActions.setEditingAttachments({ owner, images: kreisPictures(kreis) }));
  const edit = () => {
    loadPictures();
    setHasBegun(true);
  };
  /** An earlier visit has left something unsaved. */
  const goOn = useEffectEvent(() => {
    if (!store.getState().media[owner]) loadPictures();
  });
  useEffect(() => {
    if (isEditing) goOn();
  }, [isEditing]);

  /** Numbers and lists are told anew: who was there already doesn't count twice. */
  const after = async (change: Promise<unknown>) => {
    await change;
    await Promise.all([dispatch(getKreiseById({ id })), members.readAnew()]);
  };
  const add = ({ _id }: { _id: string }) => after(picking === 'admin' ? api.addAdminToKreise(id, _id) : api.addUserToKreise(id, _id, ownId));
  const removeAdmin = (userId: string) => after(api.removeAdminFromKreise(id, userId));
  const removeMember = (userId: string) => after(api.removeUserFromKreise(id, userId).then(() => members.remove(userId)));

  const deleteKreis = async () => {
    await dispatch(hideAfter(() => dispatch(removeKreis(id))));
    closeKreis(id);
  };
  const askToDelete = () => {
    const isAlone = (kreis.sm_num ?? 0) <= 1 && !members.hasMore && members.items.every(({ _id }) => _id === ownId);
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
    { key: 'admins', heading: 'admin' },
    ...admins.map((person) => ({ key: `admin ${person._id}`, person, kind: 'admin' as const })),
    { key: 'members', heading: 'member' },
    ...members.items.map((person) => ({ key: person._id, person, kind: 'member' as const })),
    ...(creator === ownId && !members.hasMore ? [{ key: 'end', isEnd: true } as const] : []),
  ];
  const renderRow = (row: Row) => {
    if ('person' in row) {
      const { kind, person } = row;
      return <KreisMember kind={kind} person={person} isEditing={isEditing} creatorId={creator} removeAdmin={removeAdmin} removeMember={removeMember} />;
    }
    if ('isEnd' in row) {
      return <View className="px-4 pt-6"><Button label={texts.toDeleteKreiseBtn} textStyle={{ color: theme.ERROR_PRIMARY }} onPress={askToDelete} /></View>;
    }
    const title = row.heading === 'admin' ? `Admins: ${admins.length}` : `${texts.subscribers}: ${kreis.sm_num ?? 0}`;
    return <SectionTitle title={title} onAdd={isEditing ? () => setPicking(row.heading) : undefined} />;
  };

  return (
    <Layout
      headerComponent={
        <BackButton
          title={name}
          giveUp={form.dirty ? form.resetForm : undefined}
          rightBlock={
            isAdmin ? (
              <RoundButton
                icon={isEditing ? 'check' : 'pencil-outline'}
                size={30}
                background={theme.ACTIVE_INPUT}
                label={isEditing ? btn.saveBtn : spoken('edit')}
                disabled={isEditing && isUploading(media)}
                onPress={isEditing ? form.submitForm : edit}
              />
            ) : undefined
          }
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
