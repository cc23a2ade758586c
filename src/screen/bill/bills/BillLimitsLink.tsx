/*
 * Links to the limits of the bill's source: its number alone chooses between the card's and the
 * account's mode, and may be missing.
 */
import { isCard } from '@/bank/bankDirectory';
import { LimitsLink } from '@/domain/payees/LimitsLink';
import { useTranslation } from '@/i18n';

export function BillLimitsLink({ number = '' }: { number?: string }) {
  const { t } = useTranslation();
  return (
    <LimitsLink
      isCard={isCard(number)}
      accountOrCardNumber={number}
      transferType={t('Bill.BillPayment')}
      transferMode={isCard(number) ? 'Card_BillPayment' : 'Account_BillPayment'}
    />
  );
}
