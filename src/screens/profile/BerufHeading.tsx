import { Text } from 'react-native';

export const BerufHeading = ({ title }: { title: string }) => (
  <Text role="heading" aria-level={2} className="mt-2 text-center font-heading-bold text-lg text-text">{title}</Text>
);
