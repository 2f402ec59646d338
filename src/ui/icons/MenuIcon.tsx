import { VectorShape } from '@/platform/pictures/VectorShape';

const bar = (top: number, length: number) => `M1.5 ${top}H${length - 1.5}a1.5 1.5 0 0 1 0 3H1.5a1.5 1.5 0 0 1 0 -3Z`;
const bars = [bar(1, 22), bar(8.5, 22), bar(16, 12)].join('');

export const MenuIcon = ({ color = '#449BC2' }: { color?: string }) => (
  <VectorShape outline={bars} area="0 0 22 20" width={22} height={20} color={color} />
);
