import type { AttachmentRecord } from '@/api/AttachmentRecord';
import type { EventPartRecord, EventRecord, EventRegistration, RecurringConfig, RecurringModifyType } from '@/api/EventRecord';
import type { PollQuestion } from '@/api/PostRecord';
import { idOf } from '@/state/events/eventCopies';

/** A part of an event as its editor holds it. */
export interface EventPartFormValues extends Omit<EventPartRecord, 'start' | 'end'> {
  start?: Date | string;
  end?: Date | string;
}

/** An event as its editor holds it: whatever else the edited record has goes back as it came. */
export interface EventFormValues extends Omit<EventRecord, '_id' | 'startDate' | 'endDate' | 'invitedKreises' | 'parts'> {
  _id?: string;
  startDate: Date;
  endDate?: Date;
  invitedKreises: (string | { _id?: string })[];
  parts: EventPartFormValues[];
  registrationType: EventRegistration['type'];
  registrationLink: string;
  recurringRules?: object;
}

interface Choices {
  media: Record<'images' | 'videos' | 'documents', AttachmentRecord[]>;
  /** The end is shown. */
  hasEnd: boolean;
  hasLimit: boolean;
  /** Of a series: its rule, and that rule as a sentence in each language. */
  series?: Pick<EventRecord, 'recurringText'> & { recurringConfig: RecurringConfig };
  /** The dates that a changed rule is for. */
  modifyType?: RecurringModifyType;
  ownId: string;
  /** What was there before the change. */
  edited?: EventRecord;
}

/** "Mon Dec 18 2023 10:05:00 GMT+0100", in every language. */
const dateText = (date: Date) => date.toString().replace(/ \(.*$/, '');

const endOfDay = (date: Date) => new Date(new Date(date).setHours(23, 59, 59));

function withoutEmptyOptions({ options, ...question }: PollQuestion): PollQuestion {
  return question.type === 'freeText' ? question : { ...question, options: options?.filter(({ title }) => title) };
}

/** What the association is sent about a new event, or about one whose rule has changed. */
export function eventPayload(values: EventFormValues, { media, hasEnd, hasLimit, series, modifyType, ownId, edited }: Choices) {
  const { registrationType: type, registrationLink: value, recurringRules, ...record } = values;
  const { startDate, endDate, invitedKreises, participantsLimit, parts } = record;
  const end = hasEnd ? endDate : endOfDay(startDate);
  const [rule, ruleBefore] = [series?.recurringConfig, edited?.recurringConfig];
  const hasNewRule = edited && (rule?.freq !== ruleBefore?.freq || String(rule?.interval) !== String(ruleBefore?.interval));
  return {
    ...record,
    ...media,
    registration: { type, value },
    participantsLimit: hasLimit ? participantsLimit : 0,
    startDate: dateText(startDate),
    endDate: end && dateText(end),
    hideEndDate: hasEnd,
    recurringConfig: rule,
    recurringText: series?.recurringText,
    recurringModifyType: hasNewRule ? modifyType : undefined,
    invitedKreises: invitedKreises.map((kreis) => idOf(kreis) ?? kreis),
    sender: idOf(edited?.sender) ?? ownId,
    parts: parts.map((part) => ({ ...part, questions: part.questions?.map(withoutEmptyOptions) })),
  };
}
