import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { BottomSheet, type SheetProps } from './BottomSheet';
import { SheetHeader } from './SheetHeader';

export type HeadedSheetProps = {
  isVisible?: boolean;
  closeModal?: () => void;
  /** The title, at the reading start. */
  renderRight?: () => ReactNode;
  /** In place of the text that closes the sheet. */
  renderLeft?: () => ReactNode;
  closeText?: string;
  children?: ReactNode;
};
type Look = Pick<SheetProps, 'canSwipe' | 'shade' | 'style'>;

/** The sheet of the older pages: a line with title and close text above a short form. */
export function HeadedSheet({
  isVisible = false,
  closeModal,
  renderRight,
  renderLeft,
  closeText,
  children,
  ...look
}: HeadedSheetProps & Look) {
  const close = () => {
    Keyboard.dismiss();
    closeModal?.();
  };
  return (
    <BottomSheet {...look} isVisible={isVisible} onClose={close}>
      <SheetHeader end={renderLeft?.()} closeText={closeText} onClose={close}>
        {renderRight?.()}
      </SheetHeader>
      {children}
    </BottomSheet>
  );
}
