/*
 * Joins the shared plan form to a rate of its own and works out the Morvak plan on every render,
 * so the result always fits the current inputs.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { morvak } from './plans';
import { alertText, usePlanForm } from './usePlanForm';

export function useMorvakCalculator() {
  const { t } = useTranslation();
  const { inputs, amountInWords, ...form } = usePlanForm();
  // Must be 15 or 23, the rates in the plan's table; with any other, a deposit earns nothing.
  const [rate, setRate] = useState(15);

  const { personality, calcType, period, repayment } = inputs;
  const { alert, ...amounts } = morvak(inputs, rate);
  const isFromDeposit = calcType === 'seporde';

  return {
    ...form,
    rate,
    setRate,
    amountPlaceholder: t(isFromDeposit ? 'loan.morvakDepositPlaceholder' : 'loan.morvakLoanPlaceholder'),
    result: {
      ...amounts,
      period,
      repayment,
      rate,
      amountInWords,
      alertMessage: alertText(alert),
      personAlertMessage: isFromDeposit && personality === 'legal' ? t('loan.morvakLegalPersonAlert') : '',
    },
  };
}
