import { Fragment } from 'react';
import { Text, View } from 'react-native';
import type { UserProfile, ZorvMembership } from '@/api/UserProfile';
import { socialIcon } from '@/editions/socialMedia';
import { navigationService } from '@/navigation/navigationService';
import { config } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { SocialIcon } from '@/ui/icons/SocialIcon';
import { interestText } from '@/ui/people/interestText';
import { functionsOf } from '@/ui/people/functionsOf';
import { useZorvelPage } from '@/ui/people/useZorvelPage';
import { PlaceLink } from '@/ui/press/PlaceLink';
import { TextLink } from '@/ui/press/TextLink';
import { dateToString } from '@/ui/words/dateToString';
import { furtherPositions } from './profileRows';
import { ProfileItem } from './ProfileItem';

/** Shows only units that have confirmed the member. */
export function ProfileDetailsZorvel({ zorv = [] }: Pick<UserProfile, 'zorv'>) {
  const { profileKorp } = useLanguage();
  const confirmed = zorv.filter(({ verified, zorvelname }) => verified === 1 && zorvelname);
  if (confirmed.length === 0) return null;
  return (
    <View className="px-4 py-1">
      <Text className="font-regular text-base text-muted">{profileKorp.verband}:</Text>
      {confirmed.map((membership) => <Unit key={membership._id} membership={membership} />)}
    </View>
  );
}

function Unit({ membership: { _id, zorvelname, charge } }: { membership: ZorvMembership }) {
  const openPage = useZorvelPage(_id);
  const functions = config.APP_NAME !== 'marovintel' && functionsOf(charge, Infinity);
  return (
    <Text selectable className="font-bold text-base text-text">
      <PlaceLink className={openPage && 'text-link'} onPress={openPage}>{zorvelname}</PlaceLink>
      {functions ? <Text className="font-regular text-sm text-muted">{`\n${functions}`}</Text> : null}
    </Text>
  );
}

export function AdditionalBerufList({ member }: { member: UserProfile }) {
  const { profileDetails: texts } = useLanguage();
  return furtherPositions(member).map(({ name, company, industry, branch, start, end }, index) => {
    const [from, to] = [dateToString(start, 'MM.YYYY'), dateToString(end, 'MM.YYYY')];
    return (
      <View key={index} className="border-t border-surface py-1">
        <ProfileItem title={texts.positionDescLabel} value={name} />
        <ProfileItem title={texts.firmaLabel} value={company} />
        <ProfileItem title={texts.industryLabel} value={industry ?? branch} />
        <ProfileItem title={texts.employmentPeriodLabel} value={from && to && `${from} - ${to}`} />
      </View>
    );
  });
}

export function StudyList({ education = [] }: Pick<UserProfile, 'education'>) {
  const { profileStudy: texts } = useLanguage();
  return education.map(({ hochschule, studiengang, abschluss }, index) => (
    <View key={index} className="border-t border-surface py-1">
      <ProfileItem title={texts.universityLabel} value={hochschule} />
      <ProfileItem title={texts.courseLabel} value={studiengang} />
      <ProfileItem title={texts.degreeLabel} value={abschluss} />
    </View>
  ));
}

const showInterested = (id: string) =>
  navigationService.navigate('Suche', { screen: 'InteressenStack', params: { screen: 'InteressenFilteredTab', params: { entity: 'interessen', id } } });

/** Each interest leads to the members who share it. */
export function ProfileInteressen({ interessen = [] }: Pick<UserProfile, 'interessen'>) {
  const names = interessen.map(interestText).filter(Boolean);
  if (names.length === 0) return null;
  return (
    <ProfileItem title="Interessen">
      {names.map((name, index) => (
        <Fragment key={index}>
          {index > 0 && ', '}
          <PlaceLink className="text-link underline" onPress={() => showInterested(name)}>{name}</PlaceLink>
        </Fragment>
      ))}
    </ProfileItem>
  );
}

export function SocialMediaLink({ socialMedia = [] }: Pick<UserProfile, 'socialMedia'>) {
  const { profileOther } = useLanguage();
  const links = socialMedia.flatMap(({ label, value }) => (label && value ? [{ label, value }] : []));
  if (links.length === 0) return null;
  return (
    <View className="px-4 py-1">
      <Text className="font-regular text-base text-muted">{profileOther.socialMediaLabel}:</Text>
      {links.map(({ label, value }, index) => (
        <View key={index} className="flex-row items-center gap-2">
          <SocialIcon network={socialIcon(label)} />
          <Text className="font-bold text-base"><TextLink address={value}>{label}</TextLink></Text>
        </View>
      ))}
    </View>
  );
}
