/*
 * Puts the caller's content into a dialog card with two buttons side by side below it, and holds
 * no state of its own. The owner decides through `isModalVisible` when the card goes; the three
 * handlers only report what the customer did.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DialogCard } from '../ui/DialogCard';
import { colors } from '../ui/theme';
import { KTVButton } from './KTVButton';

type Props = {
  isModalVisible: boolean;
  /**
   * The translated label steps in only for a missing text; an empty string is kept.
   */
  yesButtonText?: string;
  noButtonText?: string;
  onPressYes: () => void;
  onPressNo: () => void;
  /**
   * Called for closing by the card itself, apart from the second button's `onPressNo`.
   */
  onDismiss: () => void;
  /** What the first button began is under way. */
  confirmLoading?: boolean;
  children: ReactNode;
};

/** A question with a body of its own. */
export function SettingModal({
  isModalVisible,
  yesButtonText,
  noButtonText,
  onPressYes,
  onPressNo,
  onDismiss,
  confirmLoading,
  children,
}: Props) {
  const { t } = useTranslation();
  return (
    <DialogCard isVisible={isModalVisible} onClose={onDismiss}>
      {children}
      <View style={{ flexDirection: 'row-reverse', gap: 16 }}>
        <KTVButton
          buttonText={yesButtonText ?? t('Settings.confirm')}
          loading={confirmLoading}
          onPress={onPressYes}
          style={{ flex: 1 }}
        />
        <KTVButton
          buttonText={noButtonText ?? t('Settings.cancel')}
          color={colors.orangeTheme}
          disable={confirmLoading}
          onPress={onPressNo}
          style={{ flex: 1 }}
        />
      </View>
    </DialogCard>
  );
}
