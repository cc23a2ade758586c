import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '../ui/BottomSheet';
import { SheetHeader } from '../ui/SheetHeader';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

type Props = {
  isOpen?: boolean;
  title?: string;
  /** Called when the sheet has hidden itself. */
  onClose?: () => void;
  /** Nothing but a change of `isOpen` hides it. */
  locked?: boolean;
  showCloseButton?: boolean;
  /** Leaves the place of the close text empty. */
  closeIcon?: boolean;
  closeText?: string;
  children?: ReactNode;
};

/** A sheet that hides itself. It opens again when `isOpen` turns false and then true. */
export function Sheetalus({
  isOpen = false,
  title,
  onClose,
  locked = false,
  showCloseButton = true,
  closeIcon = false,
  closeText,
  children,
}: Props) {
  const [isVisible, setVisible] = useState(isOpen);
  useEffect(() => setVisible(isOpen), [isOpen]);

  const close = () => {
    if (locked) return;
    setVisible(false);
    onClose?.();
  };
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={close}
      canSwipe
      shade="rgba(0, 0, 0, 0.8)"
      style={styles.sheet}
      accessibilityLabel={title}
    >
      <SheetHeader
        end={showCloseButton && !closeIcon ? undefined : null}
        closeText={closeText}
        onClose={close}
      >
        <Text size={fonts.larggFont} weight="Bold" color={colors.grayDarker}>
          {title}
        </Text>
      </SheetHeader>
      {children}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    width: '95%',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    borderWidth: 1,
    borderColor: colors.grayDarkBorder,
    backgroundColor: 'rgba(255, 255, 255, 0.95)',
  },
});
