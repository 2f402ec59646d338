import { Text, type TextProps } from 'react-native';
import { pressKeys } from '@/platform/press/pressKeys';

/** Words within a text that lead to another place of the app. */
export const PlaceLink = ({ onPress, ...text }: TextProps) => <Text {...text} {...(onPress && { ...pressKeys, role: 'link', onPress })} />;
