import type { VectorShapeProps } from './VectorShape';

export const VectorShape = ({ outline, area = '0 0 24 24', width, height, color = '#000' }: VectorShapeProps) => (
  <svg aria-hidden width={width} height={height} viewBox={area} style={{ display: 'block', flexShrink: 0 }}>
    <path d={outline} fill={color} />
  </svg>
);
