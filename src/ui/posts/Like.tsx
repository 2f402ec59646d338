import { Text, View } from 'react-native';
import type { LikeRecord } from '@/api/LikeRecord';
import { navigationService } from '@/navigation/navigationService';
import type { RouteName } from '@/navigation/Routes';
import { clearCommentsLikes, clearPostLikes } from '@/state/likes/likesActions';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { imagePath } from '@/ui/files/imagePath';
import { Avatar } from '@/ui/people/Avatar';
import { fullName } from '@/ui/people/fullName';
import { Touchable } from '@/ui/press/Touchable';
import { configDate } from '@/ui/words/configDate';
import { setTime } from '@/ui/words/setTime';

interface Props {
  like: LikeRecord;
  /** Called before the member's page opens. */
  onCloseModal?: () => void;
  /** Where the member's page leads back to. */
  route?: RouteName;
  showGuestEmail?: boolean;
}

/** Who liked something or voted for it. */
export function Like({ like, onCloseModal, route = 'Posts', showGuestEmail = false }: Props) {
  const { _id, photo, wohnort, zorv, email, inviter, date } = like;
  const { likeComponent: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const toProfileDetailsHandler = () => {
    onCloseModal?.();
    if (_id) navigationService.navigate('Details', { screen: 'Details', params: { userId: _id, route } });
    dispatch(clearPostLikes());
    dispatch(clearCommentsLikes());
  };
  const lines = [
    ...(wohnort && zorv ? [wohnort, zorv[0]?.zorvelname] : []),
    ...(email && inviter ? [showGuestEmail ? email : texts.externalGuest, texts.invitedBy(inviter)] : []),
    date && `${configDate(date)} ${setTime(date)}`,
  ];

  return (
    <Touchable hasText enabled={Boolean(zorv)} onPress={toProfileDetailsHandler} className="flex-row items-center justify-start px-4 py-2">
      <Avatar image={imagePath(undefined, photo)?.uri} size={60} />
      <View className="ml-3 flex-1">
        <Text selectable className="font-bold text-base text-text">{fullName(like)}</Text>
        {lines.filter(Boolean).map((line, place) => <Text key={place} className="font-regular text-sm text-muted">{line}</Text>)}
      </View>
    </Touchable>
  );
}
