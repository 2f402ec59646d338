import { Text } from 'react-native';
import { Touchable } from '@/ui/press/Touchable';

export const ForgotPassword = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable hasText role="link" onPress={onPress} className="mb-3 self-end px-3">
    <Text className="text-right font-regular text-sm text-muted underline">{title}</Text>
  </Touchable>
);
