import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import { config, theme } from '@/platform/config';
import { oncePainted } from '@/platform/device/painted';
import { selectCommonState } from '@/state/common';
import { isMe } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser, shownMember } from '@/state/users/users';
import { clearCurrentUser, getUserProfileRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { useCountries } from '@/ui/fields/useCountries';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { TryAgain } from '@/ui/lists/TryAgain';
import { useContactRequest } from '@/ui/people/useContactRequest';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { TextLink } from '@/ui/press/TextLink';
import { useToday } from '@/ui/words/useToday';
import { MentoringButton } from './MentoringButton';
import { ProfileInfo } from './ProfileInfo';
import { ProfileItem } from './ProfileItem';
import { AdditionalBerufList, ProfileDetailsZorvel, ProfileInteressen, SocialMediaLink, StudyList } from './ProfileLists';
import { aboutMe, profileRows } from './profileRows';

/** The page of a member, as others see it. */
export function ProfileDetails() {
  const { screenTitles } = useLanguage();
  const { userId, receiver } = useRouteParams<'Details', 'Details'>();
  const dispatch = useAppDispatch();
  const users = useAppSelector((state) => state.users);
  const { id, record, failed, reason } = shownMember.read(users, userId);
  const isOpen = useIsFocused();
  const isGone = id === null; // a chat over this page may have needed the record of another member
  const ask = useEffectEvent(() => (isGone || failed ? oncePainted(() => dispatch(getUserProfileRequest(userId, receiver))) : undefined));
  useEffect(() => (isOpen ? ask() : undefined), [isOpen, isGone]);
  useLayoutEffect(() => () => void dispatch(clearCurrentUser()), [dispatch]);
  const isOwn = isMe(userId);
  // The own page shows what was saved last.
  const member = isOwn ? (users.user ?? record) : record;

  return (
    <Layout headerComponent={<BackButton title={screenTitles.profileTitle} />}>
      {member ? (
        <Page member={member} isOwn={isOwn} />
      ) : failed ? (
        <TryAgain alone reason={reason} onPress={() => dispatch(getUserProfileRequest(userId))} />
      ) : (
        <Loader isLoading />
      )}
    </Layout>
  );
}

function Page({ member, isOwn }: { member: UserProfile; isOwn: boolean }) {
  const texts = useLanguage();
  const settings = useAppSelector(selectCommonState);
  const { countriesMap } = useCountries();
  const { bio, link, ...files } = aboutMe(member, settings);
  const { above, below } = profileRows(member, { config, texts, countriesMap, today: useToday() });
  return (
    <ScrollView contentContainerClassName="pb-8" keyboardShouldPersistTaps="handled">
      <ProfileInfo member={member} />
      <View className="py-3">
        <ProfileItem title={texts.profileDetails.bio} value={bio} />
        {link ? <Text className="px-4 py-1 font-regular text-base"><TextLink address={link}>Link</TextLink></Text> : null}
        {above.map(({ key, ...row }) => <ProfileItem key={key} {...row} />)}
        {config.APP_NAME !== 'qeo' && <ProfileDetailsZorvel zorv={member.zorv} />}
        {below.map(({ key, ...row }) => <ProfileItem key={key} {...row} />)}
        {config.WITH_WORK && <AdditionalBerufList member={member} />}
        <ProfileItem title={texts.profileStudy.universityLabel} value={config.WITH_EDUCATION && config.APP_NAME !== 'marovintel' && member.hochschule} />
        {config.WITH_EDUCATION && <StudyList education={member.education} />}
        {config.WITH_INTERESSEN_LIST && <ProfileInteressen interessen={member.interessen} />}
        {settings.social_media && <SocialMediaLink socialMedia={member.socialMedia} />}
        {Object.values(files).some((list) => list?.length) && (
          <View className="mt-3 border-t border-surface px-4 pt-4"><AttachmentsGallery showAsAttachment {...files} /></View>
        )}
      </View>
      <View className="px-4">{isOwn ? <OwnButton /> : <Buttons member={member} />}</View>
    </ScrollView>
  );
}

function OwnButton() {
  const { profileDetails } = useLanguage();
  const canOpen = useCanOpen();
  return canOpen('Profile') ? <ButtonBackground label={profileDetails.editProfileLabel} onPress={() => navigationService.navigate('Profile')} /> : null;
}

/** What one member can do with another. */
function Buttons({ member }: { member: UserProfile }) {
  const { profileDetails: texts } = useLanguage();
  const canOpen = useCanOpen();
  const user = useAppSelector(selectUser);
  const askForContact = useContactRequest(member);
  const isAsked = user?.sent_contact_request?.some(({ id }) => id === member._id) && !user.contact_list?.includes(member._id);
  const { backRoute } = useRouteParams<'Details', 'Details'>();
  // Whoever writes in the programme's news can be reported like all others.
  const isFromMentoring = typeof backRoute === 'object' && backRoute[0] === 'MentoringScreen' && backRoute[1]?.screen !== 'NewsTab';
  return (
    <>
      {askForContact && <ButtonBackground label={texts.addContactLabel} onPress={askForContact} />}
      {canOpen('DialogPanel') && <ButtonBackground label={texts.sendMessageLabel} onPress={() => navigationService.navigate('DialogPanel', { userId: member._id, receiver: member })} />}
      <MentoringButton member={member} />
      {isAsked && <ButtonBackground label={texts.requestSentLabel} disabled color={theme.TEXT_PRIMARY} onPress={() => {}} />}
      {!isFromMentoring && canOpen('Details', 'Report') && (
        <ButtonBackground
          label={texts.addReportLabel}
          background={theme.BUTTON_SECONDARY}
          onPress={() => navigationService.navigate('Details', { screen: 'Report', params: { user: member } })}
        />
      )}
    </>
  );
}
