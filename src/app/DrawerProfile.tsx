import { ActivityIndicator, Text, View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { imagePath } from '@/ui/files/imagePath';
import { DrawerIcon } from '@/ui/icons/DrawerIcon';
import { Avatar } from '@/ui/people/Avatar';
import { fullName } from '@/ui/people/fullName';
import { Touchable } from '@/ui/press/Touchable';

interface Props {
  user: UserProfile | null;
  userIsLoading: boolean;
  /** Missing for guests, who have no such page. */
  onPress?: () => void;
}

export function DrawerProfile({ user, userIsLoading, onPress }: Props) {
  const { profile } = useLanguage().drawer;
  const name = user ? fullName(user) : '';
  return (
    <Touchable
      label={name ? `${profile}: ${name}` : profile}
      disabled={!onPress}
      className="mb-2 items-center border-b border-surface px-5 pb-4"
      onPress={onPress}
    >
      {userIsLoading ? (
        <View className="h-20 w-20 items-center justify-center rounded-full border border-surface">
          <ActivityIndicator size="large" color={theme.BUTTON_SECONDARY} />
        </View>
      ) : (
        <Avatar size={80} image={imagePath('small', user?.photo)?.uri} className="border-surface" />
      )}
      {user?.name && user.email ? (
        <>
          <Text className="mt-2 text-center font-heading-bold text-xl text-touchable">{name}</Text>
          <View className="flex-row items-center gap-2">
            <DrawerIcon name="envelopeIcon" width={17} height={13} fill="#9C9C9C" />
            <Text className="shrink font-regular text-sm text-button web:hyphens-none">{user.email}</Text>
          </View>
        </>
      ) : null}
    </Touchable>
  );
}
