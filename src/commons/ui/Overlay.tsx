import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export type OverlayProps = {
  label: string;
  sudden: boolean;
  /** Leaves the phone's keyboard as it is. A `Modal` closes it by itself. */
  keepsKeyboard: boolean;
  onBack: () => void;
  children: ReactNode;
};

/** A surface over the whole app, above those that were there before. */
export const Overlay = ({ label, sudden, onBack, children }: OverlayProps) => (
  <Modal
    transparent
    aria-label={label}
    animationType={sudden ? 'none' : 'fade'}
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={onBack}
  >
    {children}
  </Modal>
);
