import { type ComponentRef, type ReactNode, useRef } from 'react';
import { ScrollView, TextInput, View } from 'react-native';
import { useKeyboard } from '@/platform/keyboard';

const GAP = 100;

/** Scrolls the field in use a little clear of the keyboard, so that what follows it shows too. Its page must end at the keyboard. */
export function KeyboardScroll({ children }: { children: ReactNode }) {
  const { shown } = useKeyboard();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const content = useRef<ComponentRef<typeof View>>(null);
  const sight = useRef({ top: 0, height: 0 }).current;

  function showField() {
    if (!shown || !content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_x, top, _width, height) => {
      const y = Math.min(top, top + height + GAP - sight.height);
      if (y > sight.top) list.current?.scrollTo({ y });
    });
  }

  return (
    <ScrollView
      ref={list}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={showField}
      onFocus={showField}
      onLayout={({ nativeEvent }) => {
        sight.height = nativeEvent.layout.height;
        showField();
      }}
      onScroll={({ nativeEvent }) => {
        sight.top = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={16}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: shown ? GAP : 0 }}
    >
      <View ref={content} collapsable={false} style={{ flexGrow: 1 }}>
        {children}
      </View>
    </ScrollView>
  );
}
