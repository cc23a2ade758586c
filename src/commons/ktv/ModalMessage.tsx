/*
 * Shows one dialog in several variants: `type` picks the buttons, the colours of the heading and
 * whether the message may give way to a notice about a time-out. Visibility comes from the owner
 * alone; a button just calls its callback, so a callback that doesn't clear `isModalVisible`
 * leaves the dialog standing. The text goes through `useTimedOut`, and `forceMessage` then decides
 * between the outcome and the owner's own words.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { card, DialogCard } from '../ui/DialogCard';
import { Picture } from '../ui/Picture';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts, type Theme, themed } from '../ui/theme';
import { useTimedOut } from '../ui/useTimedOut';
import { KTVButton } from './KTVButton';

type Props = {
  isModalVisible?: boolean;
  /** "confirm" has the buttons Yes and No, "retry" has Retry and Dismiss, the others have OK. */
  type?: 'success' | 'confirm' | 'retry' | 'failure' | 'message';
  /**
   * Without a title the whole heading is left out, the badge included.
   */
  title?: string;
  message?: string | false | null;
  /** Shows the message just as it is, even after a request that ran out of time. */
  forceMessage?: boolean;
  /** OK or Dismiss was pressed. */
  onDismiss?: () => void;
  onRetry?: () => void;
  onPressYes?: () => void;
  onPressNo?: () => void;
  /**
   * Matters for "confirm" alone: Yes gets it as `loading` and No as `disable`, so that the answer
   * can't be changed while it is carried out.
   */
  confirmLoading?: boolean;
  /**
   * Comes after the themed container in the style array, so it wins where both set the same
   * property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  theme?: Theme;
};

/**
 * Types that aren't listed get the red fallback below: "failure", "retry" and "message".
 */
const titleColors: { [type: string]: string } = { success: '#058f00', confirm: '#EC6B06' };

const BLUE = '#0083CF';
const GRAY = '#707070';

const styleConstructor = themed('stylesheet.modalMessage.ModalMessage.ModalMessage', {
  container: card,
});

/** Reports a failure, asks or tells something. It closes only when its owner takes it away. */
export function ModalMessage({
  isModalVisible = false,
  type = 'failure',
  title,
  message,
  forceMessage = false,
  onDismiss,
  onRetry,
  onPressYes,
  onPressNo,
  confirmLoading = false,
  containerStyle,
  theme,
}: Props) {
  const { t, byLanguage } = useTranslation();
  const color = titleColors[type] ?? '#c20000';
  // Only "success" has the blue ground. The picture on it takes the title's colour instead, so a
  // failure is a red picture on orange.
  const badge = type === 'success' ? 'rgba(111, 185, 255, 0.21)' : 'rgba(236, 107, 6, 0.3)';

  // False, null and undefined all become an empty text, which lets an owner pass `condition &&
  // text`.
  const ownText = message || '';
  const isFailure = type === 'failure' || type === 'retry';
  // A hidden dialog and the types that report no failure hand over undefined instead of their
  // text. The hook is called even with `forceMessage`, since hooks must run in the same order at
  // each render; the choice is made where the text is drawn.
  const timedOut = useTimedOut(isModalVisible && isFailure ? ownText : undefined);
  const timeoutText = byLanguage(
    ' پاسخی از سرور در زمان مناسب دریافت نشد',
    "The server didn't respond in time",
  );
  const text = timedOut ? timeoutText : ownText;

  return (
    <DialogCard
      isVisible={isModalVisible}
      title={title}
      style={[styleConstructor(theme).container, containerStyle]}
    >
      {Boolean(title) && (
        <View style={styles.heading}>
          <Text size={fonts.largFont} weight="Bold" color={color} style={styles.title}>
            {title}
          </Text>
          <View style={[styles.badge, { backgroundColor: badge }]}>
            <Picture name="alert-circle" size={12} color={color} />
          </View>
        </View>
      )}
      <Text weight="Light" color={colors.black} style={{ textAlign: 'right' }}>
        {forceMessage ? ownText : text}
      </Text>
      {type === 'confirm' ? (
        <Row style={styles.buttons}>
          <KTVButton
            buttonText={t('main.yes')}
            loading={confirmLoading}
            onPress={() => onPressYes?.()}
            style={styles.half}
          />
          <KTVButton
            buttonText={t('main.no')}
            buttonTextColor={GRAY}
            disable={confirmLoading}
            onPress={() => onPressNo?.()}
            style={[styles.half, styles.outlined]}
          />
        </Row>
      ) : type === 'retry' ? (
        <View style={[styles.buttons, { flexDirection: 'row' }]}>
          <KTVButton
            buttonText={t('main.dismiss')}
            buttonTextColor={GRAY}
            onPress={() => onDismiss?.()}
            style={[styles.half, styles.outlined]}
          />
          <KTVButton
            buttonText={t('main.retry')}
            color={BLUE}
            onPress={() => onRetry?.()}
            style={styles.half}
          />
        </View>
      ) : (
        <KTVButton buttonText={t('main.ok')} color={BLUE} onPress={() => onDismiss?.()} />
      )}
    </DialogCard>
  );
}

/**
 * Two `half` buttons take 45% each, and `space-between` puts the remaining 10% of the row between
 * them.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  title: { flexShrink: 1, textAlign: 'right' },
  badge: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  buttons: { justifyContent: 'space-between' },
  half: { width: '45%' },
  outlined: {
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: GRAY,
    elevation: 0,
    shadowOpacity: 0,
  },
});
