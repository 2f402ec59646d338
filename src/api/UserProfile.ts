import type { AttachmentRecord } from './AttachmentRecord';

export interface ZorvMembership {
  _id: string;
  zorvelname?: string;
  /** Older records hold one text. */
  charge?: string[] | string;
  status?: string;
  rezeptionsdatum?: string;
  verified?: 0 | 1;
  /** The unit hasn't confirmed it yet. */
  createRequest?: boolean;
  logincode?: string;
  type?: 'requestExisting' | 'requestNew' | 'create';
  allowUnsubscribe?: boolean;
}

/** The current position is the first of the list. */
export interface BerufEntry {
  _id?: string;
  name?: string;
  company?: string;
  description?: string;
  website?: string;
  employmentType?: string;
  activity?: string[] | string;
  careerLevel?: string;
  industry?: string;
  domain?: string;
  /** What some records have instead of `industry` and `domain`. */
  branch?: string;
  area?: string;
  start?: string;
  /** A month, or the words for "until today". */
  end?: string;
}

export interface EducationEntry {
  id?: number;
  hochschule?: string;
  studiengang?: string;
  abschluss?: string;
}

export type InterestEntry = string | {
  _id?: string;
  titel?: string;
  /** Older entries have this instead of a name. */
  title?: string;
};

interface MailingNotifyOption {
  enabled: boolean;
  disabledTo?: string;
}

export type MailingNotifyOptions = Partial<
  Record<'clubMember' | 'comments' | 'contactRequests' | 'events' | 'messages' | 'posts' | 'ownPosts', MailingNotifyOption>
>;

/** Whether guests see the member's posts. A missing value counts as "ask". */
export interface PrivacySettings {
  showPostsToGuests?: 'ask' | 'yes' | 'no';
}

/** A changed field that waits for a confirmation by mail. */
export interface UnverifiedField {
  field: string;
  newValue?: unknown;
  shown?: boolean;
  hidden?: boolean;
}

/** The back end leaves out empty fields. */
export interface UserProfile {
  _id: string;
  /** Also the member's id in the realtime database. */
  firebaseID?: string;
  email?: string;
  isGuest?: boolean;
  language?: string;
  /** When the member accepted the terms of use. Only null, not a missing value, has the app ask. */
  acknowledgeAgb?: string | null;
  askForBirthday?: boolean;
  cookie?: string;
  unverifiedFields?: UnverifiedField[];
  password?: string;

  title?: string;
  name?: string;
  lastname?: string;
  photo?: string;
  birthday?: string;
  showBirthday?: boolean;
  street?: string;
  postcode?: string;
  wohnort?: string;
  country?: string;
  mobilfunknummer?: string;
  telephoneLandline?: string;
  partner?: string;
  leibbursch?: string;
  leibfuechse?: string;
  bio?: string;
  attachments?: { link?: string; image?: AttachmentRecord[]; video?: AttachmentRecord[]; pdf?: AttachmentRecord[] };
  unsubscribe_magazine?: boolean;

  /** The first one is the home unit. */
  zorv?: ZorvMembership[];
  /** A registration stores it as one text, and the position in the flat fields below. */
  beruf?: BerufEntry[] | string;
  firma?: string;
  website_des_unternehmens?: string;
  branche?: string;
  bereich?: string;
  beschaeftigungsart?: string;
  taetigkeitsfeld?: string;
  karrierestufe?: string;
  beschreibung_der_taetigkeit?: string;
  job_start?: string;
  job_end?: string;
  additionalBeruf?: BerufEntry[];
  education?: EducationEntry[];
  hochschule?: string;
  interessen?: InterestEntry[];
  socialMedia?: { label?: string; value?: string }[];

  kreise?: string[];
  kreiseAdmin?: { kreise: string }[];
  /** By circle id. */
  kreiseSettings?: Record<string, { push?: string; email?: string; statistic?: string; newUser?: string }>;
  contact_list?: string[];
  sent_contact_request?: { id: string }[];
  /** The members that this one has blocked. */
  muteList?: string[];
  mailingNotifyOptions?: MailingNotifyOptions;
  privacy?: PrivacySettings;
  showOnMap?: boolean;
  subjectSuggestion?: string;

  isMentor?: boolean;
  mentoringActive?: boolean;
  mentoringPolicyAccepted?: boolean;
  mentoringRegions?: string[];
  topics?: string[];
  departments?: string[];
  mentorPdf?: string;
}

/** The fields that a save changes. A membership that was found by a login code has no id yet. */
export type ProfileChanges = Partial<Omit<UserProfile, 'zorv'>> & { zorv?: (Omit<ZorvMembership, '_id'> & { _id?: string })[] };
