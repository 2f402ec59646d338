import { joinAddress, path } from './address';
import { client, patient } from './client';
import { API, directList, directRequest } from './directRequest';
import type { EventGuest, EventParticipant, EventRecord, RecurringModifyType } from './EventRecord';
import { unlessGone } from './gone';
import type { ResponseEnvelope } from './ResponseEnvelope';
import type { UserProfile } from './UserProfile';

/** How many of the series' dates and of the single events the next page of the agenda leaves out. */
export interface Skip {
  recurring: number;
  regular: number;
}

export interface EventListPage extends ResponseEnvelope<EventRecord[]> {
  total?: number;
  skip?: Skip;
}

/** A member's birthday in the month asked for. */
export interface BirthdayEntry {
  id: string;
  name?: string;
  lastname?: string;
  age?: number;
  birthday: string;
}

export interface ParticipantsPage {
  data?: EventParticipant<UserProfile>[];
  total?: number;
  page?: number;
  /** The date of a series that this is about. Back ends that don't tell them apart leave it out. */
  startDate?: string;
}

/** One date of a series, told by its start and end. */
export type SeriesDate = Pick<EventRecord, 'startDate' | 'endDate'> & { child: true };

/** The date of a series that a member registers for. */
export interface RecConfig {
  recurring: true;
  startDate?: string;
  endDate?: string;
}

/** What a removal from a series is about; `date` is the start of the date at hand. */
export interface SeriesRemoval {
  recurringModifyType: RecurringModifyType;
  date: string;
}

/** Months from 1 to 12. `status`: "all", "invited" or "confirmed". */
export const getEvents = (month: number, year: number, status = 'all') =>
  client.getList<EventRecord>(path`/v4/events/${month}/${year}`, { query: { status } });
export const getBirthdayEvents = (month: number, year: number) =>
  directList<BirthdayEntry>('GET', path`/v4/show-user-birthday/${month}/Alle/${year}`);
/** A page of the agenda. The first one leaves nothing out, each further one what the page before it has said. */
export const getEventsList = ({ recurring, regular, status = 'all' }: Skip & { status?: string }): Promise<EventListPage> =>
  directList<EventRecord>('GET', '/events/list', { query: { limit: 10, status, recurring, regular } });

/** `child`: one date of a series, told by its start and end. By the id alone, a series is its next date. */
export const getEventById = (eventId: string, child?: boolean, startDate?: string, endDate?: string) =>
  directRequest<EventRecord>('GET', path`/events/${eventId}`, { query: { child, startDate, endDate } });

/** Both answer with what has changed about the event. */
export const addEventMember = (id: string, me: string, recConfig?: RecConfig) =>
  directRequest<Partial<EventRecord>>('PUT', path`/events/${id}/add-member`, { body: { id, me, recConfig } });
export const removeEventMember = (id: string, me: string) =>
  directRequest<Partial<EventRecord>>('PUT', path`/events/${id}/remove-member`, { body: { id, me } });
/** Answers with all guests. */
export const addEventGuest = (eventId: string, email: string, guest: EventGuest) =>
  client.put<EventRecord['acceptedGuests']>(path`/events/${eventId}/guest/add`, { email, guest }, patient);

// In a series, each date has people of its own.
export const getEventMembers = (eventId: string, page: number, limit: number, query?: SeriesDate) =>
  client.get<ParticipantsPage>(path`/events/${eventId}/members/${page}/${limit}`, { query });
export const getEventWaitList = (eventId: string, page: number, limit: number, query?: SeriesDate) =>
  client.get<ParticipantsPage>(path`/events/${eventId}/wait-list/${page}/${limit}`, { query });
export const removeEventParticipant = (eventId: string, body: { guestId: string; informUser: boolean }, query?: SeriesDate) =>
  client.put<unknown>(path`/events/${eventId}/guest/remove`, body, { ...patient, query });
/** Only with the headers of a session there is a file behind this address. */
export const exportParticipants = (eventId: string, query?: SeriesDate) => joinAddress(API, path`/events/${eventId}/export-participants`, query);
/** A calendar file for everybody who has its address. */
export const exportEvent = (eventId: string) => joinAddress(API, path`/events/${eventId}/export`);

// All of these answer with the changed event.
export const joinEventPart = (partId: string) => client.put<EventRecord>(path`events/part/${partId}/join`);
export const leaveEventPart = (partId: string) => client.put<EventRecord>(path`events/part/${partId}/leave`);
export const voteEventPart = (eventId: string, optionId: string) => client.put<EventRecord>(path`events/${eventId}/part/vote/${optionId}`);
export const unvoteEventPart = (eventId: string, optionId: string) => client.delete<EventRecord>(path`events/${eventId}/part/vote/${optionId}`);
export const voteFreeText = (eventId: string, partId: string, text: string) =>
  client.put<EventRecord>(path`events/${eventId}/part/${partId}/custom-vote`, { text }, patient);
export const unvoteFreeText = (eventId: string, partId: string, answerId: string) =>
  client.delete<EventRecord>(path`events/${eventId}/part/${partId}/custom-vote/${answerId}`);
export const addPartMember = (partId: string, userId: string) => client.put<EventRecord>(path`events/part/${partId}/add/${userId}`);
export const removePartMember = (partId: string, userId: string) => client.delete<EventRecord>(path`events/part/${partId}/remove/${userId}`);

/** What the editor offers for the organisers' line. Events without one count among them. */
export const getAutocompletes = () => directList<{ text?: string }>('GET', '/events/autocomplete');
export const addEvent = (event: object) => directRequest<EventRecord>('POST', '/events', { body: event });
export const updateEvent = (event: object) => directRequest<EventRecord>('PATCH', '/events', { body: event });
/** Who hears of a change, or is reminded. */
export type NotifyAudience = 'all_invited' | 'only_confirmed' | 'only_not_confirmed' | 'nobody';
export const updateEventWithNotify = (notify: NotifyAudience, event: object) => client.patch<EventRecord>('events', { notify, event }, patient);
export const sendEventReminder = (eventId: string, notify: NotifyAudience) => client.post<unknown>(path`events/${eventId}/reminder`, { notify }, patient);
export const removeEvent = (eventId: string, notify: boolean, payload?: SeriesRemoval) =>
  directRequest('DELETE', path`/events/${eventId}`, { query: { notify }, body: payload }).catch((failure: unknown) => {
    if (payload) throw failure; // of a series that was moved meanwhile, this date is missing, and all others stand
    unlessGone(failure);
  });
