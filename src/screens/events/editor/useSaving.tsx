import { useEffect, useEffectEvent, useState } from 'react';
import { Text } from 'react-native';
import { getEventById, sendEventReminder, updateEventWithNotify, type NotifyAudience } from '@/api/events';
import type { EventRecord, RecurringModifyType } from '@/api/EventRecord';
import { isUnanswered, leftBehind } from '@/api/noAnswer';
import { eventKey, isSeries } from '@/state/events/eventCopies';
import { removeEventRequest, updateEventRequest } from '@/state/events/eventsActions';
import { noteGone } from '@/state/events/places';
import { reloadCalendar, reloadPosts, showSaved } from '@/state/events/showSaved';
import { trimMedia, type Media } from '@/state/media/media';
import { showResponse } from '@/state/response';
import { sendOnce } from '@/state/drafts/sending';
import { selectDraft, type Draft } from '@/state/drafts/writing';
import { store, useAppDispatch } from '@/state/store';
import { answered } from '@/state/actions/watch';
import { useLanguage } from '@/texts/LanguageContext';
import { ruleOf } from '@/ui/events/recurrence/configRRules';
import { recurringText } from '@/ui/events/recurrence/recurringText';
import { confirm } from '@/ui/dialogs/confirm';
import { leaveAsSent } from '@/ui/dialogs/leaveAsSent';
import { changedOver, isStored } from './changedOver';
import type { EventFormValues } from './eventForm';
import { eventPayload, getEventUpdatePayload, isNewRhythm } from './eventPayload';
import { addEventOnce } from './newEvents';
import { NotifyModal } from './NotifyModal';
import { RemoveEventModal, UpdateRRModal, type Removal } from './seriesModals';
import { useLeaving } from './useLeaving';
import { useQuestion } from './useQuestion';

/** Whoever has registered for the event, for one of its parts or as a guest. */
const registrationsOf = ({ members = [], acceptedGuests = [], parts = [] }: EventRecord) =>
  [members, acceptedGuests, ...parts.map((part) => part.members ?? [])].reduce((sum, { length }) => sum + length, 0);

/** The owner of its save in `state/drafts/sending`. Whoever opens the event again meanwhile waits for the answer. */
export const changedEvent = (event: EventRecord) => `save/${eventKey(event)}`;

interface Given {
  about: string;
  edited?: EventRecord;
  /** The values that the form has begun with. */
  opened: EventFormValues;
  hasChanged: boolean;
  /** An event as the form holds it. */
  valuesOf: (event: EventRecord) => EventFormValues;
  /** Those of the event as they stand in the editor. */
  readFiles: (event?: EventRecord) => Media;
}

