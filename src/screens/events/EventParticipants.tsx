import dayjs from 'dayjs';
import { useState } from 'react';
import type { EventParticipant, EventRecord } from '@/api/EventRecord';
import { exportParticipants, getEventMembers, getEventWaitList, removeEventParticipant } from '@/api/events';
import { deviceHeaders, sessionHeaders } from '@/api/requestHeaders';
import { config, theme } from '@/platform/config';
import { sendOnce } from '@/state/drafts/sending';
import { dateOf, eventKey, isSameTime, isSeries, memberLeft } from '@/state/events/eventCopies';
import { reloadPlaces } from '@/state/events/places';
import { usePagedList } from '@/state/lists/usePagedList';
import { isMe } from '@/state/session/me';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { Checkbox } from '@/ui/fields/Checkbox';
import { DownloadButton } from '@/ui/files/DownloadButton';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { PagedList } from '@/ui/lists/PagedList';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useToday } from '@/ui/words/useToday';
import { Choice } from './Choice';
import { nameOf, Participant, type ParticipantRecord } from './Participant';

interface Entry extends EventParticipant<ParticipantRecord> {
  /** The entry's place in the answer. */
  row: string;
  /** False for whoever may come on another date of the series. */
  isOfDate: boolean;
}

const calls = { members: getEventMembers, waitlist: getEventWaitList };
type Tab = keyof typeof calls;

/** A guest may have neither an id nor an address, or the address of whoever has entered him. */
const entryId = ({ id = {}, acceptedAt, row }: Entry) => id._id ?? ([nameOf(id), id.email, acceptedAt].filter(Boolean).join(' ') || row);

const useParticipants = (event: EventRecord, tab: Tab, isKept = true) =>
  usePagedList<Entry>({
    question: ['participants', event._id, dateOf(event), tab],
    idOf: entryId,
    load: async (page) => {
      if (!isKept) return {};
      const { data = [], total, startDate } = await calls[tab](event._id, page, 10, dateOf(event));
      const isOfDate = !isSeries(event) || isSameTime(startDate, event.startDate);
      return { items: data.map((entry, place) => ({ ...entry, row: `${page}/${place}`, isOfDate })), total };
    },
  });

/** The name of the list as a file. */
const exportName = (title = '', today: Date) =>
  `${config.APP_FULL_NAME}_${title}_TN-Export_${dayjs(today).format('YYYY_MM_DD')}.xlsx`.replace(/[/\\]/g, '_');

/** The creator of the event can also remove participants and download the list. */
export function EventParticipants() {
  const { event } = useRouteParams<'Calendar', 'EventParticipants'>();
  const { screenTitles, eventLabels } = useLanguage();
  const [tab, setTab] = useState<Tab>('members');
  const [leaving, setLeaving] = useState<ParticipantRecord>();
  const [informs, setInforms] = useState(false);
  const dispatch = useAppDispatch();
  const today = useToday();
  const isLimited = Number(event.participantsLimit) > 0;
  const lists = { members: useParticipants(event, 'members'), waitlist: useParticipants(event, 'waitlist', isLimited) };
  const isCreator = isMe(event.sender);
  const labels = { members: eventLabels.participantLabel, waitlist: eventLabels.waitlist };

  const remove = async ({ _id: guestId = '' }: ParticipantRecord) => {
    const removal = { guestId, informUser: informs };
    const find = async () => {
      const { data } = await calls[tab](event._id, 1, lists[tab].items.length + 10, dateOf(event)); // others may have come since
      return data?.every(({ id }) => id?._id !== guestId) || undefined;
    };
    await dispatch(sendOnce<unknown>(`removal/${eventKey(event)}`, removal, () => removeEventParticipant(event._id, removal, dateOf(event)), find));
    dispatch(memberLeft({ eventId: event._id, startDate: event.startDate, userId: guestId, changes: {} }));
    setLeaving(undefined);
    lists[tab].remove(guestId);
    // The first one on the wait list may have got the place.
    await Promise.all([lists[tab === 'members' ? 'waitlist' : 'members'].renew(), dispatch(reloadPlaces(event))]);
  };

  const download = (
    <DownloadButton
      alwaysDownload
      url={exportParticipants(event._id, dateOf(event))}
      fileName={exportName(event.title, today)}
      mimetype="application/vnd.openxmlformats-officedocument.spreadsheetml.sheet"
      headers={{ ...deviceHeaders(), ...sessionHeaders() }}
      iconSize={22}
      btnStyle={{ position: 'relative', top: 0, right: 4 }}
    />
  );
  return (
    <Layout headerComponent={<BackButton title={screenTitles.eventParticipants} rightBlock={isCreator ? download : undefined} />}>
      {isLimited && (
        <Choice
          values={['members', 'waitlist']}
          chosen={tab}
          onChoose={setTab}
          nameOf={(each) => `${labels[each]} (${lists[each].total ?? lists[each].items.length})`}
          className="mx-3"
        />
      )}
      <PagedList
        key={tab}
        list={lists[tab]}
        keyOf={entryId}
        renderItem={({ id: person, acceptedAt, isOfDate }) =>
          person ? (
            <Participant person={person} acceptedAt={acceptedAt} showsEmail={isCreator} onRemove={isCreator && isOfDate && person._id ? () => setLeaving(person) : undefined} />
          ) : null
        }
      />
      {leaving && <Removal name={nameOf(leaving)} informs={informs} setInforms={setInforms} onRemove={() => remove(leaving)} onClose={() => setLeaving(undefined)} />}
    </Layout>
  );
}

interface RemovalProps {
  name: string;
  informs: boolean;
  setInforms: (informs: boolean) => void;
  onRemove: () => Promise<unknown>;
  onClose: () => void;
}

function Removal({ name, informs, setInforms, onRemove, onClose }: RemovalProps) {
  const { participantsScreen: texts, btn, kreiseSettings } = useLanguage();
  return (
    <AlertModal showModal showCloseBtn modalHandler={onClose} modalTitle={texts.removeGuestTitle(name)} message={texts.removeGuestDesc(name)}>
      <Checkbox label={texts.informUser(name)} isChecked={informs} setIsChecked={() => setInforms(!informs)} />
      <ButtonBackground label={btn.declineReqBtn} background={theme.BUTTON_SECONDARY} onPress={onClose} />
      <ButtonBackground label={kreiseSettings.deleteMemberBtn} onPress={onRemove} />
    </AlertModal>
  );
}
