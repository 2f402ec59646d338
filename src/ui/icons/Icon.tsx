import { VectorShape } from '@/platform/pictures/VectorShape';
import { iconOutlines } from './iconOutlines';

export type IconName = keyof typeof iconOutlines;

interface Props {
  name: IconName;
  size?: number;
  color?: string;
}

export const Icon = ({ name, size = 24, color }: Props) => (
  <VectorShape outline={iconOutlines[name]} width={size} height={size} color={color} />
);
