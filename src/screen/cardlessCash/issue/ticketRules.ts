/*
 * Checks a ticket's mobile number, amount and receipt password and words what is wrong with them.
 * The bounds are passed in, so the form can use the bank's while a repeat uses the defaults.
 */
import type { CardlessConfig } from '@/api/answers/cardlessCash';
import { findBrokenBound } from '@/bank/amounts';
import { validationRules } from '@/bank/validationRules';
import { resourcesI18n } from '@/i18n';

/** In force until the bank has told its own, and for a repeat's password. */
export const defaultConfig: CardlessConfig = {
  maxAmount: '2000000',
  minAmount: '50000',
  amountRatio: '100000',
  maxPasswordLength: '12',
  minPasswordLength: '6',
};

// Each gives the empty text where nothing is wrong.

export const mobileNumberFault = (mobileNumber: string) =>
  validationRules.mobileNumber(mobileNumber) ? '' : resourcesI18n.t('CardLessCash.mobileNumberInputError');

/**
 * A broken step has its own message, with the divider. A broken minimum or maximum share one that
 * names both, 50000 and 2000000 with the defaults.
 */
export function amountFault(amount: string, { minAmount: min, maxAmount: max, amountRatio }: CardlessConfig) {
  const broken = findBrokenBound(amount, { min, max, step: amountRatio });
  if (broken === 'step')
    return resourcesI18n.t('CardLessCash.amountDivideInputError', { divider: amountRatio });
  return broken ? resourcesI18n.t('CardLessCash.amountInputError', { min, max }) : '';
}

/**
 * The rule takes the maximum before the minimum, both as text.
 */
export const receiptPasswordFault = (
  password: string,
  { minPasswordLength: min, maxPasswordLength: max }: CardlessConfig,
) =>
  validationRules.cardLessCashReceiptPassword(password, max, min)
    ? ''
    : resourcesI18n.t('CardLessCash.receiptPasswordInputError', { min, max });
