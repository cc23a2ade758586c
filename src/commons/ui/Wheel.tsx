import { type ComponentRef, memo, useCallback, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from './Text';
import { colors, themeColors } from './theme';

const ROW = 40;

/** Browsers know no `snapToInterval`. */
const snap = {
  list: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};

type RowProps = { text: string; at: number; color: string; size: number; onPress: (at: number) => void };

// A long wheel turns smoothly only if just the rows that change are drawn again.
const WheelRow = memo(({ text, at, color, size, onPress }: RowProps) => (
  <View style={[{ height: ROW, justifyContent: 'center' }, snap.row]}>
    <Text align="center" color={color} numberOfLines={1} onPress={() => onPress(at)} size={size}>
      {text}
    </Text>
  </View>
));

type Props = {
  items: string[];
  /** Where the wheel stands at first. Give it another `key` to put it elsewhere. */
  start?: number;
  /** Told while the wheel turns, so that what stands in the middle is what counts. */
  onChange: (index: number) => void;
  /** What the wheel chooses, for screen readers. */
  label: string;
} & WheelLook;

export type WheelLook = {
  height?: number;
  size?: number;
  /** Of the entry that is chosen. */
  color?: string;
  restColor?: string;
};

/** A column of texts that is turned with a finger, the mouse wheel or the arrow keys. */
export function Wheel({
  items,
  start = 0,
  onChange,
  label,
  height = 200,
  size = 18,
  color = colors.black,
  restColor = themeColors.disable,
}: Props) {
  const [index, setIndex] = useState(start);
  const first = useRef(start * ROW).current;
  const list = useRef<ComponentRef<typeof ScrollView>>(null);

  const turnTo = useCallback((at: number) => list.current?.scrollTo({ y: at * ROW }), []);
  // Browsers know no `contentOffset`.
  useLayoutEffect(() => list.current?.scrollTo({ y: first, animated: false }), [first]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser's last event may come when the wheel is gone: it would tell another place.
    if (!list.current) return;
    const turned = Math.round(nativeEvent.contentOffset.y / ROW);
    const at = Math.max(0, Math.min(turned, items.length - 1));
    if (at === index) return;
    setIndex(at);
    onChange(at);
  };

  return (
    <ScrollView
      ref={list}
      accessible
      accessibilityLabel={label}
      // Phones need it besides the properties below, which their lists pass over.
      accessibilityValue={{ min: 0, max: items.length - 1, now: index, text: items[index] }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      aria-valuemax={items.length - 1}
      aria-valuemin={0}
      aria-valuenow={index}
      aria-valuetext={items[index]}
      contentContainerStyle={{ paddingVertical: (height - ROW) / 2 }}
      contentOffset={{ x: 0, y: first }}
      decelerationRate="fast"
      onAccessibilityAction={({ nativeEvent }) =>
        turnTo(index + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      onScroll={follow}
      role="slider"
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      snapToInterval={ROW}
      style={[{ height, flex: 1 }, snap.list]}
      tabIndex={0}
    >
      {items.map((text, at) => (
        <WheelRow
          // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat, and rows keep their places
          key={at}
          text={text}
          at={at}
          color={at === index ? color : restColor}
          size={size}
          onPress={turnTo}
        />
      ))}
    </ScrollView>
  );
}
