import { VectorShape, type VectorShapeProps } from '@/platform/pictures/VectorShape';

const cross = 'M2 0L10 7.6L18 0L20 1.9L12 9.5L20 17.1L18 19L10 11.4L2 19L0 17.1L8 9.5L0 1.9Z';

export const CloseIcon = ({ color = '#608B9D', width = 12, height = 11, ...rest }: Partial<VectorShapeProps>) => (
  <VectorShape outline={cross} area="0 0 20 19" width={width} height={height} color={color} {...rest} />
);
