import { useState, type ReactElement } from 'react';
import { Text, View } from 'react-native';
import type { EventPartRecord } from '@/api/EventRecord';
import { addPartMember, removePartMember } from '@/api/events';
import type { UserProfile } from '@/api/UserProfile';
import { selectCurrentEvent } from '@/state/events/events';
import { changePart } from '@/state/events/changePart';
import { idOf, isMe } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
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
import { EditBtn } from '@/ui/press/EditBtn';
import { Participant } from './Participant';

interface Row {
  key: string;
  content: ReactElement;
}

/** Whoever has left the association has no record. */
const recordsOf = (people: (string | UserProfile | undefined)[]) => people.filter((who) => typeof who === 'object');
const membersOf = ({ members = [] }: EventPartRecord) => recordsOf(members.map(({ id }) => id));
const waitingOf = ({ waitList = [] }: EventPartRecord) => recordsOf(waitList.map(({ user }) => user));

export function PartParticipants() {
  const { event: told, preunfolded } = useRouteParams<'Calendar', 'PartParticipants'>();
  const { eventLabels: texts, partParticipantsScreen, btn, logoutAlert } = useLanguage();
  const dispatch = useAppDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const [unfolded, setUnfolded] = useState([preunfolded]);
  const [picking, setPicking] = useState<string>();
  const [isAsking, setIsAsking] = useState(false);
  const open = useAppSelector(selectCurrentEvent);
  const event = open?._id === told._id ? open : told;
  const { parts = [] } = event;
  const picked = parts.find(({ _id }) => _id === picking);

  /** The member picker is hidden during the question. */
  const remove = async (partId: string, { _id: userId, firstname, name = '', lastname = '' }: UserProfile & { firstname?: string }) => {
    const first = firstname || name;
    const question = {
      title: partParticipantsScreen.removeParticipantDesc(first, lastname),
      message: partParticipantsScreen.removeParticipantTitle(first, lastname),
      confirm: logoutAlert.confirm,
      dismiss: btn.cancelBtn,
    };
    const removeIfSure = async () => (await confirm(question)) && dispatch(changePart(event, () => removePartMember(partId, userId)));
    setIsAsking(true);
    await removeIfSure().finally(() => setIsAsking(false));
  };

  const rowsOf = (part: EventPartRecord): Row[] => {
    const { _id, title = '', members = [], waitList = [], maxMembers } = part;
    const isUnfolded = unfolded.includes(_id);
    const isLimited = Number(maxMembers) > 0;
    const fold = () => setUnfolded(isUnfolded ? unfolded.filter((each) => each !== _id) : [...unfolded, _id]);
    const startAdding = () => {
      setPicking(_id);
      setUnfolded([...unfolded, _id]);
    };
    const heading = (
      <View className="pt-3">
        <SectionTitle title={title} note={`Members: ${members.length} ${isLimited ? `/ ${maxMembers}` : ''}`} folded={!isUnfolded} onFold={fold} />
        {isEditing && (
          <View className="items-start">
            <ActionButton variant="text" text={texts.parts.addUsers} onPress={startAdding} />
          </View>
        )}
      </View>
    );
    const waiting = <Text className="px-4 py-2 font-medium text-sm text-text">{`${texts.waitlist} ${waitList.length}`}</Text>;
    const rowOf = (person: UserProfile) => ({
      key: `${_id} ${person._id}`,
      content: (
        <Participant
          person={person}
          acceptedAt={members.find(({ id }) => idOf(id) === person._id)?.acceptedAt}
          showsEmail={isMe(event.sender)}
          onRemove={isEditing && !isMe(person) ? () => remove(_id, person) : undefined}
        />
      ),
    });
    const people = (records: UserProfile[]) => (isUnfolded ? records.map(rowOf) : []);
    return [
      { key: _id, content: heading },
      ...people(membersOf(part)),
      ...(isLimited ? [{ key: `${_id} waitlist`, content: waiting }, ...people(waitingOf(part))] : []),
    ];
  };

  const edit = <EditBtn showButton editMode={isEditing} size={30} onPress={() => setIsEditing(!isEditing)} />;
  return (
    <Layout headerComponent={<BackButton title={isElsewhere(event) ? partParticipantsScreen.interestedParties : texts.participantLabel} rightBlock={edit} />}>
      <PagedList list={wholeList(parts.flatMap(rowsOf))} keyOf={({ key }) => key} renderItem={({ content }) => content} />
      {picked && (
        <MemberPicker
          open={!isAsking}
          onClose={() => setPicking(undefined)}
          title={picked.title}
          values={[...membersOf(picked), ...waitingOf(picked)]}
          onSelect={({ _id: userId }) => dispatch(changePart(event, () => addPartMember(picked._id, userId)))}
          onDelete={(member) => remove(picked._id, member)}
        />
      )}
    </Layout>
  );
}
