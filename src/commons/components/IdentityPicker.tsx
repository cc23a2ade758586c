/*
 * Shows the chosen source or destination as a bar: its label with the number in Persian digits, or
 * the label alone in the middle while nothing is chosen. It keeps no state; pressing the bar or
 * the clear button only calls the parent, which passes the new choice back in.
 */
import { StyleSheet } from 'react-native';
import { getCardWithSeparator, toPersian } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { isolate } from '../ui/isolate';
import { PairRow } from '../ui/PairRow';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { cardShadowStyle, colors } from '../ui/theme';

type Props = {
  /** `key` is the number of the account, card or IBAN; none has been chosen without it. */
  selectedIdentity?: {
    key?: string | null;
    /**
     * Decides how the number is written: any type containing "card", in upper or lower case, gets
     * separators, and others show the number as it is.
     */
    type?: string | null;
    identityType?: 'source' | 'destination';
  } | null;
  onPress: () => void;
  showClear?: boolean;
  onClearPressed?: () => void;
  /** Holds the clear button only. */
  disabled?: boolean;
};

/** The bar that shows the chosen source or destination, and opens its picker. */
export function IdentityPicker({ selectedIdentity, onPress, showClear, onClearPressed, disabled }: Props) {
  const { t } = useTranslation();
  const { key, type, identityType } = selectedIdentity ?? {};
  // The label names the bar, and the clear button for screen readers, so a choice without an
  // `identityType` reads "unknown" in both.
  const label = identityType ? t(`common.${identityType}`) : 'unknown';
  // For example type "loanCard" with key 9900111234567896 gives 9900-1112-3456-7896, before the
  // digits are made Persian. A missing key ends as an empty text.
  const number = (type?.toLowerCase().includes('card') ? getCardWithSeparator(key) : key) ?? '';
  const name = (
    <Text weight="Bold" color={key ? colors.orangeScanCard : colors.white}>
      {label}
    </Text>
  );

  // The clear button is a sibling of the bar's press area, not inside it, so clearing does not
  // open the picker as well. `!!key` makes an empty key false, as a bare string may not stand
  // outside a `Text`.
  return (
    <Row style={styles.bar}>
      <Pressable onPress={onPress} style={{ flex: 1 }}>
        {key ? (
          <PairRow label={name} style={styles.face}>
            <Text color={colors.white} align="end" style={{ flexShrink: 1 }}>
              {isolate(toPersian(number))}
            </Text>
          </PairRow>
        ) : (
          <Row style={[styles.face, { justifyContent: 'center' }]}>{name}</Row>
        )}
      </Pressable>
      {showClear && !!key && (
        <Pressable
          accessibilityLabel={`${t('common.remove')} ${label}`}
          disabled={disabled}
          onPress={() => onClearPressed?.()}
          style={[styles.clear, disabled && { opacity: 0.4 }]}
        >
          <Picture name="RejectIcon" size={22} color={colors.orangeScanCard} />
        </Pressable>
      )}
    </Row>
  );
}

/**
 * `clear` is as tall as the least height of `face`, so the two line up on a bar of one line.
 */
const styles = StyleSheet.create({
  bar: { ...cardShadowStyle, borderRadius: 3, backgroundColor: colors.grayHeader },
  face: { minHeight: 44, paddingVertical: 4, paddingHorizontal: 12 },
  clear: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
