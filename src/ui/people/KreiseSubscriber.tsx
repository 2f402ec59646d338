import { Text, View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import type { RouteName } from '@/navigation/Routes';
import { imagePath } from '@/ui/files/imagePath';
import { Touchable } from '@/ui/press/Touchable';
import { Avatar } from './Avatar';
import { fullName } from './fullName';

interface Props {
  subscriber: Pick<UserProfile, '_id' | 'name' | 'lastname' | 'wohnort' | 'photo' | 'zorv'> & { firstname?: string };
  /** Closes the dialog that the row stands in. */
  onCloseModal?: () => void;
  /** Where the profile's back arrow leads. */
  route?: RouteName;
}

/** A member of a circle. A tap opens the profile. */
export function KreiseSubscriber({ subscriber, onCloseModal, route = 'KreiseStack' }: Props) {
  const { _id, firstname, name, lastname, wohnort, photo, zorv } = subscriber;
  const { status, zorvelname } = zorv?.[0] ?? {};
  const openProfile = () => {
    onCloseModal?.();
    navigationService.navigate('Details', { screen: 'Details', params: { userId: _id, route } });
  };

  return (
    <Touchable hasText onPress={openProfile} className="w-full flex-row items-start justify-start py-2">
      <Avatar image={photo ? imagePath('small', photo)?.uri : undefined} className="border-surface" />
      <View className="ml-3 shrink">
        <Text className="font-bold text-base text-text">{fullName({ name: firstname || name, lastname })}{status ? ` (${status})` : ''}</Text>
        <Text className="font-regular text-sm text-text">{wohnort}</Text>
        <Text className="font-regular text-sm text-text">{zorvelname}</Text>
      </View>
    </Touchable>
  );
}
