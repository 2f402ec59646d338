import type { BerufEntry, UserProfile } from '@/api/UserProfile';
import type { BuildConfiguration } from '@/platform/config';
import type { ServerSettings } from '@/state/common';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { getAge } from '@/ui/people/getAge';
import { olderPosition } from '@/ui/people/olderPosition';
import { dateToString } from '@/ui/words/dateToString';
import { storedDay } from '@/ui/words/storedDay';

export interface ProfileItemEntry {
  key: string;
  title: string;
  value?: string | readonly string[] | false;
  link?: string;
}

interface Situation {
  config: BuildConfiguration['config'];
  texts: LanguageDictionary;
  /** The countries' names by their stored values. */
  countriesMap: Record<string, string | undefined>;
  today: Date;
}

function period(start: string | undefined, end: string | undefined, untilToday: string) {
  const from = dateToString(start, 'MM.YYYY');
  return from && end ? `${from} - ${dateToString(end, 'MM.YYYY', untilToday)}` : undefined;
}

export const furtherPositions = ({ beruf, additionalBeruf = [] }: UserProfile) => (Array.isArray(beruf) ? beruf.slice(1) : additionalBeruf);

function careerRows(member: UserProfile, { config: { APP_NAME }, texts: { profileDetails: texts, global } }: Situation): ProfileItemEntry[] {
  const isOlder = !Array.isArray(member.beruf);
  const [position = {}]: BerufEntry[] = Array.isArray(member.beruf) ? member.beruf : [olderPosition(member)];
  const isIn = (...editions: string[]) => editions.includes(APP_NAME);
  const leavesOut = (...editions: string[]) => !isOlder && isIn(...editions);
  return [
    { key: 'profession', title: texts.positionLabel, value: position.name },
    { key: 'firm', title: texts.firmaLabel, value: position.company, link: position.website },
    { key: 'business', title: texts.industryLabel, value: !(isOlder && isIn('wuy')) && position.industry },
    { key: 'area', title: texts.areaLabel, value: position.domain ?? position.area },
    { key: 'employmentType', title: texts.typeOfEmplLabel, value: !leavesOut('sunderva') && position.employmentType },
    { key: 'activity', title: texts.activityLabel, value: !leavesOut('sunderva', 'zuw') && position.activity },
    { key: 'career', title: texts.careerStageLabel, value: !leavesOut('sunderva') && !isIn('solmiran', 'iyq') && position.careerLevel },
    { key: 'description', title: texts.activityDescLabel, value: position.description },
    { key: 'period', title: texts.employmentPeriodLabel, value: period(position.start, position.end, global.tilToday) },
  ];
}

/** The rows above the memberships, and those below. Those without a value aren't drawn. */
export function profileRows(member: UserProfile, situation: Situation) {
  const { config, texts, countriesMap, today } = situation;
  const { APP_NAME } = config;
  const { profileDetails: titles } = texts;
  const born = storedDay(member.birthday);
  const above: ProfileItemEntry[] = [
    { key: 'street', title: titles.street, value: config.WITH_ADRESS && APP_NAME !== 'wuy' && member.street },
    { key: 'city', title: titles.wohnort, value: [member.postcode, member.wohnort].filter(Boolean).join(' ') },
    { key: 'country', title: titles.country, value: countriesMap[member.country ?? ''] ?? member.country },
    { key: 'partner', title: titles.partner, value: config.WITH_PARTNER && member.partner },
  ];
  const below: ProfileItemEntry[] = [
    { key: 'mentor', title: titles.leibbursch, value: config.WITH_MENTOR && member.leibbursch },
    { key: 'mentee', title: titles.leibfuechse, value: config.WITH_MENTOR && member.leibfuechse },
    { key: 'phoneNumber', title: titles.mobileNumberLabel, value: (config.SHOW_MOBILE || APP_NAME === 'gomvilte') && member.mobilfunknummer, link: `tel:${member.mobilfunknummer}` },
    { key: 'telephone', title: titles.telephoneNumberLabel, value: config.WITH_TELEPHONE && member.telephoneLandline, link: `tel:${member.telephoneLandline}` },
    { key: 'email', title: titles.email, value: config.SHOW_EMAIL && member.email },
    { key: 'age', title: titles.birthdayLabel, value: config.SHOW_AGE && born && `${dateToString(born)} (${titles.ageLabel}: ${getAge(born, today)})` },
    ...(config.WITH_WORK ? careerRows(member, situation) : []),
  ];
  return { above, below };
}

/** The parts of "about me" that the association has switched on. */
export function aboutMe({ bio, attachments = {} }: UserProfile, { allow_bio, allow_link, allow_attachments }: Pick<ServerSettings, 'allow_bio' | 'allow_link' | 'allow_attachments'>) {
  const { link, image, video, pdf } = attachments;
  return {
    bio: allow_bio ? bio : undefined,
    link: allow_link ? link : undefined,
    ...(allow_attachments && { images: image, videos: video, documents: pdf }),
  };
}
