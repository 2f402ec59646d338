/*
 * Fixes which words a language has to supply for editionLabels, and for which editions. In Words,
 * the usual label and those under Own are mandatory, so a forgotten one is a type error. Those
 * under Some may be absent, and editionLabels then falls back to a general wording.
 */
import type { PluralLabel } from './plural';
import type { unitKinds } from './unitKinds';

interface EventAnswerLabels {
  accept: string;
  cancel: string;
}

interface StudyLabels {
  hochsule: string;
  studiengang: string;
  abshchluss: string;
  short: string;
  university: string;
}

/** The usual word, and those of editions with their own. `Some` editions have one in a few languages only. */
type Words<Label, Own extends string, Some extends string = never> = { usual: Label } & Record<Own, Label> & Partial<Record<Some, Label>>;

/**
 * A language without words for one of these kinds shows its usual ZorvelName instead.
 */
type KindInSome = 'structures' | 'regionalAssociations' | 'courses' | 'organisation';
/**
 * editionLabels supplies these itself: membership from SignUpZorvelName, the other two with fixed
 * words.
 */
type KindWithoutWords = 'membership' | 'zorvel' | 'status';

/**
 * Circles lets a language declare a richer KreiseName, such as one with singleArticle, without
 * demanding it of the others.
 */
export interface LabelWords<Circles = PluralLabel> {
  /** eight */
  passwordDigits: string;
  /** For an event with registration in the app. */
  acceptEventName: EventAnswerLabels;
  /**
   * For any other event. editionLabels also uses it for registration in wuk, quistermol and flemi.
   */
  AcceptEventName: EventAnswerLabels;
  SignUpZorvelName: string;
  SignUpZorvelNameGuest: string;
  KreiseName: Words<Circles, 'zurok7' | 'kue', 'zelo'>;
  /**
   * An edition lists just the words that differ, and editionLabels lays them over usual.
   */
  StudyName: {
    usual: StudyLabels;
    zurok7: Pick<StudyLabels, 'studiengang'>;
    doqresi: Pick<StudyLabels, 'hochsule' | 'university' | 'studiengang'>;
  };
  FunctionName: Words<string, 'yaf' | 'zurok7' | 'wuk', 'polunvar'>;
  DocumentsName: Words<string, 'zurok7' | 'kue', 'wuy'>;
  ZorvelEditDate: Words<string, 'zurok7'>;
  CalendarName: Words<string, 'zurok7' | 'kue', 'qeo'>;
  MessagesName: Words<string, 'kue'>;
  ProfileName: Words<string, 'kue'>;
  InfoContactsName: Words<string, 'kue'>;
  CountryName: Words<string, 'doqresi'>;
  CompanyName: Words<string, 'zaku'>;
  IndustryName: Words<string, 'zaku'>;
  ActivityName: Words<string, 'zaku'>;
  SearchName: Words<string, 'marovintel'>;
  /**
   * A kind added to unitKinds is required here in every language until it is listed in KindInSome
   * or KindWithoutWords.
   */
  ZorvelName: Words<PluralLabel, Exclude<keyof typeof unitKinds, KindInSome | KindWithoutWords>, KindInSome>;
}
