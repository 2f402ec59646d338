import type { AttachmentRecord } from './AttachmentRecord';
import type { EventCommentRecord } from './CommentRecord';
import type { MemberLine, PollQuestion } from './PostRecord';
import type { UserProfile } from './UserProfile';

/** The rule of a series, with the options of rrule libraries. */
export interface RecurringConfig {
  /** From 0, yearly, to 3, daily. */
  freq?: number;
  /** In older records a text. */
  interval?: number | string;
  /** The time zone in which the dates keep their time of day. */
  tzid?: string;
  count?: number | string;
  until?: string;
  /** Which of these weekdays in the month; -1 is the last. */
  bysetpos?: number;
  byweekday?: string[];
}

export type RecurringModifyType = 'single' | 'following' | 'all';

export type EventVisibility = 'invited_member' | 'authorized_member' | 'verified_member' | 'all';

export interface EventRegistration {
  /** "event" has no registration in the app, which only records who is interested. */
  type?: 'app' | 'event';
  /** Where to register: a link, a mail address or any text. */
  value?: string;
}

/** On an event, `id` is the member's id; in lists and parts, it is the record. */
export interface EventParticipant<Who = string | UserProfile> {
  id?: Who;
  acceptedAt?: string;
}

export interface WaitListEntry {
  user?: string | UserProfile;
}

export interface EventGuest {
  guestName: string;
  guestEmail: string;
  inviter: string;
}

export interface EventPartRecord {
  _id: string;
  title?: string;
  start?: string;
  end?: string;
  location?: string;
  description?: string;
  price?: string | number;
  /** 0 means no limit. */
  maxMembers?: number | string;
  /** A free-text answer is an option with one vote. */
  questions?: PollQuestion[];
  members?: EventParticipant[];
  waitList?: WaitListEntry[];
}

/** An event, or one date of a series. The back end leaves out empty fields. */
export interface EventRecord {
  _id: string;
  title?: string;
  description?: string;
  location?: string;
  /** The organisers, in their own words. */
  organizerMsg?: string;
  visibility?: EventVisibility;
  startDate?: string;
  endDate?: string;
  /** Despite its name, it is true when the event shows its end. */
  hideEndDate?: boolean;
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
  previewImages?: { thumb?: string }[];
  invitedKreises?: { _id: string; name?: string }[];
  invitedMails?: string[];
  organizers?: (MemberLine & Partial<UserProfile> & { status?: string })[];
  sender?: string | { _id?: string };
  /** 0 means no limit. */
  participantsLimit?: number | string;
  registration?: EventRegistration;
  parts?: EventPartRecord[];
  members?: EventParticipant[];
  /** Older ones are bare e-mail addresses. */
  acceptedGuests?: (string | { email?: string; name?: string; inviter?: string })[];
  waitList?: WaitListEntry[];
  /** Used only for their number. */
  comments?: (string | Partial<EventCommentRecord>)[];
  recurringConfig?: RecurringConfig;
  recurringText?: Partial<Record<string, string>>;
  /** One date of a series. All of its dates have the same `_id`. */
  isRecurring?: boolean;
}
