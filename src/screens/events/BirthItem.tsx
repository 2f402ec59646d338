import { Text } from 'react-native';
import type { BirthdayEntry } from '@/api/events';
import { useLanguage } from '@/texts/LanguageContext';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { Touchable } from '@/ui/press/Touchable';

export function BirthItem({ user: { id, age = 0, name = '', lastname = '' } }: { user: BirthdayEntry }) {
  const { global } = useLanguage();
  return (
    <Touchable hasText onPress={useMemberPage(id)} className="rounded-card bg-background-primary px-4 py-3">
      <Text className="font-heading-bold text-base text-text">{global.birthday(age, name, lastname)}</Text>
    </Touchable>
  );
}
