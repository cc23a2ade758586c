/*
 * Joins the card's and the account's PIN blocks into one shape, so that the form need not care
 * which of them pays. The source's number decides between them, and both are tied to the bill's
 * identifiers and to the amount derived from the payment identifier.
 */
import { isCard } from '@/bank/bankDirectory';
import { calculateAmount } from '@/bank/bills';
import type { BillIds } from '@/domain/payees/bills/useBillIds';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useTranslation } from '@/i18n';

/** The card or account that pays. */
export type BillSource = {
  number: string;
  passwordType?: number;
  tokenTypeId?: number;
  tokenSerial?: string;
};

/** The PIN of whichever pays, for this very bill. */
export function useBillPin(chosen: BillSource | undefined, { billId, paymentId }: BillIds) {
  const source = useLatestRecord(chosen);
  const byCard = isCard(source?.number);
  const { t } = useTranslation();
  const payment = {
    service: 'BillPayment',
    amount: calculateAmount(paymentId),
    lackText: t('Harim.fillParams'),
  } as const;
  // Both PIN hooks run on every render, because hooks must keep their order. The one that does not
  // apply gets undefined as its source.
  const card = useCardPin({
    ...payment,
    card: byCard ? source?.number : undefined,
    destination: { BillId: billId, PaymentId: paymentId },
  });
  const account = useAccountPin({
    ...payment,
    account: byCard ? undefined : source,
    bill: { billId, paymentId },
    withoutType: 'hidden',
  });
  const { isComplete, clear, request } = byCard ? card : account;

  // A card's PIN is asked for in any case, while an account's block decides that for itself.
  return {
    byCard,
    card,
    account,
    isAsked: byCard || account.isAsked,
    isComplete,
    password: byCard ? card.cardInfo.pin2 : account.accountInfo.accountPin,
    type: byCard ? card.fields.onTypePin : account.fields.onType,
    request,
    clear,
  };
}

export type BillPin = ReturnType<typeof useBillPin>;
