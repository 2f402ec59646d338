import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { DrawerIcon } from '@/ui/DrawerIcon';
import { getConfig } from './config';

const { theme } = getConfig();

interface Props {
  user: UserProfile | null;
  userIsLoading: boolean;
  toProfileDetails: (userId: string) => void;
}

/** The member's own header; a press opens the page that others see. */
export function DrawerProfile({ user, userIsLoading, toProfileDetails }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!user?._id}
      className="mb-2 items-center border-b border-surface px-5 pb-4 active:opacity-60"
      onPress={() => user?._id && toProfileDetails(user._id)}
    >
      <View className="h-20 w-20 items-center justify-center overflow-hidden rounded-full border border-surface">
        {userIsLoading ? <ActivityIndicator size="large" color={theme.BUTTON_SECONDARY} /> : null}
      </View>
      {user?.name && user.email ? (
        <>
          <Text className="mt-2 text-center font-heading-bold text-[20px] text-touchable">
            {user.name} {user.lastname}
          </Text>
          <View className="flex-row items-center gap-2">
            <DrawerIcon name="envelopeIcon" width={17} height={13} fill="#9C9C9C" />
            <Text className="shrink font-regular text-[14px] text-button">{user.email}</Text>
          </View>
        </>
      ) : null}
    </Pressable>
  );
}
