import { Icon } from '@/ui/icons/Icon';

interface Props {
  color?: string;
  stroke?: string;
  size?: number;
}

export const LikeThumbIcon = ({ color, stroke = 'black', size = 20 }: Props) =>
  color ? <Icon name="thumb-up" color={color} size={size} /> : <Icon name="thumb-up-outline" color={stroke} size={size} />;
