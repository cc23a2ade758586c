import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { frameWidth } from './Frame';
import { Layer } from './Layer';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';
import { colors } from './theme';
import { useAnchor } from './useAnchor';

export type MenuItem = { title: string; onPress: () => void };

type Props = Omit<PressableProps, 'onPress'> & {
  items: MenuItem[];
  /**
   * Where the list begins, counted from the upper left corner of the face; it never leaves the screen. Without
   * `left` it reaches from the face, which ends a row, to where the row begins. Without both it hangs under the
   * face and is as wide.
   */
  offset?: { top: number; left?: number };
  /** The list also opens when this turns true. */
  opens?: boolean;
  listStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const MENU_WIDTH = 170;
const ROW = 38;
const PADDING = 8;

/** A face, its children, that opens a short list of actions beside it. */
export function Menu({ items, offset, opens = false, listStyle, textStyle, disabled, ...face }: Props) {
  const { isRtl } = useTranslation();
  const { anchor, place, open, close } = useAnchor();

  const wasAsked = useRef(opens);
  const press = useEffectEvent(() => !disabled && open());
  useEffect(() => {
    if (opens && !wasAsked.current) press();
    wasAsked.current = opens;
  }, [opens]);

  const height = items.length * ROW + 2 * PADDING;
  const faceWidth = place?.width ?? 0;
  const width = offset ? MENU_WIDTH : faceWidth;
  const { top, left = isRtl ? 0 : faceWidth - width } = offset ?? { top: place?.height ?? 0 };
  const keepWithin = (start: number, length: number, end: number) =>
    Math.max(PADDING, Math.min(start, end - length - PADDING));

  return (
    <>
      <Pressable {...face} ref={anchor} aria-expanded={Boolean(place)} disabled={disabled} onPress={open} />
      <Layer isVisible={Boolean(place)} onClose={close} shade="transparent" position="fill">
        {place && (
          <View
            role="menu"
            style={[
              styles.list,
              {
                width,
                height,
                left: keepWithin(place.x + left, width, frameWidth()),
                top: keepWithin(place.y + top, height, Dimensions.get('window').height),
              },
              listStyle,
            ]}
          >
            {items.map(({ title, onPress }, index) => (
              <Pressable
                key={title}
                role="menuitem"
                onPress={() => {
                  close();
                  onPress();
                }}
                style={[styles.row, index > 0 && styles.line]}
              >
                <Text color={colors.black} numberOfLines={1} style={textStyle}>
                  {title}
                </Text>
              </Pressable>
            ))}
          </View>
        )}
      </Layer>
    </>
  );
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    paddingVertical: PADDING,
    paddingHorizontal: 5,
    borderRadius: 3,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #00000040',
  },
  row: { height: ROW, justifyContent: 'center', paddingHorizontal: 10 },
  line: { borderTopWidth: 1, borderTopColor: '#D9D9D9' },
});
