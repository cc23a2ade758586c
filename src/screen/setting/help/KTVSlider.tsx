/*
 * Lays columns out side by side in a horizontal scroller and keeps a row of dots in step with it.
 * Scroll events feed one animated value, and each dot derives its opacity from that value. A tap
 * on a dot only scrolls the list, so the dots light up by the same path as after a swipe. Page
 * width, snapping and dot positions all rest on one pitch and must keep sharing it.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { Animated, ScrollView, View, type ViewStyle } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { Pressable } from '@/commons/ui/Pressable';
import { colors, type Theme, themeColors, themed } from '@/commons/ui/theme';
import { useScreenWidth } from '@/platform/screen';

type Props<Item> = {
  /** The columns, each from top to bottom. */
  data: Item[][];
  renderItem: (item: Item) => ReactNode;
  theme?: Theme;
};

const ITEM_WIDTH = 80;
const PER_PAGE = 3;

/** Browsers know no `snapToInterval`. */
const snap = {
  list: { scrollSnapType: 'x mandatory' } as ViewStyle,
  page: { scrollSnapAlign: 'start' } as ViewStyle,
};

/** Pages of three columns. Their dots turn them too, since a mouse can't swipe. */
export function KTVSlider<Item>({ data, renderItem, theme }: Props<Item>) {
  const styles = styleConstructor(theme);
  const width = useScreenWidth();
  // Three columns leave four equal gaps, one before each column and one at the right edge. A width
  // of 360 gives (360 - 240) / 4 = 30.
  const gap = (width - PER_PAGE * ITEM_WIDTH) / (PER_PAGE + 1);
  // A page holds three columns, each with its left gap, so it is one gap narrower than the screen:
  // 330 at a width of 360. The list's right padding adds the missing gap, which lets the last page
  // scroll fully to its snap point.
  const pitch = width - gap;
  // Seven columns make three pages, the last with a single column; no columns make neither pages
  // nor dots.
  const pages = Array.from({ length: Math.ceil(data.length / PER_PAGE) }, (_, page) => page);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Kept in a ref, so scrolling moves the dots without rendering the slider again.
  const offset = useRef(new Animated.Value(0)).current;

  // A dot is fully lit at its own page and dark one pitch away. Halfway between two pages, at 165
  // of 330, both dots stand at 0.5. Without the clamp, pages further off would get an opacity
  // below 0.
  const lightOf = (page: number) =>
    offset.interpolate({
      inputRange: [(page - 1) * pitch, page * pitch, (page + 1) * pitch],
      outputRange: [0, 1, 0],
      extrapolate: 'clamp',
    });

  return (
    <>
      <ScrollView
        ref={list}
        horizontal
        contentContainerStyle={{ paddingRight: gap }}
        decelerationRate="fast"
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.x)}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={pitch}
        style={snap.list}
      >
        {pages.map((page) => (
          <View key={page} style={[{ width: pitch, flexDirection: 'row' }, snap.page]}>
            {data.slice(page * PER_PAGE, (page + 1) * PER_PAGE).map((column) => (
              <View key={data.indexOf(column)} style={{ width: ITEM_WIDTH, marginLeft: gap }}>
                {column.map(renderItem)}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {pages.map((page) => (
          <Pressable
            key={page}
            accessibilityLabel={toFaDigit(`${page + 1} / ${pages.length}`)}
            onPress={() => list.current?.scrollTo({ x: page * pitch })}
            style={{ padding: 8 }}
          >
            <View style={[styles.dot, { backgroundColor: colors.gray }]}>
              <Animated.View style={[styles.dot, { opacity: lightOf(page) }]} />
            </View>
          </Pressable>
        ))}
      </View>
    </>
  );
}

const styleConstructor = themed('stylesheet.commons.component.KTVSlider', {
  dots: { flexDirection: 'row', justifyContent: 'center', marginBottom: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: themeColors.secondaryColor },
});
