import { useState } from 'react';
import { addCommas, toPersian } from '../../../bank/digits';
import { numberInWords } from '../../../bank/persianWords';
import { useTranslation } from '../../../i18n';
import type { Alert, PlanInputs } from './plans';

/** Whole, grouped, and in Persian digits whatever the language. */
export const figure = (value: number) => toPersian(addCommas(Math.round(value)));

export type PlanForm = ReturnType<typeof usePlanForm>;

/** What both calculators ask for. Each adds its own rate. */
export function usePlanForm(firstAmount = '') {
  const { t } = useTranslation();
  const [personality, setPersonality] = useState<PlanInputs['personality']>('real');
  const [calcType, setCalcType] = useState<PlanInputs['calcType']>('seporde');
  const [period, setPeriod] = useState(6);
  const [repayment, setRepayment] = useState(24);
  const [amountInput, handleAmountChange] = useState(firstAmount);

  const amount = Number(amountInput);
  const words = [
    ...[numberInWords(amountInput), t('loan.rial'), t('loan.morvakEquivalent')],
    ...[numberInWords(amountInput.slice(0, -1)), t('loan.morvakToman')],
  ];

  return {
    inputs: { personality, calcType, period, repayment, amount },
    setPersonality,
    setCalcType,
    setPeriod,
    setRepayment,
    amountInput,
    handleAmountChange,
    amountInWords: amount >= 999 ? words.join(' ') : '',
    textOf: (alert?: Alert) => (alert ? t(alert.text, { amount: figure(alert.amount) }) : ''),
  };
}
