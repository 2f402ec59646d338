import { Text, View } from 'react-native';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

interface Props {
  question: string;
  answer: string;
  onPress: () => void;
}

/** Leads from the sign-in to the registration, and back. */
export const OtherWay = ({ question, answer, onPress }: Props) => (
  <View className="my-5 w-full items-center">
    <Text className="mb-2.5 text-center font-regular text-base text-text">{question}</Text>
    <ButtonBackground label={answer} buttonWidth="auto" containerStyle={{ minWidth: '40%' }} paddingVertical={16} onPress={onPress} />
  </View>
);
