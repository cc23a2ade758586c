import { type ComponentRef, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/i18n';
import { setCovered } from '@/platform/focus';
import { useScreenWidth } from '@/platform/screen';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { colors } from '../ui/theme';

type Props<Item> = {
  data: Item[];
  /** `alone` is true for an item that is the only one, which can be drawn larger. */
  renderItem: (record: { item: Item; index: number }, alone?: boolean) => ReactNode;
  /** Which item is chosen: the one in the middle. */
  index: number;
  /** Told as soon as another item is nearest to the middle, while the row may still be moving. */
  setIndex: (index: number) => void;
  /** Unless given, that of a bank card as wide as the page. */
  minHeight?: number;
};

/** On each side of the chosen item. */
const MARGIN = 54;

/** Of an item that has others beside it. */
export const useItemWidth = () => useScreenWidth() - 2 * MARGIN;

/** Items drawn on each side of the one in the middle: as many as a swipe may pass. */
const AROUND = 3;

/** Browsers know no `snapToInterval`. */
const snap = {
  list: { scrollSnapType: 'x mandatory' } as ViewStyle,
  item: { scrollSnapAlign: 'center' } as ViewStyle,
};

/** A row of items that runs from right to left in both languages; a swipe chooses one. */
export function Carousel<Item>({ data, renderItem, index, setIndex, minHeight }: Props<Item>) {
  const { t, byLanguage } = useTranslation();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const width = useScreenWidth();
  const step = useItemWidth();
  const swipedTo = useRef<number>(undefined);
  /** A browser can't turn the row of a page that lies under another: that waits until it shows. */
  const isOutOfPlace = useRef(false);
  const last = data.length - 1;

  const keepWithin = (at: number) => Math.max(0, Math.min(at, last));
  const offset = (at: number) => (last - keepWithin(at)) * step;
  const turnTo = (at: number) => list.current?.scrollTo({ x: offset(at) });

  // Another item may also be chosen by the owner, and with the number of items their places change.
  const x = offset(index);
  // Doesn't follow a swipe: a phone would jump there from under the finger.
  const [start, setStart] = useState(x);
  useLayoutEffect(() => {
    if (x !== swipedTo.current) {
      list.current?.scrollTo({ x, animated: false });
      isOutOfPlace.current = list.current?.getScrollableNode?.()?.clientWidth === 0;
      setStart(x);
    }
    swipedTo.current = undefined;
  }, [x]);

  const catchUp = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!isOutOfPlace.current || nativeEvent.layout.width === 0) return;
    list.current?.scrollTo({ x, animated: false });
    isOutOfPlace.current = false;
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser's last event may come when the row is gone or hidden: it would tell another place.
    if (!list.current || isOutOfPlace.current || nativeEvent.layoutMeasurement.width === 0) return;
    const at = keepWithin(last - Math.round(nativeEvent.contentOffset.x / step));
    if (at === index) return;
    swipedTo.current = offset(at);
    setIndex(at);
  };

  const first = keepWithin(index - AROUND);
  const shown = data.slice(first, index + AROUND + 1);

  const row = [styles.row, { minHeight: minHeight ?? ((width - 48) * 2) / 3 }];

  if (last <= 0)
    return <View style={row}>{data.length > 0 && renderItem({ item: data[0], index: 0 }, true)}</View>;
  return (
    <View style={row}>
      <ScrollView
        ref={list}
        horizontal
        contentContainerStyle={styles.items}
        contentOffset={{ x: start, y: 0 }}
        decelerationRate="fast"
        onLayout={catchUp}
        onScroll={follow}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        // A browser turns the row by the arrow keys.
        tabIndex={0}
        role="group"
        style={[{ width }, snap.list]}
      >
        <Pressable
          accessibilityLabel={t('common.next')}
          // Pressed, it leaves the screen and would take the keyboard's focus along.
          tabIndex={-1}
          onPress={() => turnTo(index + 1)}
          repeats
          style={styles.arrow}
        >
          <Picture name="chevron-right" color={colors.orangeTheme} />
        </Pressable>
        <View style={{ width: first * step }} />
        {shown.map((item, place) => {
          const at = first + place;
          return (
            <View key={at} style={[{ width: step }, snap.item]}>
              <View ref={(view) => setCovered(view, at !== index)}>{renderItem({ item, index: at })}</View>
              {at !== index && (
                <Pressable
                  aria-hidden
                  tabIndex={-1}
                  onPress={() => turnTo(at)}
                  repeats
                  style={StyleSheet.absoluteFill}
                />
              )}
            </View>
          );
        })}
        <View style={{ width: (data.length - first - shown.length) * step }} />
        <Pressable
          accessibilityLabel={byLanguage('قبلی', 'Previous')}
          tabIndex={-1}
          onPress={() => turnTo(index - 1)}
          repeats
          style={styles.arrow}
        >
          <Picture name="chevron-left" color={colors.orangeTheme} />
        </Pressable>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6, alignItems: 'center', justifyContent: 'center' },
  items: { flexDirection: 'row-reverse', alignItems: 'center' },
  arrow: { width: MARGIN, alignItems: 'center' },
});
