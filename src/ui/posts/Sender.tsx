import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { MemberLine } from '@/api/PostRecord';
import { navigationService } from '@/navigation/navigationService';
import { useLanguageContext } from '@/texts/LanguageContext';
import { imagePath } from '@/ui/files/imagePath';
import { useCustomNavigation } from '@/ui/frame/useCustomNavigation';
import { Avatar } from '@/ui/people/Avatar';
import { fullName, leftToRight } from '@/ui/people/fullName';
import { PlaceLink } from '@/ui/press/PlaceLink';
import { Touchable } from '@/ui/press/Touchable';
import { timeAgo } from '@/ui/words/timeAgo';
import { UITextView } from '@/ui/words/UITextView';
import { useNow } from '@/ui/words/useNow';

interface Props {
  /** Missing for a member who has left. */
  sender?: MemberLine;
  date?: string;
  dateLabel?: string;
  kreiseName?: string;
  kreiseId?: string;
  pinToTop?: boolean;
  /** The size of the photo. */
  size?: number;
  /** At the right. */
  children?: ReactNode;
}

export function Sender({ sender = { _id: '' }, date, dateLabel, kreiseName, kreiseId, pinToTop, size = 32, children }: Props) {
  const { language, langId } = useLanguageContext();
  const { customNavigate, canNavigate } = useCustomNavigation();
  const name = fullName(sender);
  const age = useNow((now) => (date ? timeAgo(date, now, langId) : ''));
  const openProfile = () =>
    customNavigate('Details', { screen: 'Details', params: { userId: sender._id, receiver: sender, backRoute: navigationService.here() } });
  const toProfile = sender._id && canNavigate('Details') ? openProfile : undefined;
  const toKreise = () => customNavigate('KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId: kreiseId ?? '', backRoute: navigationService.here() } });
  const toKreiseHandler = kreiseId && canNavigate('KreisePostsStack') ? toKreise : undefined;

  return (
    <View className="flex-row items-center px-4 pt-2">
      <Touchable label={name} aria-hidden tabIndex={-1} onPress={toProfile} className="items-center" styles={{ marginLeft: Math.min(0, (size - 44) / 2) }}>
        <Avatar image={imagePath(undefined, sender.photo)?.uri} size={size} className="border-surface" />
      </Touchable>
      <View className="ml-1.5 mr-2 flex-1 pt-2">
        <UITextView selectable className="font-heading-bold text-sm text-touchable" style={leftToRight}>
          <PlaceLink onPress={toProfile}>{name}</PlaceLink>
          {kreiseName ? (
            <Text className="font-heading text-muted">
              {language.post.toKreise ? ` ${language.post.toKreise} ` : ' · '}
              <PlaceLink className="font-heading-bold text-button" onPress={toKreiseHandler}>{kreiseName}</PlaceLink>
            </Text>
          ) : null}
        </UITextView>
        <Text className="font-regular text-xs text-muted">
          {pinToTop && <Text className="font-medium">{language.post.pinned} </Text>}
          {dateLabel ? `${dateLabel} ` : ''}
          {age}
        </Text>
      </View>
      {children}
    </View>
  );
}
