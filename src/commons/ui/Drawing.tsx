import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from './drawings';

export const Drawing = ({ drawing, size, color }: DrawingProps) => (
  <Svg width={size} height={size} viewBox={drawing.viewBox}>
    {drawing.paths.map(({ d, fill, stroke }) => (
      <Path
        key={d}
        d={d}
        fill={stroke ? 'none' : (color ?? fill)}
        fillRule="evenodd"
        stroke={stroke ? (color ?? fill) : 'none'}
        strokeWidth={stroke}
        strokeLinecap="round"
      />
    ))}
  </Svg>
);
