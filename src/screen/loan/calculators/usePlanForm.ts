import { useState } from 'react';
import { addCommas, toPersian } from '@/bank/digits';
import { numberInWords } from '@/bank/persianWords';
import { resourcesI18n, useTranslation } from '@/i18n';
import type { Alert, PlanInputs } from './plans';

/** Whole, grouped, and in Persian digits whatever the language. */
export const figure = (value: number) => toPersian(addCommas(Math.round(value)));

export const alertText = (alert?: Alert) =>
  alert ? resourcesI18n.t(alert.text, { amount: figure(alert.amount) }) : '';

/** What the fields that both calculators share read of either's hook. */
export type PlanForm = Omit<ReturnType<typeof usePlanForm>, 'inputs' | 'amountInWords'> & {
  amountPlaceholder: string;
  result: {
    deposit: number | null;
    amountInWords: string;
    alertMessage: string;
    personAlertMessage: string;
    /** The alert is shown at the field. */
    hasAmountError?: boolean;
  };
};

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

  const choices = { personality, calcType, period, repayment };

  return {
    ...choices,
    inputs: { ...choices, amount },
    setPersonality,
    setCalcType,
    setPeriod,
    setRepayment,
    amountInput,
    handleAmountChange,
    amountInWords: amount >= 999 ? words.join(' ') : '',
  };
}
