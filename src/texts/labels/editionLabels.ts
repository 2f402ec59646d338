/*
 * Builds the whole set of labels for the running edition from one language's words. Where editions
 * differ, choose takes the edition's own entry or else the usual one. Wording that is the same in
 * every language is added here, so the language tables need not repeat it.
 */
import { passwordLength } from '@/editions/passwordRule';
import { environment } from '@/platform/environment';
import type { LabelWords } from './LabelWords';
import { plural, type PluralLabel } from './plural';
import { unitKinds } from './unitKinds';

/**
 * The keys are editions or, for ZorvelName, kinds of unit.
 */
type OwnWords<Label> = { usual: Label } & Partial<Record<string, Label>>;

export function editionLabels<Circles = PluralLabel>(words: LabelWords<Circles>) {
  const edition = environment.APP_NAME;
  // hasOwn keeps an edition named constructor from picking up an inherited property, and sends an
  // undefined edition to usual. An own entry that is undefined or empty falls back too.
  const choose = <Label>(own: OwnWords<Label>, key = edition): Label => (Object.hasOwn(own, key) && own[key]) || own.usual;

  // The first kind that lists the edition wins. Without one, the key usual leads choose to the
  // usual entry.
  const unitKind = Object.entries(unitKinds).find(([, editions]) => editions.includes(edition))?.[0] ?? 'usual';
  // Kept in a variable because BerufCompanyName falls back to it. The two fixed words come after
  // the spread and so hold in every language.
  const CompanyName = choose({ ...words.CompanyName, iyq: 'Dienststelle', qeo: 'Organisation' });
  const interest = words.AcceptEventName;

  // The order of the spreads decides which word wins. polunvar's Fahrstil stands before
  // words.FunctionName, so Norwegian's Kjørestil replaces it, whereas the fixed word for oyx comes
  // last and always applies. In StudyName the edition's words lie over the usual ones: zurok7
  // changes studiengang and keeps the other four.
  return {
    passwordDigits: passwordLength === 8 ? words.passwordDigits : String(passwordLength),
    acceptEventName: choose({ usual: words.acceptEventName, wuk: interest, quistermol: interest, flemi: interest }),
    AcceptEventName: choose({ usual: interest, qeo: { accept: 'Interessant', cancel: 'Interessant' } }),
    SignUpZorvelName: words.SignUpZorvelName,
    SignUpZorvelNameGuest: words.SignUpZorvelNameGuest,
    KreiseName: choose({ ...words.KreiseName, falmidoqu: words.KreiseName.zurok7 }),
    StudyName: { ...words.StudyName.usual, ...choose<Partial<typeof words.StudyName.usual>>(words.StudyName) },
    FunctionName: choose({ polunvar: 'Fahrstil', ...words.FunctionName }),
    DocumentsName: choose({ ...words.DocumentsName, oyx: 'Sarnoweft & Dokumente' }),
    ZorvelEditDate: choose(words.ZorvelEditDate),
    CalendarName: choose(words.CalendarName),
    MessagesName: choose(words.MessagesName),
    ProfileBasis: choose({ usual: 'Basis', qeo: 'Person' }),
    ProfileName: choose(words.ProfileName),
    InfoContactsName: choose(words.InfoContactsName),
    ZorvelName: choose(
      {
        ...words.ZorvelName,
        membership: plural(words.SignUpZorvelName),
        zorvel: plural('Zorvel'),
        status: plural('Status'),
      },
      unitKind,
    ),
    CountryName: choose(words.CountryName),
    BerufCompanyName: edition === 'zuw' ? 'Arbeitgeber' : CompanyName,
    CompanyName,
    ViewCompanyName: choose({ usual: 'Firma', zuw: 'Arbeitgeber' }),
    SearchCompanyName: choose({ usual: 'Firma', zuw: 'Arbeitgeber', qeo: 'Organisation', iyq: 'Dienststelle' }),
    IndustryName: choose(words.IndustryName),
    ActivityName: choose(words.ActivityName),
    SearchName: choose(words.SearchName),
  };
}
