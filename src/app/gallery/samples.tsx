import { type ComponentType, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';

/** What a file in `sections/` exports as `samples`: for each widget's name, the widget in its states. */
export type Samples = Record<string, ComponentType>;

/** One state of a widget, with a word on what it shows. */
export const State = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ gap: 4 }}>
    <Text size={11} color="#5c5c78" align="start">
      {name}
    </Text>
    {children}
  </View>
);

/** For what lies over the screen: a button that opens it. `scripts/gallery.mjs` presses every one. */
export function Opens({
  name,
  children,
}: {
  name: string;
  children: (isOpen: boolean, close: () => void) => ReactNode;
}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable testID="opens" onPress={() => setOpen(true)} style={{ paddingVertical: 8 }}>
        <Text weight="Bold" color="#00629b" align="start">
          {name}
        </Text>
      </Pressable>
      {children(isOpen, () => setOpen(false))}
    </>
  );
}
