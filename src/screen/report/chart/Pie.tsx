import { useRef, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { arcsOf, type Slice } from './charts';

type Props = {
  slices: Slice[];
  size: number;
  /** The colour behind the pie, which shows between the slices. */
  ground: string;
  selected?: Slice;
  /** With it the pie can be pressed and turned. A press beside the slices selects none. */
  onSelect?: (slice?: Slice) => void;
};

/** How far the selected slice stands out. */
const SHIFT = 13;
const HOLE = 0.4;
const RING = 0.45;
/** A finger that turns the pie by fewer degrees has only pressed it. */
const SLIP = 4;

export function Pie({ slices, size, ground, selected, onSelect }: Props) {
  const [rotation, setRotation] = useState(45);
  const grip = useRef({ angle: 0, rotation, hasTurned: false });
  const center = size / 2;
  const radius = center - (onSelect ? SHIFT : 0);
  const arcs = arcsOf(slices);

  function wedge(start: number, end: number, reach: number) {
    const at = (degrees: number) => {
      const angle = ((degrees + rotation) * Math.PI) / 180;
      return `${center + reach * Math.cos(angle)} ${center + reach * Math.sin(angle)}`;
    };
    // In two halves, since one arc can't be a whole circle.
    const rim = [(start + end) / 2, end].map((degrees) => `A${reach} ${reach} 0 0 1 ${at(degrees)}`).join('');
    return `M${at(start)}${rim}${slices.length > 1 ? `L${center} ${center}` : ''}Z`;
  }

  function placeOf({ nativeEvent }: GestureResponderEvent) {
    const [x, y] = [nativeEvent.locationX - center, nativeEvent.locationY - center];
    return { angle: (Math.atan2(y, x) * 180) / Math.PI, distance: Math.hypot(x, y) };
  }

  function turn(event: GestureResponderEvent) {
    const by = placeOf(event).angle - grip.current.angle;
    grip.current.hasTurned ||= Math.abs(by) > SLIP;
    if (grip.current.hasTurned) setRotation(grip.current.rotation + by);
  }

  function release(event: GestureResponderEvent) {
    if (grip.current.hasTurned) return;
    const { angle, distance } = placeOf(event);
    const degrees = (((angle - rotation) % 360) + 360) % 360;
    const isOnPie = distance > radius * HOLE && distance <= radius;
    onSelect?.(isOnPie ? arcs.find(({ end }) => degrees < end)?.slice : undefined);
  }

  return (
    <View
      testID="pie"
      onStartShouldSetResponder={() => Boolean(onSelect)}
      onResponderGrant={(event) => {
        grip.current = { angle: placeOf(event).angle, rotation, hasTurned: false };
      }}
      onResponderMove={turn}
      onResponderRelease={release}
      style={{ width: size, height: size }}
    >
      <View style={{ pointerEvents: 'none' }}>
        <Svg width={size} height={size}>
          {arcs.map(({ slice, start, end }) => (
            <Path
              key={start}
              d={wedge(start, end, slice === selected ? center : radius)}
              fill={slice.color}
              stroke={ground}
              // The gap must not swallow a thin slice.
              strokeWidth={Math.min(3, (end - start) / 4)}
              strokeLinejoin="round"
            />
          ))}
          <Circle cx={center} cy={center} r={radius * RING} fill="#f0f0f088" />
          <Circle cx={center} cy={center} r={radius * HOLE} fill="#f0f0f0" />
        </Svg>
      </View>
    </View>
  );
}
