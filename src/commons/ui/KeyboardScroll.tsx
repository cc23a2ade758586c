/*
 * Moves the focused field up while the keyboard is shown. Focus, a new layout and a new content
 * size all lead to `showField`, which compares the field's place in the content with the height
 * and offset the list last reported.
 */
import { type ComponentRef, type RefObject, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { useKeyboard } from '@/platform/keyboard';

const GAP = 100;

type Props = Pick<ScrollViewProps, 'bounces' | 'showsVerticalScrollIndicator' | 'children'> & {
  ref?: RefObject<ComponentRef<typeof ScrollView> | null>;
  /** Of what scrolls. */
  style?: StyleProp<ViewStyle>;
};

/** Scrolls the field in use a little clear of the keyboard, so that what follows it shows too. Its page must end at the keyboard. */
export function KeyboardScroll({ ref, style, children, ...props }: Props) {
  const { shown } = useKeyboard();
  const own = useRef<ComponentRef<typeof ScrollView>>(null);
  const list = ref ?? own;
  const content = useRef<ComponentRef<typeof View>>(null);
  const sight = useRef({ top: 0, height: 0 }).current;

  function showField() {
    if (!shown || !content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_x, top, _width, height) => {
      // The field's top is the limit, so that a tall field doesn't lose its beginning: with 400 in
      // sight, one at 500 that is 350 high gives 500, not 550.
      const y = Math.min(top, top + height + GAP - sight.height);
      // Scrolls down only; a field already high enough stays.
      if (y > sight.top) list.current?.scrollTo({ y });
    });
  }

  return (
    <ScrollView
      {...props}
      ref={list}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={showField}
      onFocus={showField}
      onLayout={({ nativeEvent }) => {
        // Stored first, because `showField` reckons with it.
        sight.height = nativeEvent.layout.height;
        showField();
      }}
      onScroll={({ nativeEvent }) => {
        sight.top = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={16}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: shown ? GAP : 0 }}
    >
      <View ref={content} collapsable={false} style={[{ flexGrow: 1 }, style]}>
        {children}
      </View>
    </ScrollView>
  );
}
