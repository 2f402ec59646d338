import type { EventPartRecord, EventRecord, EventRegistration, EventVisibility } from '@/api/EventRecord';
import type { UserProfile } from '@/api/UserProfile';
import { same } from '@/state/records/over';
import type { RootState } from '@/state/store';
import { clockIn } from '@/ui/events/recurrence/clockIn';
import { eFrequency, positionsOf, weekdayOf, type RecurringRulesForm } from '@/ui/events/recurrence/configRRules';
import type { SurveyQuestionFormValues } from '@/ui/polls/initialSurvey';

/** A part of an event while it's being edited. */
export interface EventPartFormValues extends Omit<EventPartRecord, '_id' | 'start' | 'end' | 'questions'> {
  _id?: string;
  start: Date;
  end?: Date;
  questions?: SurveyQuestionFormValues[];
}

/** An event while it's being edited. All other fields of its record go back as they came. */
export interface EventFormValues extends Omit<EventRecord, '_id' | 'startDate' | 'endDate' | 'hideEndDate' | 'invitedKreises' | 'parts'> {
  _id?: string;
  startDate: Date;
  /** Missing if the event shows no end. */
  endDate?: Date;
  invitedKreises: (string | { _id: string; name?: string })[];
  invitedMails: string[];
  /** The address in the field for a guest that hasn't been added yet. */
  emailToInvite: string;
  organizers: NonNullable<EventRecord['organizers']>;
  /** The number 0 is a limit that is switched off. */
  participantsLimit: number | string;
  parts: EventPartFormValues[];
  /** An older event may have none. */
  registrationType?: EventRegistration['type'];
  registrationLink: string;
  recurringRules?: RecurringRulesForm;
}

type CommonState = RootState['common'];

const minutes = 60_000;
// eslint-disable-next-line drawing/drawn-anew -- called once, when the form opens
const soon = () => new Date(Date.now() + 5 * minutes);
export const fiveMinutesLater = (date: Date) => new Date(date.getTime() + 5 * minutes);

/** An hour later, but on the same day. */
export function firstEnd(start: Date) {
  const [lastHour, end] = [new Date(start), new Date(start)];
  lastHour.setHours(23, 0, 0);
  end.setHours(23, 59, 59);
  return start > lastHour && start < end ? end : new Date(start.getTime() + 60 * minutes);
}

/** Who may see an event, as far as the association leaves a choice. */
export const offeredVisibilities = ({ disable_guest_function, event_show_website_option }: CommonState): EventVisibility[] => [
  'invited_member',
  ...(disable_guest_function ? [] : ['authorized_member' as const]),
  ...(event_show_website_option ? ['all' as const] : []),
];

export const newPart = (): EventPartFormValues => ({ title: '', start: soon(), location: '', description: '', price: '0,00', maxMembers: 0 });

/** `day`: chosen in the calendar. The fields stand in the order of the screen, by which the first mistake is found. */
export function newEvent(user: UserProfile, settings: CommonState, day?: string): EventFormValues {
  const planned = day && fiveMinutesLater(new Date(day));
  const offered = offeredVisibilities(settings);
  const usual = offered.find((each) => each === settings.event_default_visibility_option);
  return {
    title: '', organizerMsg: '', startDate: planned && planned > soon() ? planned : soon(), endDate: undefined,
    location: '', description: '', parts: [], invitedKreises: [], emailToInvite: '', invitedMails: [],
    visibility: usual ?? (settings.disable_guest_function ? 'invited_member' : 'authorized_member'),
    registrationType: 'app', registrationLink: '', participantsLimit: 0, organizers: [user], recurringRules: { freq: eFrequency.SINGLE },
  };
}

const limitOf = (limit: number | string = 0) => (Number(limit) === 0 ? 0 : limit);

export function storedEvent(event: EventRecord, user: UserProfile): EventFormValues {
  const { title = '', organizerMsg = '', startDate, endDate, hideEndDate, location = '', description = '', parts = [], registration, ...record } = event;
  const { invitedKreises = [], invitedMails = [], organizers = [], images = [], videos = [], documents = [], recurringConfig, participantsLimit } = record;
  return {
    title, organizerMsg, startDate: startDate ? new Date(startDate) : soon(), endDate: hideEndDate && endDate ? new Date(endDate) : undefined, location, description,
    parts: parts.map(({ start, end, maxMembers, questions, ...part }) => ({
      ...part, start: start ? new Date(start) : soon(), end: end ? new Date(end) : undefined, maxMembers: limitOf(maxMembers),
      questions: questions?.map(({ text = '', type = 'single', options = [], ...question }) => ({
        ...question, text, type, options: options.map((option) => ({ ...option, title: option.title ?? '' })),
      })),
    })),
    ...record, images, videos, documents, invitedKreises, emailToInvite: '', invitedMails, registrationType: registration?.type, registrationLink: registration?.value ?? '',
    participantsLimit: limitOf(participantsLimit), organizers: organizers.length > 0 ? organizers : [user], recurringRules: recurringConfig,
  };
}

/** Without participants and votes, which change while the event is being edited. */
export const withoutPeople = (event: EventRecord): EventRecord => ({
  ...event,
  parts: event.parts?.map(({ members: _members, waitList: _waitList, questions, ...part }) => ({
    ...part, questions: questions?.map((question) => ({ ...question, options: question.options?.map(({ voters: _voters, ...option }) => option) })),
  })),
});

const isLastInMonth = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + 7).getMonth() !== date.getMonth();

/** The rule follows the start to a weekday that it doesn't name. "The 4th Thursday" may become the last one. */
export function movedRule(rules: RecurringRulesForm | undefined, from: Date, to: Date): RecurringRulesForm | undefined {
  const { freq, bysetpos = 0, byweekday = [], tzid } = rules ?? {};
  const [before, after] = [clockIn(tzid, from), clockIn(tzid, to)];
  const [day, [position]] = [weekdayOf(after), positionsOf(after)];
  const keepsPosition = bysetpos === -1 ? isLastInMonth(after) : bysetpos === position;
  const losesPosition = freq === eFrequency.MONTHLY && bysetpos !== 0 && !keepsPosition;
  if (byweekday.length === 0 || before.toDateString() === after.toDateString() || (byweekday.includes(day) && !losesPosition)) return rules;
  const others = byweekday.filter((each) => each !== weekdayOf(before) && each !== day);
  return { ...rules, byweekday: [...others, day], ...(losesPosition && { bysetpos: position }) };
}

type Ruled = Pick<EventFormValues, 'startDate' | 'recurringRules'>;

/** A start that is corrected moves the rule from where it was `chosen`: on the way over a wrong date, it would lose its other days. */
export function correctedRule(chosen: Ruled, now: Ruled, to: Date) {
  const isMoved = same(movedRule(chosen.recurringRules, chosen.startDate, now.startDate), now.recurringRules);
  const { recurringRules, startDate } = isMoved ? chosen : now;
  return movedRule(recurringRules, startDate, to);
}

const digits = (text: string) => text.replace(/\D/g, '');

/** "12,5" becomes "12,50". So does "12.5": where people write a dot, their phone's keypad has no comma. They also write "1,250". */
export function formatCurrency(price: string) {
  if (!price) return '';
  const typed = price.normalize('NFKC').replace(/^([1-9]\d*),(\d\d0)$/, '$1$2'); // also in wide digits
  const [whole = '', ...cents] = typed.split(/\.\d{1,2}$/.test(typed) ? /\.(?=\d+$)/ : ',');
  return `${digits(whole)},${digits(cents.join('')).padEnd(2, '0').slice(0, 2)}`;
}
