import { View, type ViewProps } from 'react-native';

export interface ArrowKeysProps extends ViewProps {
  /** An arrow key chooses the next element. Otherwise it only moves the focus. */
  choose: boolean;
  /** The number of elements in a row: the keys up and down lead to the next row. */
  columns?: number;
}

/** For elements of which one is chosen, such as tabs. Phones have no arrow keys. */
export const ArrowKeys = ({ choose: _choose, columns: _columns, ...view }: ArrowKeysProps) => <View {...view} />;
