import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export type OverlayProps = { onBack: () => void; children: ReactNode };

/** A surface over the whole app, above those that were there before. */
export const Overlay = ({ onBack, children }: OverlayProps) => (
  <Modal
    transparent
    animationType="fade"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={onBack}
  >
    {children}
  </Modal>
);
