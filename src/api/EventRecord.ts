import type { AttachmentRecord } from './AttachmentRecord';
import type { EventCommentRecord } from './CommentRecord';
import type { MemberLine, PollQuestion } from './PostRecord';
import type { UserProfile } from './UserProfile';

/** The rule of a series, with the options that rrule libraries take. */
export interface RecurringConfig {
  /** From 0, yearly, to 3, daily. */
  freq?: number;
  /** Older records hold the digits as they were typed, here and below. */
  interval?: number | string;
  /** The time zone in which the dates keep their time of day. */
  tzid?: string;
  count?: number | string;
  until?: string;
  /** Which of these weekdays in the month, -1 for the last. */
  bysetpos?: number;
  byweekday?: string[];
}

/** Which dates of a series a change or a removal is about. */
export type RecurringModifyType = 'single' | 'following' | 'all';

/** Who may see an event. */
export type EventVisibility = 'invited_member' | 'authorized_member' | 'verified_member' | 'all';

export interface EventRegistration {
  /** "event": it takes place elsewhere, and the app only records who is interested. */
  type?: 'app' | 'event';
  /** Where that is: a link, a mail address or any text. */
  value?: string;
}

/** Whoever takes part: on an event the id, in lists and parts the record. */
export interface EventParticipant<Who = string | UserProfile> {
  id?: Who;
  acceptedAt?: string;
}

export interface WaitListEntry {
  user?: string | UserProfile;
}

/** Somebody without an account whom a member has entered. */
export interface EventGuest {
  guestName: string;
  guestEmail: string;
  inviter: string;
}

/** A bookable part of an event. */
export interface EventPartRecord {
  _id?: string;
  title?: string;
  start?: string;
  end?: string;
  location?: string;
  description?: string;
  price?: string | number;
  /** 0: as many as like. */
  maxMembers?: number | string;
  /** A free-text answer is an option with one voter. */
  questions?: PollQuestion[];
  members?: EventParticipant[];
  waitList?: WaitListEntry[];
}

/** An event, or one date of a series. The back end leaves out whatever it doesn't have. */
export interface EventRecord {
  _id: string;
  title?: string;
  description?: string;
  location?: string;
  /** Who holds it, in the organisers' own words. */
  organizerMsg?: string;
  visibility?: EventVisibility;
  startDate?: string;
  endDate?: string;
  /** True when the event has an end and shows it: the name says the opposite. */
  hideEndDate?: boolean;
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
  previewImages?: { thumb?: string }[];
  invitedKreises?: { _id: string; name?: string }[];
  invitedMails?: string[];
  organizers?: (MemberLine & Partial<UserProfile> & { status?: string })[];
  /** Who created it. */
  sender?: string | { _id?: string };
  /** 0: as many as like. */
  participantsLimit?: number | string;
  registration?: EventRegistration;
  parts?: EventPartRecord[];
  members?: EventParticipant[];
  /** Older ones are bare e-mail addresses. */
  acceptedGuests?: (string | { email?: string; name?: string; inviter?: string })[];
  waitList?: WaitListEntry[];
  /** Only their number is of use. */
  comments?: (string | Partial<EventCommentRecord>)[];
  /** Only a series has one. */
  recurringConfig?: RecurringConfig;
  /** The rule as a sentence, by language. */
  recurringText?: Partial<Record<string, string>>;
  /** One date of a series: they share their `_id`. */
  isRecurring?: boolean;
}
