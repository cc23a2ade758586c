/*
 * Shows a bar of tabs and the content of the selected one; the selection itself belongs to the
 * caller. `Tabs` remembers which keys have been seen and gives the others null content, so a page
 * is built late and then stays mounted. Without `swipes` the pages are switched by `display`; with
 * it `Pager` lays them side by side in a scroll view. There control runs both ways: a new
 * `selected` scrolls to its page, while a scroll reports the page it nears through `onSight` and
 * the one it rests on through `onRest`.
 */
import { type ComponentRef, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { setCovered } from '@/platform/focus';
import { useScreenWidth } from '@/platform/screen';
import { frameWidth } from './Frame';
import { Pressable } from './Pressable';
import { Row } from './Row';
import { Text } from './Text';
import { colors, fonts } from './theme';

export type Tab<Key extends string = string> = { key: Key; title: string; content: ReactNode };

type Props<Key extends string> = {
  /** In reading order. */
  tabs: Tab<Key>[];
  selected: Key;
  /** Told of another tab only. */
  onSelect: (key: Key) => void;
  /** Told of every press on the bar, on the tab that is shown too. */
  onPress?: (index: number) => void;
  /** A swipe changes the tab too. */
  swipes?: boolean;
  /** Builds all tabs at once, not each when it is first seen. */
  eager?: boolean;
  /** The look for tabs that lie within another tab. */
  boxed?: boolean;
};

/** A bar of tabs over the rest of a page. A tab that has been built keeps what was done in it. */
export function Tabs<Key extends string>({
  tabs,
  selected,
  onSelect,
  onPress,
  swipes,
  eager,
  boxed,
}: Props<Key>) {
  // Keys are added and never taken out: without its key a page would get null content again and
  // lose its state.
  const [seen, setSeen] = useState([selected]);
  const see = (key: Key) => !seen.includes(key) && setSeen([...seen, key]);
  // Called while rendering, so a newly selected tab is built before anything is painted: React
  // repeats the render at once. The `includes` check in `see` keeps that from going round for
  // ever.
  see(selected);

  const select = (key: Key) => {
    // The pager can also report a rest on the tab that is already selected, as after a scroll it
    // made itself. That ends here, without closing the keyboard.
    if (key === selected) return;
    Keyboard.dismiss();
    onSelect(key);
  };
  // Smaller letters when a tab has less than 115 to itself: at a width of 360, three tabs get 120
  // each and keep the normal size, four get 90 and don't.
  const isTight = useScreenWidth() / tabs.length < 115;
  // A tab not yet seen stays in the list with null content, so that its empty page holds its place
  // and the offsets in `Pager` stay right.
  const built = tabs.map((tab) => (eager || seen.includes(tab.key) ? tab : { ...tab, content: null }));

  return (
    <View style={{ flex: 1 }}>
      <Row role="tablist" style={boxed ? styles.boxes : styles.bar}>
        {tabs.map(({ key, title }, index) => (
          <Pressable
            key={key}
            role="tab"
            aria-selected={key === selected}
            onPress={() => {
              select(key);
              onPress?.(index);
            }}
            style={
              boxed
                ? [styles.box, key === selected && { backgroundColor: colors.grayHeader }]
                : [styles.tab, key === selected && { borderBottomColor: colors.orangeTheme }]
            }
          >
            <Text
              weight={boxed || key === selected ? 'Bold' : 'Medium'}
              color={boxed ? colors.white : key === selected ? colors.darkText : colors.grayDarker}
              size={isTight ? fonts.smallFont : undefined}
              align="center"
              numberOfLines={2}
              style={styles.title}
            >
              {title}
            </Text>
          </Pressable>
        ))}
      </Row>
      {swipes ? (
        <Pager tabs={built} selected={selected} onSight={see} onRest={select} />
      ) : (
        built.map(({ key, content }) => (
          <View key={key} role="tabpanel" style={{ flex: 1, display: key === selected ? 'flex' : 'none' }}>
            {content}
          </View>
        ))
      )}
    </View>
  );
}

type PagerProps<Key extends string> = Pick<Props<Key>, 'tabs' | 'selected'> & {
  onSight: (key: Key) => void;
  onRest: (key: Key) => void;
};

/** Browsers tell no end of a scroll. */
const REST = 80;

function Pager<Key extends string>({ tabs, selected, onSight, onRest }: PagerProps<Key>) {
  const { isRtl } = useTranslation();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The function itself is passed, so React calls it for the first render only; `onLayout` then
  // puts the measured width in its place.
  const [width, setWidth] = useState(frameWidth);

  // Offsets count from the left, so the pages are turned round for Persian: with three tabs and a
  // width of 400, the first tab lies at 800 there and at 0 in English.
  const fromLeft = isRtl ? [...tabs].reverse() : tabs;
  const x = fromLeft.findIndex(({ key }) => key === selected) * width;
  // Also called when the content gets its size, since a scroll view can't move to a page that
  // isn't laid out yet.
  const showSelected = () => list.current?.scrollTo({ x, animated: false });
  // Runs before painting, so the old page doesn't flash up. It must depend on `x` alone: `onSight`
  // causes a render in the middle of a swipe, and scrolling back after that would undo the swipe.
  useLayoutEffect(showSelected, [x]);
  // A timer still running would otherwise call `onRest` after the pager is gone.
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = (offset: number) => {
    // Each event calls off the rest that an earlier one announced, so a swift swipe that passes
    // exactly over a page doesn't select it.
    clearTimeout(rest.current);
    const place = offset / width;
    // The page the scroll is heading for, seen from the selected one. With a width of 400 and the
    // selected page at 0, an offset of 120 gives ceil(0.3 - 0.01) = 1; with it at 800, an offset
    // of 680 gives floor(1.7 + 0.01) = 1. The 0.01 absorbs small deviations: 401 still means page
    // 1, not 2.
    const towards = fromLeft[offset > x ? Math.ceil(place - 0.01) : Math.floor(place + 0.01)];
    // An offset beyond either end points to no page.
    if (!towards) return;
    onSight(towards.key);
    const isBetween = Math.abs(place - Math.round(place)) > 0.01;
    if (!isBetween) rest.current = setTimeout(() => onRest(towards.key), REST);
  };

  return (
    <ScrollView
      ref={list}
      testID="tabPages"
      horizontal
      pagingEnabled
      bounces={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={showSelected}
      // A page that lies under another may be told a width of 0.
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      // And its offset is 0 too, though nobody has swiped.
      onScroll={({ nativeEvent: { layoutMeasurement, contentOffset } }) => {
        // Only a width of exactly 0 is passed over; an event without `layoutMeasurement` is
        // followed. In Persian an offset of 0 would otherwise lead to the last tab.
        if (layoutMeasurement?.width !== 0) follow(contentOffset.x);
      }}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={{ flex: 1 }}
    >
      {fromLeft.map(({ key, content }) => (
        <View
          key={key}
          ref={(view) => setCovered(view, key !== selected)}
          role="tabpanel"
          aria-hidden={key !== selected}
          style={{ width, height: '100%' }}
        >
          {content}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderBottomColor: colors.gray, backgroundColor: colors.white },
  title: { lineHeight: 19 },
  boxes: { marginTop: 12, marginHorizontal: 16, gap: 8 },
  box: {
    flex: 1,
    height: 54,
    justifyContent: 'center',
    borderRadius: 3,
    // White on it must stay legible.
    backgroundColor: `${colors.grayHeader}b3`,
  },
  tab: {
    flex: 1,
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
});
