import Svg, { Path } from 'react-native-svg';

export interface VectorShapeProps {
  /** As in an SVG path. */
  outline: string;
  area?: string;
  width: number;
  height: number;
  color?: string;
}

export const VectorShape = ({ outline, area = '0 0 24 24', width, height, color = '#000' }: VectorShapeProps) => (
  <Svg width={width} height={height} viewBox={area}>
    <Path d={outline} fill={color} />
  </Svg>
);
