import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { config } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { imagePath } from '@/ui/files/imagePath';
import { LightboxView } from '@/ui/files/LightboxView';
import { Avatar } from '@/ui/people/Avatar';
import { fullName } from '@/ui/people/fullName';
import { profileImagePath } from '@/ui/people/profileImagePath';
import { Touchable } from '@/ui/press/Touchable';

export function ProfileInfo({ member }: { member: UserProfile & { industry?: string } }) {
  const { profileDetails: texts } = useLanguage();
  const spoken = useSpokenNames();
  const [large, setLarge] = useState<{ uri: string }>();
  const { title, photo, isGuest, zorv = [], industry, contact_list = [] } = member;
  const [{ status, zorvelname = '--' } = { status: undefined }] = zorv as { status?: string; zorvelname?: string }[];
  const name = [config.APP_NAME !== 'marovintel' && title, fullName(member), isGuest && `(${texts.guest})`, status && `(${status})`].filter(Boolean).join(' ');
  const navigation = useNavigation();
  const openPhoto = async () => {
    const found = await profileImagePath('full', photo);
    if (navigation.isFocused()) setLarge(found); // the photo would cover what is open by now
  };

  return (
    <View className="items-center gap-1 border-b border-surface px-4 py-5">
      <Touchable label={`${spoken('picture')} ${fullName(member)}`} disabled={!photo} onPress={openPhoto}>
        <Avatar size={100} image={imagePath(undefined, photo)?.uri} className="border-surface" />
      </Touchable>
      <Text selectable role="heading" aria-level={2} className="mt-2 text-center font-heading-bold text-2xl text-text">{name}</Text>
      <Text selectable className="text-center font-regular text-base text-muted">{zorvelname}</Text>
      {industry ? <Text selectable className="text-center font-regular text-base text-muted">{industry}</Text> : null}
      {!config.WITHOUT_CONTACTS && <Text className="font-regular text-sm text-muted">{texts.contactsLabel}: {contact_list.length}</Text>}
      <LightboxView images={large ? [large] : []} showImage={Boolean(large)} showImageHandler={() => setLarge(undefined)} canDownloadImage={false} />
    </View>
  );
}
