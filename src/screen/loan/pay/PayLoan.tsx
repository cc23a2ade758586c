/*
 * Draws the payment form and keeps for itself just what concerns the screen: whether the reason
 * sheet is open, and two refs for moving the focus. The values, the checks and the moves to other
 * pages come from `usePayLoan`, which gets the route's parameters. The kind of the source shapes
 * the form: a card brings its own PIN fields and no reason, an account asks for a reason. The
 * confirm button is enabled by `isReady` and pays nothing yet; it starts a look-up of the loan
 * that leads to the confirmation page.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { numPadReturnType } from '@/bank/labels';
import { AmountField } from '@/commons/ktv/AmountField';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { Row } from '@/commons/ui/Row';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors } from '@/commons/ui/theme';
import { LimitsLink } from '@/domain/payees/LimitsLink';
import { PaymentEnd } from '@/domain/payees/loan/PaymentEnd';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { ReasonListActionSheet } from '@/domain/reasons/ReasonListActionSheet';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { PAYING_SERVICE } from './payLoanActions';
import { type PayLoanParams, usePayLoan } from './usePayLoan';

/** The form for an instalment of anybody's loan, paid from an own account or card. */
export default function PayLoan({ navigation, route }: PageProps<'payLoan', PayLoanParams>) {
  const { t } = useTranslation();
  // The route may carry no parameters. An empty object then leaves them undefined, and the form
  // starts with nothing chosen.
  const form = usePayLoan(route.params ?? {});
  const { source, dest, byCard, getAmountLoading, lookUp } = form;
  const [isReasonSelectorVisible, showReasons] = useState(false);
  // The amount field passes the focus on to one of these two. `CardPinFields` is mounted for a
  // card alone, so with an account `cardPinRef` would point at nothing.
  const cardPinRef = useRef<ComponentRef<typeof TextInput>>(null);
  const codeRef = useRef<ComponentRef<typeof TextInput>>(null);
  // A loan that came with the route can't be changed here. While the amount is being fetched the
  // field is locked as well, so the customer doesn't switch loans under a running request.
  const isDestFixed = route.params?.destSelected || getAmountLoading;

  return (
    <Screen>
      <BackHeader title={t('Loan.payNewLoan')} onBack={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <PaymentEnd placeholder={t('Loan.source')} number={source?.number} onPress={form.chooseSource} />
        <PaymentEnd
          placeholder={t('Loan.dest')}
          number={dest?.number}
          name={dest?.name}
          onPress={isDestFixed ? undefined : form.chooseDest}
        />
        <AmountField
          value={form.amount}
          onChange={form.setAmount}
          editable={Boolean(source) && !getAmountLoading}
          isLoading={getAmountLoading}
          returnKeyType={numPadReturnType()}
          next={byCard ? cardPinRef : codeRef}
        />
        {!byCard && (
          <ChoiceField
            placeholder={t('TransferScreen.reason')}
            value={form.reason?.name}
            icon="down-bar"
            onPress={() => {
              // Needed before the sheet opens: with `keyboardShouldPersistTaps="handled"` a tap on
              // this field doesn't close the keyboard by itself.
              Keyboard.dismiss();
              showReasons(true);
            }}
          />
        )}
        {(byCard || form.code.isAsked) && <View style={styles.separator} />}
        {byCard && <CardPinFields {...form.cardPin.fields} pinRef={cardPinRef} />}
        <AccountPinField {...form.code.fields} pinRef={codeRef} />
        <Row style={styles.links}>
          <LimitsLink
            isCard={byCard}
            accountOrCardNumber={source?.number}
            transferType={t('Loan.payLoan')}
            transferMode={PAYING_SERVICE[byCard ? 'card' : 'account']}
          />
          <FieldLink
            icon="statement"
            text={t('Loan.showLoanStatus')}
            disabled={!dest}
            onPress={form.showStatus}
          />
        </Row>
      </ScrollView>
      <KTVButton
        buttonText={t('main.confirm')}
        disable={!form.isReady}
        onPress={form.confirm}
        style={styles.button}
      />
      <ReasonListActionSheet
        isOpen={isReasonSelectorVisible}
        isDestinationMine={form.isLoanMine}
        onCancel={() => showReasons(false)}
        onSelect={form.setReason}
      />
      {lookUp.dialogs}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fields: { padding: 16, gap: 16 },
  separator: { height: 1, backgroundColor: colors.gray },
  links: { justifyContent: 'space-between' },
  button: { width: 'auto', margin: 16 },
});
