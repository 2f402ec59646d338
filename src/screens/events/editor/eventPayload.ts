import type { EventRecord, EventRegistration, RecurringConfig, RecurringModifyType } from '@/api/EventRecord';
import type { PollQuestion } from '@/api/PostRecord';
import type { Media } from '@/state/media/media';
import { idOf, ownId } from '@/state/session/me';
import { ruleOf } from '@/ui/events/recurrence/configRRules';
import type { EventFormValues } from './eventForm';

interface Given {
  media: Media;
  /** The rule of a series, as a sentence in each language. */
  recurringText?: EventRecord['recurringText'];
}

/** "Mon Dec 18 2023 10:05:00 GMT+0100", in every language. */
const dateText = (date: Date) => date.toString().replace(/ \(.*$/, '');

const endOfDay = (date: Date) => new Date(new Date(date).setHours(23, 59, 59));

function withoutEmptyOptions({ options, ...question }: PollQuestion): PollQuestion {
  return question.type === 'freeText' ? question : { ...question, options: options?.filter(({ title }) => title) };
}

/** The programme as it goes out: answers to free questions are the participants' own. */
export const sentParts = (parts: EventFormValues['parts']) => parts.map((part) => ({ ...part, questions: part.questions?.map(withoutEmptyOptions) }));

const registrationOf = ({ registrationType: type, registrationLink: value }: EventFormValues): EventRegistration | undefined => (type || value ? { type, value } : undefined);

/** An interval may be a typed text. */
export const isNewRhythm = (rule: RecurringConfig | undefined, before: RecurringConfig | undefined) =>
  rule?.freq !== before?.freq || String(rule?.interval) !== String(before?.interval);

/** What goes out with the choice who hears of a change. */
export function getEventUpdatePayload(values: EventFormValues, { media, recurringText }: Given) {
  const { emailToInvite: _typed, ...record } = values;
  return {
    ...record,
    ...media,
    registration: registrationOf(values),
    hideEndDate: Boolean(values.endDate),
    recurringConfig: ruleOf(values.recurringRules),
    recurringText,
    invitedKreises: values.invitedKreises.map((kreis) => idOf(kreis) ?? kreis),
    sender: idOf(values.sender) ?? ownId(),
    parts: sentParts(values.parts),
  };
}

/** What goes out about a new event, or about one whose rule has changed; then `modifyType` names the dates meant. */
export function eventPayload(values: EventFormValues, given: Given, modifyType?: RecurringModifyType) {
  const { recurringRules: _rules, registrationType: _type, registrationLink: _link, ...record } = getEventUpdatePayload(values, given);
  const { startDate, endDate = endOfDay(startDate) } = values;
  return { ...record, startDate: dateText(startDate), endDate: dateText(endDate), recurringModifyType: modifyType };
}
