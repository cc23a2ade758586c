/*
 * Stacks the inputs of a charge, with the card's PIN last. Values and handlers come from
 * `useCharge` through the props, and nothing is stored here but a ref. The amount and the voucher
 * are drawn only where their props are given. Submitting the mobile number opens the operator
 * list.
 */
import { type ComponentProps, type ComponentRef, useRef } from 'react';
import { View } from 'react-native';
import { AmountField } from '@/commons/ktv/AmountField';
import type { TextInput } from '@/commons/ui/TextInput';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import { ChargeMobileField } from './ChargeMobileField';
import { OperatorField } from './OperatorField';
import type { useCharge } from './useCharge';
import { VoucherField } from './VoucherField';

type Props = ReturnType<typeof useCharge>['fields'] & { pin: ComponentProps<typeof CardPinFields> };

/** The fields of `useCharge`, and those of the PIN that pays. */
export function ChargeFields({ mobile, operator, amount, voucher, pin }: Props) {
  const { t } = useTranslation();
  // Ties two fields together: the amount takes it as its `next`, and the PIN fields receive it.
  const pinRef = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <View style={{ gap: 12 }}>
      <ChargeMobileField {...mobile} onSubmitEditing={operator.onOpen} />
      <OperatorField {...operator} />
      {amount && <AmountField {...amount} placeholder={t('Voucher.mablagh')} next={pinRef} />}
      {voucher && <VoucherField {...voucher} />}
      <CardPinFields {...pin} pinRef={pinRef} />
    </View>
  );
}
