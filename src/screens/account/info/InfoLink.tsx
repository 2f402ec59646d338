import { Text, View, type ViewProps } from 'react-native';
import { TextLink } from '@/ui/press/TextLink';

interface Props extends ViewProps {
  link?: string;
  title?: string;
}

export const InfoLink = ({ link, title, ...block }: Props) => (
  <View {...block}>
    <Text className="font-regular text-base text-text">
      <TextLink address={link}>{title}</TextLink>
    </Text>
  </View>
);
