/*
 * Joins the shared plan form to a fee rate and works out the Pelisa plan on every render, with
 * nothing stored but the inputs.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { pelisa } from './plans';
import { alertText, usePlanForm } from './usePlanForm';

export function usePelisaCalculator() {
  const { t } = useTranslation();
  // Starts with an amount, so a result shows at once: 1,000,000,000 for 6 months at 7.5 % gives a
  // loan of 450,000,000.
  const { inputs, amountInWords, ...form } = usePlanForm('1000000000');
  const [feeRate, setFeeRate] = useState(0);

  const { personality, period, repayment } = inputs;
  const { alert, hasAmountError = false, ...amounts } = pelisa(inputs, feeRate);

  return {
    ...form,
    feeRate,
    setFeeRate,
    amountPlaceholder: t('loan.pelisaAmountPlaceholder'),
    result: {
      ...amounts,
      period,
      repayment,
      feeRate,
      amountInWords,
      alertMessage: alertText(alert),
      personAlertMessage: personality === 'legal' ? t('loan.pelisaLegalPersonAlert') : '',
      hasAmountError,
    },
  };
}