/** Saves, reminds and removes, with the questions that belong to it. */
export function useSaving({ about, edited, opened, hasChanged, valuesOf, readFiles }: Given) {
  const { eventLabels: texts, rrEventLabels, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const { ask, dialog } = useQuestion();
  const { leave, leaveRemoved } = useLeaving();
  const [isBusy, setIsBusy] = useState(false);
  const [reminders, setReminders] = useState(0);
  /**
   * What went out without an answer: each of these tries may be stored, also when it has been taken back in the form. What the form itself
   * knows of them ends with it; here, those of an editor that was left count, too.
   */
  const [unanswered, setUnanswered] = useState(() => {
    const { sentAt, along } = (edited ? selectDraft(store.getState(), changedEvent(edited)) : {}) as Partial<Draft<EventFormValues>>;
    return sentAt && along ? [along] : [];
  });

  function send<Answer>(request: () => Promise<Answer>) {
    setIsBusy(true);
    return request().finally(() => setIsBusy(false));
  }

  const hasNewRhythm = ({ recurringRules }: EventFormValues) => isNewRhythm(ruleOf(recurringRules), edited?.recurringConfig);

  const given = async ({ startDate, recurringRules, ...files }: EventFormValues) => {
    const rules = ruleOf(recurringRules);
    return { media: trimMedia(files), recurringText: rules && (await recurringText({ startDate, rules })) };
  };
  /** Updates all places that show the event. The event is saved even if this fails. */
  const follow = (event: EventRecord, saved: Partial<EventRecord> | undefined, values: EventFormValues) => dispatch(showSaved(event, saved, values)).catch(() => undefined);

  /** The event as it is by now. For a series that was moved meanwhile, the answer is another date. */
  const latestOf = async (event: EventRecord) => {
    const { Data: latest = event } = await getEventById(event._id, isSeries(event), event.startDate, event.endDate).catch((error: unknown) => {
      dispatch(noteGone(event, error));
      throw error;
    });
    return latest;
  };
  const change = (event: EventRecord, written: EventFormValues, request: (values: EventFormValues) => Promise<EventRecord | undefined>) => {
    const typed = { ...written, ...readFiles(event) };
    const save = async () => {
      const latest = await latestOf(event);
      const values = changedOver(valuesOf(latest), typed, opened, ...unanswered);
      await follow(event, await request(values), values);
      return true;
    };
    const find = async () => {
      const latest = await latestOf(event);
      if (!isStored(valuesOf(latest), typed, opened, ...unanswered)) return;
      await follow(event, latest, typed);
      return true;
    };
    return send(() => dispatch(sendOnce(changedEvent(event), typed, save, find))).catch((failure: unknown) => {
      if (isUnanswered(failure)) setUnanswered([...unanswered, typed]);
      throw failure;
    });
  };
  const tell = (title: string, label: string, text: string) =>
    dispatch(showResponse({ title, message: <Text><Text className="font-bold">{label.trim()}</Text>{`\n\n${text}`}</Text> }));

  const create = async (values: EventFormValues) => {
    await send(async () => addEventOnce(about, eventPayload(values, await given({ ...values, ...readFiles() }))));
    reloadCalendar();
    leave();
    tell(texts.modalEvent.title, texts.modalEvent.subTitle, texts.modalEvent.content);
  };

  const saveRule = async (event: EventRecord, values: EventFormValues) => {
    const scope = await ask<RecurringModifyType>((answer, giveUp) => <UpdateRRModal onSelect={answer} onClose={giveUp} />);
    await change(event, values, async (changed) => {
      const eventObj = { ...eventPayload(changed, await given(changed), scope), _id: event._id };
      return dispatch(answered<EventRecord | undefined>(updateEventRequest({ eventObj })));
    });
    leave();
    if (values.invitedKreises.length > opened.invitedKreises.length) tell(texts.updateEventModal.title, texts.updateEventModal.label, texts.updateEventModal.message);
  };

  /** Without a new rhythm, a change is for the whole series. */
  const saveChange = async (event: EventRecord, values: EventFormValues) => {
    const isMeant = !isSeries(event) || (await confirm({ title: rrEventLabels.editLabel, message: rrEventLabels.allDates, confirm: btn.yesUnderstood }));
    if (!isMeant) throw leftBehind();
    const audience = await askWhom(event, 'change');
    await change(event, values, async (changed) => updateEventWithNotify(audience, getEventUpdatePayload(changed, await given(changed))));
    leave();
    const { eventUpdate: title, noNotify, notified } = texts.eventChangedModal;
    dispatch(showResponse({ title, message: audience === 'nobody' ? noNotify : notified }));
  };

  const askWhom = (event: EventRecord, type: 'change' | 'reminder') =>
    ask<NotifyAudience>((answer, giveUp) => <NotifyModal type={type} isEventHaveMembers={registrationsOf(event)} onSelect={answer} onClose={giveUp} />);

  const remind = async (event: EventRecord) => {
    const audience = await askWhom(event, 'reminder');
    if (audience === 'nobody') return leave();
    const answer = await send(() => dispatch(sendOnce<unknown>(`reminder/${event._id}`, [audience, new Date().toDateString()], () => sendEventReminder(event._id, audience), leaveAsSent)));
    if (answer !== false) dispatch(showResponse({ title: texts.eventReminder.reminderSent, message: texts.eventReminder.message }));
    setReminders(reminders + 1);
  };
  /** Unless the organiser goes on editing. */
  const leaveReminded = useEffectEvent(() => {
    if (!hasChanged && !dialog) leave();
  });
  useEffect(() => {
    if (reminders === 0) return;
    const pause = setTimeout(() => leaveReminded(), 2000);
    return () => clearTimeout(pause);
  }, [reminders]);

  const removalMessage = ({ scope, notify }: Removal) => {
    const { cancelSuccess, deleteSuccess, singleSuccess, followingSuccess, allSuccess } = texts.cancelModal;
    if (!scope) return notify ? cancelSuccess : deleteSuccess;
    return { single: singleSuccess, following: followingSuccess, all: allSuccess }[scope];
  };
  const remove = async (event: EventRecord, values: EventFormValues) => {
    const removal = await ask<Removal>((answer, giveUp) => (
      <RemoveEventModal
        isEventHaveMembers={registrationsOf(event)}
        isSeries={isSeries(event)}
        rRulesChanged={hasNewRhythm(values)}
        onSelect={answer}
        onClose={giveUp}
      />
    ));
    const { scope: recurringModifyType, notify } = removal;
    // The association finds the date by its stored start, not by a new one in the form.
    const dates = recurringModifyType && { recurringModifyType, date: opened.startDate.toISOString() };
    await send(() => dispatch(answered(removeEventRequest(event._id, notify, dates))));
    reloadCalendar();
    void dispatch(reloadPosts(event)).catch(() => undefined);
    leaveRemoved(event);
    dispatch(showResponse({ message: removalMessage(removal) }));
  };

  const save = (values: EventFormValues) => {
    if (!edited) return create(values);
    return hasNewRhythm(values) ? saveRule(edited, values) : saveChange(edited, values);
  };

  return { isBusy, isUnsure: unanswered.length > 0, hasReminded: reminders > 0, dialog, save, remind, remove };
}
