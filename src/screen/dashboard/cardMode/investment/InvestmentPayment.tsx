/*
 * Takes the amount of a subscription and the card's secrets, and adds both to the registration
 * gathered so far. The bounds come with the route and serve twice: for the notice above the field
 * and for the test in confirm. A broken bound is marked on the amount and stops the way to the
 * confirmation.
 */
import { type ComponentRef, useRef, useState } from 'react';
import type { InvestmentBounds } from '@/api/answers/counter';
import { findBrokenBound } from '@/bank/amounts';
import { toFaDigit } from '@/bank/digits';
import { AmountField } from '@/commons/ktv/AmountField';
import type { TextInput } from '@/commons/ui/TextInput';
import { useCounterPin } from '@/domain/counter/useSelectedCard';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { FormNotice, FormPage } from '../FormPage';
import { SourceCard } from '../SourceCard';
import type { Completed } from './registration';

type Props = PageProps<'dashbaoardInvestmentPayment', InvestmentBounds & { regParams: Completed }>;

export default function InvestmentPayment({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { min, max, coefficient, regParams } = route.params ?? {};
  const [amount, setAmount] = useState('');
  const [amountError, setAmountError] = useState('');
  // The bank has no service name of its own for the PIN of a subscription.
  const pin = useCounterPin({ service: 'TopUp', amount });
  const firstSecret = useRef<ComponentRef<typeof TextInput>>(null);

  // A bound that is missing or 0 gets no line, and with no lines the notice is left out. The least
  // amount is told only in the error of confirm.
  const criteria = [
    coefficient && `- مبلغ بایستی مضربی از ${toFaDigit(coefficient, true)} ریال باشد`,
    max && `- سقف مبلغ پذیره نویسی ${toFaDigit(max, true)} ریال است`,
  ].filter(Boolean);

  function confirm() {
    // With a coefficient of 1000, the amount 1000001 is within bounds of 1000000 and 50000000 but
    // no multiple, so it breaks the step. The other breaks share one message that names both ends.
    const broken = findBrokenBound(amount, { min, max, step: coefficient });
    if (broken === 'step') setAmountError(t('Investment.dividable', { divider: coefficient }));
    else if (broken) setAmountError(t('CardLessCash.amountInputError', { min, max }));
    // validate stands first, so the PIN is checked and marked even when the amount is already
    // refused.
    if (!pin.validate() || broken || !regParams) return;
    navigation.navigate('dashbaoardInvestmentConfirm', {
      regParams: { ...regParams, amount, cardInfo: pin.cardInfo },
    });
  }

  return (
    <FormPage
      title={t('Investment.registration')}
      isReady={amount !== '' && pin.isFilled}
      onConfirm={confirm}
    >
      <SourceCard />
      {criteria.length > 0 && <FormNotice text={criteria.join('\n')} isPersian />}
      <AmountField
        value={amount}
        errorMessage={amountError}
        onChange={(typed) => {
          setAmount(typed);
          // The error was about the former amount, and would otherwise stand beside the new one
          // until the next confirm.
          setAmountError('');
        }}
        next={firstSecret}
      />
      <CardPinFields {...pin.fields} firstRef={firstSecret} />
    </FormPage>
  );
}
