import { Text, View } from 'react-native';
import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { checkProgressValue } from './checkProgressValue';

/** How complete the profile is. The text changes its colour where the filled part ends. */
export function ProfileScale() {
  const { profileCompletedLabel, profileCompletedGLabel } = useLanguage().profileDetails;
  const percent = checkProgressValue(useAppSelector(selectUser));
  const text = (colour: string) => (
    <Text className={cn('text-center font-heading-bold text-sm', colour)}>
      {profileCompletedLabel} {percent}% {profileCompletedGLabel}
    </Text>
  );
  return (
    <View className="min-h-[50px] w-full justify-center overflow-hidden rounded-[5px] bg-[#cfcfcf]">
      {text('text-text')}
      {percent > 0 && (
        <View aria-hidden className="absolute inset-y-0 left-0 overflow-hidden bg-icon" style={{ width: `${percent}%` }}>
          <View className="h-full justify-center" style={{ width: `${10_000 / percent}%` }}>{text('text-white')}</View>
        </View>
      )}
    </View>
  );
}
