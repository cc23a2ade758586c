import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { SCREEN, useScreenWidth } from '@/platform/screen';
import { Layer } from './Layer';
import { colors } from './theme';

type Props = {
  isVisible: boolean;
  /** Asked for by the back key and by a tap beside the card; without it, only a button closes the dialog. */
  onClose?: () => void;
  /** What screen readers call the dialog. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export const useDialogWidth = () => useScreenWidth() - 64;

export const card = {
  maxHeight: SCREEN.height * 0.9,
  borderRadius: 15,
  backgroundColor: colors.white,
} as const;

/** The white card of the dialogs, in the middle of the screen. Screen readers say all of it at once. */
export function DialogCard({ isVisible, onClose, title, style, children }: Props) {
  const width = useDialogWidth();
  return (
    <Layer isVisible={isVisible} onClose={() => onClose?.()} accessibilityLabel={title}>
      <View role="alert" style={[card, { width }, style]}>
        <ScrollView contentContainerStyle={{ padding: 20, gap: 20 }}>{children}</ScrollView>
      </View>
    </Layer>
  );
}
