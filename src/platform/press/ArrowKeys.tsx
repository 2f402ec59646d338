import { View, type ViewProps } from 'react-native';

export interface ArrowKeysProps extends ViewProps {
  /** An arrow key chooses the next one at once; else it only moves the focus there. */
  choose: boolean;
  /** How many stand in a row, if they fill several: up and down lead to the next row. */
  columns?: number;
}

/** Around things of which one is chosen: radio rows, tabs. Phones have no arrow keys. */
export const ArrowKeys = ({ choose: _choose, columns: _columns, ...view }: ArrowKeysProps) => <View {...view} />;
