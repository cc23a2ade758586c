/*
 * Shows a list whose rows can be reordered by a long press and a drag. The pressed row starts the
 * drag, then the surrounding view takes the touch over at the first move and follows the finger.
 * The data stays as it is meanwhile: rows are only shifted on screen, and the parent reorders the
 * data when `onDrop` tells it to.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Pressable } from '@/commons/ui/Pressable';
import { cardShadowStyle, colors } from '@/commons/ui/theme';

/**
 * Used both as the row style's height and to turn finger distance into places, so rows must not
 * grow with their content.
 */
const ROW_HEIGHT = 52;

/**
 * Both are indexes into `data`: where the row was lifted, and where it would land now.
 */
type Drag = { from: number; to: number };

type Props<Item> = {
  data: Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  onPress: (item: Item) => void;
  /** What scrolls around the list must stand still meanwhile. */
  onDragging: (isDragging: boolean) => void;
  onDrop: (from: number, to: number) => void;
};

/** How far a row steps aside for the dragged one. */
function shiftOf(place: number, { from, to }: Drag) {
  // Dragging from 0 to 2 moves the rows at 1 and 2 up by 52; dragging from 2 to 0 moves those at 0
  // and 1 down by 52.
  if (place > from && place <= to) return -ROW_HEIGHT;
  return place < from && place >= to ? ROW_HEIGHT : 0;
}

/** Rows of one height. A long press lifts one, and it is dropped where the finger lets go. */
export function DragList<Item>({ data, keyOf, renderItem, onPress, onDragging, onDrop }: Props<Item>) {
  const [drag, setDrag] = useState<Drag>();
  const pulled = useRef(new Animated.Value(0)).current;
  /** Where the finger came down, and whether the list has taken it over from the row. */
  const touch = useRef({ y: 0, isTaken: false });

  const lift = (from: number) => {
    // Clears the distance left by the previous drag, or the row would jump as it is lifted.
    pulled.setValue(0);
    setDrag({ from, to: from });
    onDragging(true);
  };
  const putDown = () => {
    setDrag(undefined);
    onDragging(false);
  };
  const drop = () => {
    if (!drag) return;
    putDown();
    onDrop(drag.from, drag.to);
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (!drag) return;
    const { from } = drag;
    const rows = (nativeEvent.pageY - touch.current.y) / ROW_HEIGHT;
    // Keeps the row within the list, however far the finger goes. From place 0 of four, 78 points
    // down are 1.5 rows: the row is drawn 78 lower, and `to` rounds to 2.
    const place = Math.max(0, Math.min(from + rows, data.length - 1));
    pulled.setValue((place - from) * ROW_HEIGHT);
    // State changes only when the rounded place does; between those points the animated value
    // alone moves the row.
    if (Math.round(place) !== drag.to) setDrag({ from, to: Math.round(place) });
  };

  return (
    <View
      testID="dragList"
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        // The start is noted before any row is lifted, and a further touch during a drag leaves it
        // alone. Returning false lets the row's own press handling have the touch.
        if (!drag) touch.current = { y: nativeEvent.pageY, isTaken: false };
        return false;
      }}
      onMoveShouldSetResponderCapture={() => {
        // Moves are captured only once a row is lifted. Taking the touch over ends the row's
        // press, and `isTaken` tells its `onPressOut` not to drop the row then. If the finger
        // never moved, that same `onPressOut` is what puts the row down.
        touch.current.isTaken = drag !== undefined;
        return touch.current.isTaken;
      }}
      // True keeps Android's scroll view from taking the finger.
      onResponderGrant={() => true}
      onResponderMove={follow}
      onResponderRelease={drop}
      onResponderTerminationRequest={() => false}
      onResponderTerminate={putDown}
    >
      {data.map((item, place) => {
        const isLifted = drag?.from === place;
        const translateY = isLifted ? pulled : drag ? shiftOf(place, drag) : 0;
        return (
          <Animated.View
            key={keyOf(item)}
            testID={isLifted ? 'lifted' : undefined}
            style={[styles.row, isLifted && styles.lifted, { transform: [{ translateY }] }]}
          >
            <Pressable
              delayLongPress={300}
              onPress={() => onPress(item)}
              onLongPress={() => lift(place)}
              onPressOut={() => touch.current.isTaken || drop()}
              style={[styles.content, place < data.length - 1 && styles.separated]}
            >
              {renderItem(item)}
            </Pressable>
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, backgroundColor: colors.white, userSelect: 'none' },
  lifted: { ...cardShadowStyle, zIndex: 1, elevation: 4, shadowRadius: 6 },
  content: { flex: 1 },
  separated: { borderBottomWidth: 1, borderColor: colors.grayLightReceipt },
});
