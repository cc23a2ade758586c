/*
 * Offers the chosen operator's vouchers by their descriptions, passed through `toFaDigit` for
 * display, and reports the pick to the parent, which holds it.
 */
import { toFaDigit } from '@/bank/digits';
import type { Operator, VoucherEntry } from '@/bank/operators';
import { ListField } from '@/commons/ktv/ListField';
import { useTranslation } from '@/i18n';

type Props = {
  /**
   * Without an operator, or with one that has no vouchers, the list is empty and the field
   * disabled.
   */
  operator?: Operator;
  selectedVoucher?: VoucherEntry;
  onSelect: (voucher: VoucherEntry) => void;
};

/** One of the values that the operator sells. */
export function VoucherField({ operator, selectedVoucher, onSelect }: Props) {
  const { t } = useTranslation();
  return (
    <ListField
      placeholder={t('Voucher.cardType')}
      header={t('Voucher.selectCardType')}
      items={operator?.vouchers ?? []}
      chosen={selectedVoucher}
      nameOf={({ description }) => toFaDigit(description)}
      disabled={!operator?.vouchers?.length}
      onChoose={onSelect}
    />
  );
}
