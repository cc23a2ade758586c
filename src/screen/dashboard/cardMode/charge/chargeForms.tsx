/*
 * Draws the two forms of mobile credit, which differ in the kind they hand to useCounterCharge.
 * Fields, readiness and the step to the confirmation come from that hook, and the caller lends the
 * mobile number. The voucher form puts a check of the count limit before the hook's own confirm.
 */
import { useEffect, useState } from 'react';
import { useContactsPermission } from '@/domain/payees/bills/useContactsPermission';
import { ChargeFields } from '@/domain/payees/ChargeFields';
import { getVoucherMaxCount } from '@/domain/pickers/inquiries';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { CounterForm } from '../CounterForm';
import { VOUCHER_COUNT } from './buyVoucher';
import { type SharedNumber, useCounterCharge } from './useCounterCharge';

/** Any amount within the bank's bounds, straight to the number. */
export function TopUp(shared: SharedNumber) {
  const form = useCounterCharge('topUp', shared);
  useContactsPermission();
  return (
    <CounterForm isReady={form.isReady} onConfirm={form.confirm}>
      <ChargeFields {...form.fields} />
    </CounterForm>
  );
}

/** One of the operator's vouchers, whose code comes on the receipt. */
export function PurchaseVoucher(shared: SharedNumber) {
  const { t, byLanguage } = useTranslation();
  const form = useCounterCharge('voucher', shared);
  // Holds until the limit is read, and stays if the reading fails, as the effect below drops the
  // error.
  const [maxCount, setMaxCount] = useState(50);

  useEffect(() => {
    getVoucherMaxCount(true).then(setMaxCount, () => {});
  }, []);

  function confirm() {
    const numberError = `${t('Voucher.shouldBeBetweenOneAnd')}${maxCount}${byLanguage(' باشد.', '')}`;
    // A limit of null lets the purchase through. With one voucher at a time only a limit below 1,
    // such as 0, stops it.
    if (maxCount !== null && maxCount < VOUCHER_COUNT) toastService.show(numberError, 2000, 'failure');
    else form.confirm();
  }

  return (
    <CounterForm isReady={form.isReady} onConfirm={confirm}>
      <ChargeFields {...form.fields} />
    </CounterForm>
  );
}
