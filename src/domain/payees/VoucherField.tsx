import { useState } from 'react';
import { toFaDigit } from '../../bank/digits';
import type { Operator, VoucherEntry } from '../../bank/operators';
import { useTranslation } from '../../i18n';
import { ListField } from './ListField';

type Props = {
  operator?: Operator;
  selectedVoucher?: VoucherEntry;
  onSelect: (voucher: VoucherEntry) => void;
};

/** One of the values that the operator sells. */
export function VoucherField({ operator, selectedVoucher, onSelect }: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <ListField
      placeholder={t('Voucher.cardType')}
      header={t('Voucher.selectCardType')}
      items={operator?.vouchers ?? []}
      chosen={selectedVoucher}
      look={({ amount, description }) => ({ key: String(amount), text: toFaDigit(description) })}
      isOpen={isOpen}
      onOpen={() => setOpen(true)}
      onClose={(voucher) => {
        setOpen(false);
        if (voucher) onSelect(voucher);
      }}
    />
  );
}
