import { useState } from 'react';
import { Text, View } from 'react-native';
import type { EventPartRecord } from '@/api/EventRecord';
import { addPartMember, removePartMember } from '@/api/events';
import { getConfig } from '@/platform/config';
import { idOf, isMe } from '@/state/events/eventCopies';
import { selectCurrentEvent } from '@/state/events/events';
import { changePart } from '@/state/events/changePart';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { confirm } from '@/ui/dialogs/confirm';
import { isElsewhere } from '@/ui/events/attendance';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { PagedList } from '@/ui/lists/PagedList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { wholeList } from '@/ui/lists/wholeList';
import { MemberPicker } from '@/ui/people/MemberPicker';
import { ActionButton } from '@/ui/press/ActionButton';
import { RoundButton } from '@/ui/press/RoundButton';
import { Participant, type ParticipantRecord } from './Participant';

const { theme } = getConfig();

type Row = { key: string; part: EventPartRecord } & ({ kind: 'title' | 'waitlist' } | { kind: 'person'; person: ParticipantRecord });

const recordOf = (who: string | ParticipantRecord | undefined) => (typeof who === 'object' ? who : undefined);
const membersOf = ({ members }: EventPartRecord) => (members ?? []).flatMap(({ id }) => recordOf(id) ?? []);
const waitingOf = ({ waitList }: EventPartRecord) => (waitList ?? []).flatMap(({ user }) => recordOf(user) ?? []);

function rowsOf(part: EventPartRecord, isUnfolded: boolean): Row[] {
  const people = (list: ParticipantRecord[], name: string): Row[] =>
    isUnfolded ? list.map((person) => ({ key: `${part._id} ${name} ${person._id}`, kind: 'person', part, person })) : [];
  return [
    { key: `${part._id}`, kind: 'title', part },
    ...people(membersOf(part), 'member'),
    ...(Number(part.maxMembers) ? [{ key: `${part._id} waitlist`, kind: 'waitlist', part } as const, ...people(waitingOf(part), 'waiting')] : []),
  ];
}

export function PartParticipants() {
  const { event: told, preunfolded } = useRouteParams<'Calendar', 'PartParticipants'>();
  const { eventLabels: texts, partParticipantsScreen, btn, logoutAlert } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const [unfolded, setUnfolded] = useState(preunfolded ? [preunfolded] : []);
  const [picking, setPicking] = useState<string>();
  const [isAsking, setIsAsking] = useState(false);
  const open = useAppSelector(selectCurrentEvent);
  const event = open?._id === told._id ? open : told;
  const { parts = [] } = event;
  const picked = parts.find(({ _id }) => _id === picking);

  const fold = (id = '') => setUnfolded(unfolded.includes(id) ? unfolded.filter((each) => each !== id) : [...unfolded, id]);
  const startAdding = ({ _id = '' }: EventPartRecord) => {
    setPicking(_id);
    if (!unfolded.includes(_id)) fold(_id);
  };
  const add = (partId: string, userId: string) => dispatch(changePart(event, () => addPartMember(partId, userId)));
  /** The member picker is hidden during the question. */
  const remove = async ({ _id: partId = '' }: EventPartRecord, { _id: userId = '', firstname, name = '', lastname = '' }: ParticipantRecord & { firstname?: string }) => {
    const first = firstname || name;
    setIsAsking(true);
    try {
      const isSure = await confirm({
        title: partParticipantsScreen.removeParticipantDesc(first, lastname),
        message: partParticipantsScreen.removeParticipantTitle(first, lastname),
        confirm: logoutAlert.confirm,
        dismiss: btn.cancelBtn,
      });
      if (isSure) await dispatch(changePart(event, () => removePartMember(partId, userId)));
    } finally {
      setIsAsking(false);
    }
  };

  const renderRow = (row: Row) => {
    const { part } = row;
    if (row.kind === 'person') {
      const { person } = row;
      const acceptedAt = part.members?.find(({ id }) => idOf(id) === person._id)?.acceptedAt;
      const canRemove = isEditing && !isMe(person);
      return <Participant person={person} acceptedAt={acceptedAt} showsEmail={isMe(event.sender)} onRemove={canRemove ? () => remove(part, person) : undefined} />;
    }
    if (row.kind === 'waitlist') return <Text className="px-4 py-2 font-medium text-sm text-text">{`${texts.waitlist} ${part.waitList?.length ?? 0}`}</Text>;
    const places = Number(part.maxMembers) ? `/ ${part.maxMembers}` : '';
    return (
      <View className="pt-3">
        <SectionTitle
          title={part.title ?? ''}
          note={`Members: ${part.members?.length ?? 0} ${places}`}
          folded={!unfolded.includes(part._id ?? '')}
          onFold={() => fold(part._id)}
        />
        {isEditing && (
          <View className="items-start">
            <ActionButton variant="text" text={texts.parts.addUsers} onPress={() => startAdding(part)} />
          </View>
        )}
      </View>
    );
  };

  const edit = (
    <RoundButton
      icon={isEditing ? 'check' : 'pencil-outline'}
      size={30}
      background={theme.ACTIVE_INPUT}
      label={isEditing ? btn.saveBtn : spoken('edit')}
      onPress={() => setIsEditing(!isEditing)}
    />
  );
  return (
    <Layout headerComponent={<BackButton title={isElsewhere(event) ? partParticipantsScreen.interestedParties : texts.participantLabel} rightBlock={edit} />}>
      <PagedList list={wholeList(parts.flatMap((part) => rowsOf(part, unfolded.includes(part._id ?? ''))))} keyOf={({ key }) => key} renderItem={renderRow} />
      <MemberPicker
        open={picked !== undefined && !isAsking}
        onClose={() => setPicking(undefined)}
        title={picked?.title}
        values={picked ? [...membersOf(picked), ...waitingOf(picked)].flatMap(({ _id }) => _id ?? []) : []}
        onSelect={({ _id }) => add(picking ?? '', _id)}
        onDelete={(member) => picked && remove(picked, member)}
      />
    </Layout>
  );
}
