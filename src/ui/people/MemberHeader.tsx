import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { queryClient } from '@/api/queryClient';
import type { UserProfile } from '@/api/UserProfile';
import type { BackRoute } from '@/navigation/Routes';
import { theme } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { Afterwards } from '@/ui/frame/Afterwards';
import { imagePath } from '@/ui/files/imagePath';
import { LightboxView } from '@/ui/files/LightboxView';
import { Touchable } from '@/ui/press/Touchable';
import { Avatar } from './Avatar';
import { fullName, leftToRight } from './fullName';
import { profileImagePath } from './profileImagePath';
import { useMemberPage } from './useMemberPage';

interface Props {
  sender?: Pick<UserProfile, '_id' | 'name' | 'lastname' | 'photo' | 'zorv'>;
  route?: BackRoute;
  /** Replaces the way to the member's page, for a screen that lies on it. */
  onPress?: () => void;
  isMentoring?: boolean;
}

/** The photo can be opened once a large one is known to exist. */
function Photo({ photo, name }: { photo?: string; name: string }) {
  const spoken = useSpokenNames();
  const [shown, setShown] = useState(false);
  const { data: large, isLoading } = useQuery({
    queryKey: ['large photo', photo],
    queryFn: async () => (await profileImagePath('full', photo)) ?? null,
    enabled: Boolean(photo),
    staleTime: ({ state }) => (state.data ? Infinity : 0),
  }, queryClient);
  return (
    <>
      <Touchable label={`${spoken('picture')} ${name}`} disabled={!large} onPress={() => setShown(true)}>
        {isLoading ? (
          <View className="h-full w-full justify-center"><ActivityIndicator color={theme.BUTTON_SECONDARY} /></View>
        ) : (
          <Avatar image={imagePath(undefined, photo)?.uri} size={60} />
        )}
      </Touchable>
      <LightboxView images={large ? [large] : []} showImage={shown} showImageHandler={() => setShown(false)} />
    </>
  );
}

/** The member whom a chat, a request or a report is about. */
export function MemberHeader({ sender, route, onPress, isMentoring = false }: Props) {
  const toPage = useMemberPage(sender?._id, route);
  const openPage = onPress ?? toPage;
  if (!sender) return null;

  const name = fullName(sender);
  const unit = isMentoring ? undefined : sender.zorv?.[0]?.zorvelname;
  return (
    <View className="w-full flex-row items-center gap-3 rounded-t-card bg-background-primary px-4 py-2">
      <View className="h-[60px] w-[60px]"><Afterwards><Photo photo={sender.photo} name={name} /></Afterwards></View>
      {name || unit ? (
        <Touchable hasText disabled={!openPage} onPress={openPage} className="flex-1">
          <Text className="font-bold text-lg text-touchable" style={leftToRight}>{name}</Text>
          {unit ? <Text className="font-regular text-sm text-muted">{unit}</Text> : null}
        </Touchable>
      ) : null}
    </View>
  );
}
