/*
 * Lays out two buttons of equal width, the confirming one first. Each has its own loading and
 * disabled flags, so one can be busy while the other still takes presses.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { colors } from '../ui/theme';
import { ActionButton } from './ActionButton';

type Props = {
  onSubmit: () => void;
  onCancel: () => void;
  /**
   * Missing or empty, this and `cancelText` fall back to the translated defaults.
   */
  submitText?: string;
  cancelText?: string;
  /** Holds for the first button only, as `loading` does. */
  disabled?: boolean;
  loading?: boolean;
  cancelLoading?: boolean;
  /**
   * Pales the label, while the button's faded background stays the same. The first button does the
   * opposite: `disabled` changes its background and leaves the label.
   */
  cancelDisabled?: boolean;
};

/** The foot of a form: go on, or cancel. */
export function ButtonsSection({
  onSubmit,
  onCancel,
  submitText,
  cancelText,
  disabled = false,
  loading,
  cancelLoading,
  cancelDisabled,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={{ width: '100%', flexDirection: 'row', gap: '4%' }}>
      <ActionButton
        label={submitText || t('common.confirmAndContinue')}
        onPress={() => onSubmit()}
        disabled={disabled}
        loading={loading}
        backgroundColor={disabled ? colors.orangeDisabled : colors.orageNew}
      />
      <ActionButton
        label={cancelText || t('common.cancel')}
        onPress={() => onCancel()}
        loading={cancelLoading}
        disabled={cancelDisabled}
        backgroundColor={colors.orangeFaded}
        labelColor={cancelDisabled ? colors.orangeDisabled : colors.orageNew}
      />
    </View>
  );
}
