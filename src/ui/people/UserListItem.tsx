import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { MemberRow } from './MemberRow';

interface Props {
  image?: string;
  name: string;
  zorvName?: string;
  description?: string;
  /** Stands beside what `onPress` covers. */
  rightBlock?: ReactNode;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A member in a list that offers something to do with each. */
export const UserListItem = ({ image, zorvName, description, ...row }: Props) => (
  <MemberRow {...row} photo={image} lines={[zorvName, description]} oneLine />
);
