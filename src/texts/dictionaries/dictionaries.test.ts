/*
 * Compares each language's dictionary with the German one: where German has a text, the
 * translation may not be blank and must insert the same words. The catalogue is filled with
 * recognisable markers, texts() flattens a dictionary into dotted paths, and inserted() reads back
 * which markers a text took in.
 */
import { languageCodes, type LanguageCode } from '@/texts/LanguageCode';
import { loadLanguage } from '@/texts/languages';
import { buildTextCatalogue } from '@/texts/textCatalogue';

/**
 * The guillemets keep the markers apart: without them, guest would also be found inside guests.
 */
const words = {
  guest_naming_singular: '«guest»',
  guest_naming_plural: '«guests»',
  member_naming_singular: '«member»',
  maximal_membership_count: 4711,
  support_email: '«email»',
  support_phone: '«phone»',
};
const { dictionary } = buildTextCatalogue(words);

/** Some languages do without German's guest word or without this piece of a sentence. */
const ownWay = [
  'signUpDefault.guest',
  'eventLabels.linkLabel',
  'privacy.guestModal.title',
  'privacy.settings.guestPost.title',
  'privacy.zu',
  'eventLabels.eventReminder.subTitleFirstPart',
  'post.toKreise',
  'profileClubs.matchClubLabel',
  'profileDetails.profileCompletedGLabel',
  'profileNotifications.notificationsDescr2',
];

/**
 * Nested keys are joined with dots, so title inside guestModal inside privacy becomes
 * privacy.guestModal.title. Entries that are neither a text nor a group drop out, as do the paths
 * in ownWay.
 */
const texts = (group: object, path = ''): [path: string, text: string][] =>
  Object.entries(group).flatMap(([key, value]) => {
    if (typeof value === 'object') return texts(value, `${path}${key}.`);
    return typeof value === 'string' && !ownWay.includes(path + key) ? [[path + key, value]] : [];
  });

/**
 * Hits come in the order of words, not of the sentence, so a translation may place them
 * differently. A repeated word counts once.
 */
const inserted = (text: string) => Object.values(words).filter((word) => text.includes(String(word)));

test.each(Object.keys(languageCodes) as LanguageCode[])('%s', async (code) => {
  await loadLanguage(code);
  const { global, mentoringScreen, mapScreen } = dictionary(code);
  // Pickers know the entry for everything by its text.
  expect([mentoringScreen.all, mapScreen.all]).toEqual([global.all, global.all]);

  const german = new Map(texts(dictionary('GER')));
  const faults = texts(dictionary(code)).filter(([path, text]) => {
    const model = german.get(path);
    // A path that German lacks or leaves empty has no model and is not compared.
    return model && (!text.trim() || inserted(text).join() !== inserted(model).join());
  });
  expect(faults).toEqual([]);
});
