/*
 * Draws a vector through `react-native-svg` in a square of `size`; each path's `d` is its key.
 */
import Svg, { Path } from 'react-native-svg';
import { type DrawingProps, pathsOf } from './drawings';

export const Drawing = (props: DrawingProps) => (
  <Svg width={props.size} height={props.size} viewBox={props.drawing.viewBox}>
    {pathsOf(props).map((path) => (
      <Path key={path.d} {...path} />
    ))}
  </Svg>
);
