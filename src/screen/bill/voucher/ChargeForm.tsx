import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AmountField } from '../../../commons/ktv/AmountField';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import type { TextInput } from '../../../commons/ui/TextInput';
import { ChargeMobileField } from '../../../domain/payees/ChargeMobileField';
import type { Charge } from '../../../domain/payees/chargeRows';
import { LimitsLink } from '../../../domain/payees/LimitsLink';
import { OperatorField } from '../../../domain/payees/OperatorField';
import { VoucherField } from '../../../domain/payees/VoucherField';
import { CardPinFields } from '../../../domain/pin/CardPinFields';
import { useTranslation } from '../../../i18n';
import { VoicePair } from '../VoicePair';
import { spokenOrder } from './spokenOrder';
import { useChargeForm } from './useChargeForm';

type Props = {
  type: Charge['type'];
  /** Whether its tab is the one on show: a hidden form has no microphone. */
  isShown: boolean;
  openVirtualAssistant?: boolean;
};

/** The form of a direct top-up, or of a voucher. */
export function ChargeForm({ type, isShown, openVirtualAssistant }: Props) {
  const { t } = useTranslation();
  const form = useChargeForm(type);
  const { isTopUp, checks, operators } = form;
  const pinRef = useRef<ComponentRef<typeof TextInput>>(null);

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <ChargeMobileField
          value={form.mobileNumber}
          onChange={form.setMobileNumber}
          errorMessage={checks.mobileNumberError}
          onSubmitEditing={operators.onOpen}
        />
        <View style={styles.fields}>
          <OperatorField {...operators} />
          {isTopUp ? (
            <AmountField
              placeholder={t('Voucher.mablagh')}
              value={form.amount}
              onChange={form.setAmount}
              errorMessage={checks.amountError}
              onSubmitEditing={() => pinRef.current?.focus()}
            />
          ) : (
            <VoucherField
              operator={operators.selectedOperator}
              selectedVoucher={form.selectedVoucher}
              onSelect={({ amount }) => form.setAmount(String(amount))}
            />
          )}
          <CardPinFields {...form.pin.fields} pinRef={pinRef} smsOnly />
        </View>
        <LimitsLink
          isCard
          accountOrCardNumber={form.selectedCard.number}
          transferType={t(isTopUp ? 'Voucher.topUp' : 'Voucher.purchaseVoucher')}
          transferMode={isTopUp ? 'Card_TopUp' : 'Card_PurchaseVoucher'}
        />
        <KTVButton buttonText={t('main.confirm')} disable={!form.isReady} onPress={form.confirm} />
      </ScrollView>
      {isShown && (
        <VoicePair
          order={spokenOrder(form)}
          password={form.voice}
          pin={{ ...form.pin, type: form.pin.fields.onTypePin }}
          openVirtualAssistant={openVirtualAssistant}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // The end stays clear of the floating microphone.
  content: { padding: 16, paddingTop: 24, paddingBottom: 80, gap: 8 },
  fields: { gap: 16 },
});
