import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useScreenWidth } from '@/platform/screen';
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
  borderRadius: 15,
  backgroundColor: colors.white,
} as const;

/** The white card of the dialogs, in the middle of the screen. Screen readers say all of it at once. */
export const DialogCard = ({ isVisible, onClose, title, ...content }: Props) => (
  <Layer isVisible={isVisible} onClose={() => onClose?.()} accessibilityLabel={title}>
    <Card {...content} />
  </Layer>
);

function Card({ style, children }: Pick<Props, 'style' | 'children'>) {
  const width = useDialogWidth();
  const maxHeight = useWindowDimensions().height * 0.9;
  return (
    <View role="alert" style={[card, { width, maxHeight }, style]}>
      <ScrollView contentContainerStyle={{ padding: 20, gap: 20 }}>{children}</ScrollView>
    </View>
  );
}
