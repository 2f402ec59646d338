import { View } from 'react-native';
import { theme } from '@/platform/config';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import { mediaActions, type MediaKind } from '@/state/media/media';
import { useAppDispatch } from '@/state/store';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';

interface Props {
  owner: string;
  type: MediaKind | 'survey';
  /** The file's place in its list, from 0. */
  i: number;
  name: string;
  deleteSurvey?: () => void;
  className?: string;
}

export function DeleteButton({ owner, type, i, name, deleteSurvey, className }: Props) {
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const press = () => {
    if (type === 'survey') deleteSurvey?.();
    else dispatch(mediaActions.deleteAttachment({ owner, type, id: i }));
    ignoreNextTap(); // the next file moves under the finger
  };
  return (
    <Touchable
      label={`${spoken('remove')}: ${name}`}
      onPress={press}
      onLongPress={() => {}} // a long press drags the photo
      delayLongPress={300}
      className={cn('absolute right-0 top-0 z-10 items-end justify-start p-[7px]', className)}
    >
      <View className="rounded bg-white p-0.5">
        <Icon name="trash-can-outline" size={18} color={theme.ERROR_PRIMARY} />
      </View>
    </Touchable>
  );
}
