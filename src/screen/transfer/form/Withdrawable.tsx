/*
 * Shows the balance of a form's source, or a button that asks for it. Nothing is kept here:
 * balance, loading and failure come from the caller, and a press just calls `reveal`. A balance
 * that is there wins over both flags.
 */
import { toFaDigit } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type Props = {
  balance: number | null;
  loading: boolean;
  /** Says so in place of the button's text; a press asks again. */
  hasFailed?: boolean;
  reveal: () => void;
};

/** A balance, or the button that asks for it. */
export function BalanceReveal({ balance, loading, hasFailed = false, reveal }: Props) {
  const { t } = useTranslation();
  // Compared with null because 0 is a balance too: an empty account shows its zero and not the
  // button.
  if (balance !== null)
    return (
      <Row style={{ gap: 4 }}>
        <Text size={fonts.smallFont} weight="Bold">
          {isolate(toFaDigit(balance, true))}
        </Text>
        <Text size={fonts.smallFont} color={colors.orangeTheme}>
          {t('common.rial')}
        </Text>
      </Row>
    );
  // While loading, the visible text is "...", but screen readers still get this label, with the
  // button marked as busy.
  const label = t(hasFailed ? 'listItem.invetoryError' : 'dashboard.cardAccountManagement.showBalance');
  const color = hasFailed ? colors.redError : colors.blue;
  return (
    <Pressable accessibilityLabel={label} aria-busy={loading} disabled={loading} hitSlop={8} onPress={reveal}>
      <Row style={{ gap: 6 }}>
        <Picture name="OpenEyeIcon" size={18} color={color} />
        <Text size={fonts.smallFont} color={color}>
          {loading ? '...' : label}
        </Text>
      </Row>
    </Pressable>
  );
}

/**
 * Fixed, so that the form below doesn't shift when the button gives way to the amount.
 */
export const WITHDRAWABLE_HEIGHT = 34;

/** The line under a form's source. */
export function Withdrawable(props: Props) {
  const { t } = useTranslation();
  return (
    <Row style={{ height: WITHDRAWABLE_HEIGHT, paddingHorizontal: 4, justifyContent: 'space-between' }}>
      <Text size={fonts.smallFont} color={colors.grayDarker}>
        {t('transferMoney.withdrawable')}:
      </Text>
      <BalanceReveal {...props} />
    </Row>
  );
}
