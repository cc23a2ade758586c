import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { commonActions } from '@/state/slices/common';
import { untold } from '@/state/untold';
import { DialogCard } from '../ui/DialogCard';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';
import { useTimedOut } from '../ui/useTimedOut';

type Props = {
  title?: string;
  /** Takes the place of the store's text. */
  text?: string;
  /** Shows the alert whatever the store says. */
  showError?: boolean;
  cancelText?: string;
  /** Takes the place of putting the store's alert away. */
  onCancel?: () => void;
};

/**
 * The failure alert. One stands over the whole app: it shows the store's `errorText` while `showError` is
 * set there.
 */
export function FeedbackAlert({ title, text, showError, cancelText, onCancel }: Props) {
  const stored = useAppSelector((state) => state.common);
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const timedOut = useTimedOut(stored.errorText || undefined) && !stored.noticeTitle;
  const heading = stored.noticeTitle || title;

  const close = () => {
    if (stored.noticeTitle) untold.told();
    dispatch(commonActions.setShowError(false));
    dispatch(commonActions.setErrorText(''));
  };

  return (
    <DialogCard isVisible={showError || stored.showError} title={heading}>
      <View style={styles.heading}>
        <Text size={fonts.largFont} style={styles.text}>
          {heading}
        </Text>
        <Picture name="ExclamationMarkIcon" />
      </View>
      <Text weight="Light" color={colors.extraLight} style={styles.text}>
        {timedOut ? t('common.serverError') : text || stored.errorText}
      </Text>
      <Pressable hitSlop={10} onPress={onCancel ?? close} style={{ alignSelf: 'flex-start' }}>
        <Text color={colors.grayDarkBackground}>{cancelText || t('common.understood')}</Text>
      </Pressable>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  text: { flexShrink: 1, textAlign: 'right' },
});
