/*
 * Collects a loan card, an amount and the PIN fields of the paying card, then looks the loan up
 * and opens the confirmation or the status page with the result. useCounterPin supplies the paying
 * card and validates the form, and useLoanLookUp does the asking and brings its own dialogs. The
 * form's state lives here, so the confirmation page is given clearForm to reset it.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { AmountField } from '@/commons/ktv/AmountField';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { Screen } from '@/commons/ktv/Screen';
import { Row } from '@/commons/ui/Row';
import type { TextInput } from '@/commons/ui/TextInput';
import { useCounterPin } from '@/domain/counter/useSelectedCard';
import { PaymentEnd } from '@/domain/payees/loan/PaymentEnd';
import { useLoanLookUp } from '@/domain/payees/loan/useLoanLookUp';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { showLack } from '@/domain/pin/dynamicPin';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CounterForm } from '../CounterForm';

/** An instalment of the loan that a loan card stands for, paid by the card in view. */
export default function PayLoan({ navigation }: PageProps<'dashboardLoan'>) {
  const { t } = useTranslation();
  const [selectedDest, setDest] = useState<{ number: string; cardName: string }>();
  const [amount, setAmount] = useState('');
  const pinRef = useRef<ComponentRef<typeof TextInput>>(null);
  // Undefined until a loan card is picked. The form's readiness, the status link and the PIN check
  // all depend on it.
  const number = selectedDest?.number;
  const pin = useCounterPin({
    service: 'CardInstallmentShetab',
    amount,
    destination: { TargetPan: number },
    // Without a loan card there is no TargetPan to give, so the lack is shown and the check fails.
    check() {
      if (!number) showLack();
      return Boolean(number);
    },
  });

  // The look-up and the confirmation page share this object, so the loan is looked up with the
  // same amount and card that are then shown for confirmation.
  const payInfo = { amount, cardInfo: pin.cardInfo };
  const lookUp = useLoanLookUp({ number, isCard: true, atCounter: true, payment: payInfo });

  function clearForm() {
    setDest(undefined);
    setAmount('');
    pin.clear();
  }

  function confirm() {
    if (!pin.validate()) return;
    // The loan exists only once the look-up succeeds, so the navigation waits in its callback.
    lookUp.toConfirm((desLoanInfo) =>
      navigation.navigate('dashboardConfirmLoan', { payInfo, desLoanInfo, clearForm }),
    );
  }

  return (
    <Screen>
      <BackHeader title={t('Dashboard.payLoan')} onBack={navigation.goBack} />
      <CounterForm isReady={Boolean(number) && pin.isFilled} onConfirm={confirm}>
        <PaymentEnd
          placeholder={t('Loan.dest')}
          number={number}
          name={selectedDest?.cardName}
          isMasked
          onPress={() => navigation.navigate('dashBoardCardLoanSelector', { onSelect: setDest })}
        />
        <AmountField value={amount} onChange={setAmount} maxDigits={9} next={pinRef} />
        <CardPinFields {...pin.fields} pinRef={pinRef} />
        <Row>
          <FieldLink
            icon="statement"
            text={t('Loan.showLoanStatus')}
            disabled={!number}
            onPress={() => lookUp.toShow((accountInfo) => navigation.navigate('loanStatus', { accountInfo }))}
          />
        </Row>
      </CounterForm>
      {lookUp.dialogs}
    </Screen>
  );
}
