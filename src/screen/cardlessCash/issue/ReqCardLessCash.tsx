/*
 * Lays out the form for a new ticket and leaves its state and rules to `useTicketForm`, whose
 * field objects are spread into the inputs. The card is picked on a page of its own. The button
 * stays disabled until the form is ready, and its press checks the values before the confirmation
 * page opens.
 */
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AmountField } from '@/commons/ktv/AmountField';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Picker } from '@/commons/ktv/Picker';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors } from '@/commons/ui/theme';
import { LimitsLink } from '@/domain/payees/LimitsLink';
import { MobileNumberField } from '@/domain/people/MobileNumberField';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import { ReceiptPasswordField } from './ReceiptPasswordField';
import { useTicketForm } from './useTicketForm';

type Input = ComponentRef<typeof TextInput>;

export function ReqCardLessCash() {
  const { t } = useTranslation();
  const form = useTicketForm();
  // Each ref goes to its own input and, as `next`, to the one before: mobile number, amount,
  // receipt password, PIN. A field put between two of them must be linked on both sides.
  const amountRef = useRef<Input>(null);
  const passwordRef = useRef<Input>(null);
  const pinRef = useRef<Input>(null);

  // With `handled`, a tap on a button while the keyboard is open reaches the button, instead of
  // only closing the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <View style={styles.fields}>
        <Picker placeholder={t('CardLessCash.cardNumber')} input={form.cardNumber} onPress={form.pickCard} />
        <MobileNumberField
          {...form.mobileNumber}
          placeholder={t('CardLessCash.mobileNumber')}
          next={amountRef}
        />
      </View>
      <View style={styles.fields}>
        <DashedSeprator color={colors.gray} style={styles.dashes} />
        <AmountField {...form.amount} Ref={amountRef} next={passwordRef} />
        <ReceiptPasswordField {...form.receiptPassword} Ref={passwordRef} next={pinRef} />
        <DashedSeprator color={colors.gray} style={styles.dashes} />
        <CardPinFields {...form.pin.fields} pinRef={pinRef} />
      </View>
      <LimitsLink
        isCard
        accountOrCardNumber={form.cardNumber}
        transferType={t('CardLessCash.cardLessCash')}
        transferMode="CardlessCash"
      />
      <KTVButton buttonText={t('main.confirm')} disable={!form.isReady} onPress={form.confirm} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingTop: 24, gap: 8 },
  fields: { gap: 16 },
  dashes: { marginHorizontal: 0, marginBottom: 0 },
});
