import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { AmountField } from '../../../../commons/ktv/AmountField';
import type { TextInput } from '../../../../commons/ui/TextInput';
import { useContactsPermission } from '../../../../domain/payees/bills/useContactsPermission';
import { ChargeMobileField } from '../../../../domain/payees/ChargeMobileField';
import { OperatorField } from '../../../../domain/payees/OperatorField';
import { VoucherField } from '../../../../domain/payees/VoucherField';
import { getVoucherMaxCount } from '../../../../domain/pickers/inquiries';
import { CardPinFields } from '../../../../domain/pin/CardPinFields';
import { useTranslation } from '../../../../i18n';
import { toastService } from '../../../../platform/toastService';
import { CounterForm } from '../CounterForm';
import { VOUCHER_COUNT } from './buyVoucher';
import { type SharedNumber, useCounterCharge } from './useCounterCharge';

/** Any amount within the bank's bounds, straight to the number. */
export function TopUp(shared: SharedNumber) {
  const { t } = useTranslation();
  const form = useCounterCharge('topUp', shared);
  const pinRef = useRef<ComponentRef<typeof TextInput>>(null);
  useContactsPermission();
  return (
    <CounterForm isReady={form.isReady} onConfirm={form.confirm}>
      <Receiver form={form} />
      <AmountField
        {...form.amountField}
        placeholder={t('Voucher.mablagh')}
        onSubmitEditing={() => pinRef.current?.focus()}
      />
      <CardPinFields {...form.pin.fields} pinRef={pinRef} />
    </CounterForm>
  );
}

/** One of the operator's vouchers, whose code comes on the receipt. */
export function PurchaseVoucher(shared: SharedNumber) {
  const { t, isRtl } = useTranslation();
  const form = useCounterCharge('voucher', shared);
  const [maxCount, setMaxCount] = useState(50);

  useEffect(() => {
    getVoucherMaxCount(true).then(setMaxCount, () => {});
  }, []);

  function confirm() {
    const numberError = `${t('Voucher.shouldBeBetweenOneAnd')}${maxCount}${isRtl ? ' باشد.' : ''}`;
    if (maxCount !== null && maxCount < VOUCHER_COUNT) toastService.show(numberError, 2000, 'failure');
    else form.confirm();
  }

  return (
    <CounterForm isReady={form.isReady} onConfirm={confirm}>
      <Receiver form={form} />
      <VoucherField {...form.voucherField} />
      <CardPinFields {...form.pin.fields} />
    </CounterForm>
  );
}

const Receiver = ({ form }: { form: ReturnType<typeof useCounterCharge> }) => (
  <View style={{ gap: 8 }}>
    <ChargeMobileField {...form.mobileField} onSubmitEditing={form.operatorField.onOpen} />
    <OperatorField {...form.operatorField} />
  </View>
);
