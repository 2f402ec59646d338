import { VectorShape, type VectorShapeProps } from '@/platform/pictures/VectorShape';

const note = 'M268 0H354A122 122 0 0 0 448 122V210A208 208 0 0 1 354 178V350A161.5 161.5 0 1 1 213 190V279A74 74 0 1 0 268 350Z';

export const TikTokIcon = ({ size = 24, ...rest }: Partial<VectorShapeProps> & { size?: number }) => (
  <VectorShape outline={note} area="0 0 512 512" width={size} height={size} {...rest} />
);
