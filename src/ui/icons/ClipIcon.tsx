import { VectorShape } from '@/platform/pictures/VectorShape';
import { iconOutlines } from './iconOutlines';

interface Props {
  width?: number;
  height?: number;
  color?: string;
}

export const ClipIcon = ({ width = 24, height = 24, color = '#2671D1' }: Props) => (
  <VectorShape outline={iconOutlines.paperclip} width={width} height={height} color={color} />
);
