import type { ReactNode } from 'react';
import { BottomSheet } from '../ui/BottomSheet';

type SheetModalNewProps = {
  isOpen: boolean;
  onClose: () => void;
  /** Neither the back key nor a touch beside the sheet asks for closing. */
  lockedCancel?: boolean;
  children?: ReactNode;
};

/** The plain sheet of the newer pages. A swipe moves it, but it comes back. */
export const SheetModalNew = ({ isOpen, onClose, lockedCancel, children }: SheetModalNewProps) => (
  <BottomSheet
    isVisible={isOpen}
    onClose={(by) => by !== 'swipe' && !lockedCancel && onClose()}
    canSwipe
    shade="rgba(0, 0, 0, 0.4)"
    style={{ borderTopLeftRadius: 10, borderTopRightRadius: 10 }}
  >
    {children}
  </BottomSheet>
);
