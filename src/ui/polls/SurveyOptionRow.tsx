import { Text, View } from 'react-native';
import type { SurveyOption, Vote } from '@/api/PostRecord';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { imagePath } from '@/ui/files/imagePath';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/people/Avatar';
import { Touchable } from '@/ui/press/Touchable';
import { ResultBar } from './ResultBar';

const photoOf = ({ user }: Vote) => imagePath(undefined, typeof user === 'string' ? undefined : user?.photo)?.uri;

interface Props {
  option: SurveyOption;
  share: number;
  role: 'radio' | 'checkbox';
  isChosen: boolean;
  /** The vote is on its way. */
  isOpen: boolean;
  onPress: () => unknown;
}

export const SurveyOptionRow = ({ option: { title, voters = [] }, share, role, isChosen, isOpen, onPress }: Props) => (
  <Touchable hasText role={role} aria-checked={isChosen} onPress={onPress} className="gap-1.5">
    <View className="flex-row items-center gap-2">
      <View
        className={cn('h-6 w-6 items-center justify-center rounded-full border-2 border-border', isChosen && 'border-active bg-active', isOpen && 'opacity-60')}
      >
        {isChosen && <Icon name="check" size={16} color={theme.BACKGROUND} />}
      </View>
      <Text className="flex-1 font-regular text-sm text-text">{title}</Text>
      <View className="min-w-[60px] flex-row items-center justify-end gap-1">
        <View className="flex-row-reverse">
          {voters.slice(-3).map((vote, place) => (
            <Avatar key={place} image={photoOf(vote)} size={20} className={place > 0 ? '-mr-[11px]' : ''} />
          ))}
        </View>
        <Text className="font-regular text-sm text-muted">{voters.length}</Text>
      </View>
    </View>
    <ResultBar share={share} color={theme.ICON_PRIMARY} height={5} />
  </Touchable>
);
