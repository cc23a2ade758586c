/*
 * Shows one transaction of a batch as a card: destination, amount and id, then whatever else the
 * row carries. The same card serves rows before and after the execution, so the optional fields of
 * `BatchRow` decide which parts appear.
 */
import { View } from 'react-native';
import { inRials } from '@/bank/amounts';
import { toFaDigit } from '@/bank/digits';
import { DropDown } from '@/commons/ktv/DropDown';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { card, Line } from '../pieces';
import type { ReceiptKey } from '../receipt/receiptActions';

type Cell = { value?: string | number | null; label?: string | null; type?: string | null };

/** One transaction of a batch. Before the execution it has a reason, afterwards an outcome and a receipt. */
export type BatchRow = Record<'dest' | 'amount' | 'transactionId', Cell> & {
  reason?: Cell;
  /**
   * Left undefined, it hides the whole outcome line; false still shows it, with `state` in red
   * instead of green.
   */
  isSuccess?: boolean;
  state?: string;
  /**
   * The receipt menu stands inside the outcome line, so this has no effect while `isSuccess` is
   * undefined.
   */
  transaction?: ReceiptKey;
};

type Props = { item: BatchRow; onReceiptPress: (transaction: ReceiptKey) => void };

export function BatchDetailItem({ item, onReceiptPress }: Props) {
  const { t } = useTranslation();
  const { dest, amount, transactionId, reason, isSuccess, state, transaction } = item;
  // The cell's own type picks the format: 'Amount' goes through `inRials`, everything else through
  // `toFaDigit`, where null or undefined becomes an empty text.
  const line = ({ label, value, type }: Cell) => (
    <Line label={label ?? ''} value={type === 'Amount' ? inRials(value) : toFaDigit(value ?? '')} />
  );
  return (
    <View style={[card, { paddingVertical: 8, paddingHorizontal: 14 }]}>
      {line(dest)}
      {line(amount)}
      {line(transactionId)}
      {reason?.value ? (
        <Text size={fonts.smallFont} color={colors.grayZambezi} style={{ marginVertical: 4 }}>
          {t('Cartable.reason', { reason: reason.value })}
        </Text>
      ) : null}
      {isSuccess !== undefined && (
        <Row style={{ minHeight: 32, justifyContent: 'space-between' }}>
          <Text size={fonts.smallFont} weight="Bold" color={isSuccess ? colors.green : colors.redLabel}>
            {state}
          </Text>
          {transaction && (
            <DropDown
              icon="more"
              size={24}
              data={[
                { title: t('Cartable.getTransactionReceipt'), onPress: () => onReceiptPress(transaction) },
              ]}
            />
          )}
        </Row>
      )}
    </View>
  );
}
