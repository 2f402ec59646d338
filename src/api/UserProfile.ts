import type { AttachmentRecord } from './AttachmentRecord';

/** A membership in one of the association's units. */
export interface ZorvMembership {
  _id: string;
  zorvelname?: string;
  /** The member's functions; older records hold one text. */
  charge?: string[] | string;
  status?: string;
  rezeptionsdatum?: string;
  verified?: 0 | 1;
  /** Added in the app and not yet confirmed by the unit. */
  createRequest?: boolean;
  logincode?: string;
  type?: 'requestExisting' | 'requestNew' | 'create';
  allowUnsubscribe?: boolean;
}

/** A position; the first of the list is the current one. */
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
  start?: string;
  /** A month, or the text that stands for "until today". */
  end?: string;
}

export interface EducationEntry {
  id?: number;
  hochschule?: string;
  studiengang?: string;
  abschluss?: string;
}

/** A text, or a record with one. */
export type InterestEntry = string | {
  _id?: string;
  titel?: string;
  /** Older entries hold their text here. */
  title?: string;
};

interface MailingNotifyOption {
  enabled: boolean;
  disabledTo?: string;
}

export type MailingNotifyOptions = Partial<
  Record<'clubMember' | 'comments' | 'contactRequests' | 'events' | 'messages' | 'posts' | 'ownPosts', MailingNotifyOption>
>;

/** Whether guests see the member's posts; a missing value counts as "ask". */
export interface PrivacySettings {
  showPostsToGuests?: 'ask' | 'yes' | 'no';
}

/** A changed field that waits for the member's confirmation by mail. */
export interface UnverifiedField {
  field: string;
  newValue?: unknown;
  shown?: boolean;
  hidden?: boolean;
}

/** A member's record. The back end leaves out whatever is not known. */
export interface UserProfile {
  _id: string;
  /** Also the member's id in the realtime database. */
  firebaseID?: string;
  email?: string;
  isGuest?: boolean;
  language?: string;
  /** When the member accepted the terms of use. Only null asks for them: an absent value doesn't. */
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

  /** The first is the member's home unit. */
  zorv?: ZorvMembership[];
  /** Registration stores it as one text; then the flat fields below hold the position. */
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
  /** Members that this member has blocked. */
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

/** What a save changes. A membership whose unit is found by its login code has no id yet. */
export type ProfileChanges = Partial<Omit<UserProfile, 'zorv'>> & { zorv?: (Omit<ZorvMembership, '_id'> & { _id?: string })[] };
