import { View, type ViewProps } from 'react-native';

export interface ArrowKeysProps extends ViewProps {
  /** Else an arrow key only leads to the next one, and a press chooses. */
  choose: boolean;
}

/** Around things of which one is chosen: radio rows, tabs. Phones have no arrow keys. */
export const ArrowKeys = ({ choose: _choose, ...view }: ArrowKeysProps) => <View {...view} />;
