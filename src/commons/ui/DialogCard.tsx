import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SCREEN } from '../../platform/screen';
import { Layer } from './Layer';
import { colors } from './theme';

type Props = {
  isVisible: boolean;
  /** Asked for by the back key and by a tap beside the card; without it, only a button closes the dialog. */
  onClose?: () => void;
  children: ReactNode;
};

/** The white card of the dialogs, in the middle of the screen. */
export const DialogCard = ({ isVisible, onClose, children }: Props) => (
  <Layer isVisible={isVisible} onClose={onClose}>
    <View
      role="alertdialog"
      aria-modal
      style={{
        width: SCREEN.width - 64,
        padding: 20,
        gap: 20,
        borderRadius: 15,
        backgroundColor: colors.white,
      }}
    >
      {children}
    </View>
  </Layer>
);
