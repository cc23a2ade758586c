import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '../../i18n';
import { setCovered } from '../../platform/focus';
import { SCREEN } from '../../platform/screen';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { colors } from '../ui/theme';

type Props<Item> = {
  data: Item[];
  /** `alone` is true for an item that is the only one, which can be drawn larger. */
  renderItem: (record: { item: Item; index: number }, alone?: boolean) => ReactNode;
  /** Which item is chosen: the one in the middle. */
  index: number;
  /** Told when the row has come to rest on another item. */
  setIndex: (index: number) => void;
};

const STEP = SCREEN.width - 108;

/** Items drawn on each side of the one in the middle: as many as a swipe may pass. */
const AROUND = 3;

/** Browsers tell no end of a scroll. */
const REST = 120;

/** Browsers know no `snapToInterval`. */
const snap = {
  list: { scrollSnapType: 'x mandatory' } as ViewStyle,
  item: { scrollSnapAlign: 'center' } as ViewStyle,
};

/** A row of items that runs from right to left in both languages; a swipe chooses one. */
export function Carousel<Item>({ data, renderItem, index, setIndex }: Props<Item>) {
  const { t, isRtl } = useTranslation();
  const list = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const restsAt = useRef<number>(undefined);
  const [middle, setMiddle] = useState(index);
  const last = data.length - 1;

  const keepWithin = (at: number) => Math.max(0, Math.min(at, last));
  const offset = (at: number) => (last - keepWithin(at)) * STEP;
  const turnTo = (at: number) => list.current?.scrollTo({ x: offset(at) });

  // Another item may also be chosen by the owner, and with the number of items their places change.
  const x = offset(index);
  useLayoutEffect(() => {
    if (x !== restsAt.current) {
      list.current?.scrollTo({ x, animated: false });
      setMiddle(index);
    }
    restsAt.current = undefined;
  }, [x, index]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser's last event may come when the row is gone: it would tell another place.
    if (!list.current) return;
    const at = keepWithin(last - Math.round(nativeEvent.contentOffset.x / STEP));
    setMiddle(at);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      if (at === index) return;
      restsAt.current = offset(at);
      setIndex(at);
    }, REST);
  };

  const first = keepWithin(middle - AROUND);
  const shown = data.slice(first, middle + AROUND + 1);

  if (last <= 0)
    return <View style={styles.row}>{data.length > 0 && renderItem({ item: data[0], index: 0 }, true)}</View>;
  return (
    <View style={styles.row}>
      <ScrollView
        ref={list}
        horizontal
        contentContainerStyle={styles.items}
        contentOffset={{ x, y: 0 }}
        decelerationRate="fast"
        onScroll={follow}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={STEP}
        // A browser turns the row by the arrow keys.
        tabIndex={0}
        style={[styles.list, snap.list]}
      >
        <Pressable
          accessibilityLabel={t('common.next')}
          // Out of sight it would turn the row back as soon as it had the keyboard's focus.
          tabIndex={index === 0 ? 0 : -1}
          onPress={() => turnTo(index + 1)}
          style={styles.arrow}
        >
          <Picture name="chevron-right" color={colors.orangeTheme} />
        </Pressable>
        <View style={{ width: first * STEP }} />
        {shown.map((item, place) => {
          const at = first + place;
          return (
            <View key={at} style={[styles.item, snap.item]}>
              <View ref={(view) => setCovered(view, at !== index)}>{renderItem({ item, index: at })}</View>
              {at !== index && (
                <Pressable
                  aria-hidden
                  tabIndex={-1}
                  onPress={() => turnTo(at)}
                  style={StyleSheet.absoluteFill}
                />
              )}
            </View>
          );
        })}
        <View style={{ width: (data.length - first - shown.length) * STEP }} />
        <Pressable
          accessibilityLabel={isRtl ? 'قبلی' : 'Previous'}
          tabIndex={index === last ? 0 : -1}
          onPress={() => turnTo(index - 1)}
          style={styles.arrow}
        >
          <Picture name="chevron-left" color={colors.orangeTheme} />
        </Pressable>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: ((SCREEN.width - 48) * 2) / 3, alignItems: 'center', justifyContent: 'center' },
  list: { width: SCREEN.width },
  items: { flexDirection: 'row-reverse', alignItems: 'center' },
  item: { width: STEP },
  // As wide as what is beside the chosen item.
  arrow: { width: (SCREEN.width - STEP) / 2, alignItems: 'center' },
});
