/*
 * Holds what a customer fills in for a repeated payment, finds what is still wrong with it, and
 * words its terms for a receipt. Amount, period and count stay text as typed, and a draft adds
 * both parties, the reason and whether the secret is complete. A draft goes through `findFault`
 * before it is sent; `termRows` then describes the same values. Texts are looked up during the
 * call, so they follow the language of that moment.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import { dayText, startOfDay } from '@/bank/periods';
import { fieldLengthLimits } from '@/bank/validationRules';
import type { HavaleDestination } from '@/domain/pickers/HavaleTransferSlice';
import type { AccountDto } from '@/domain/records/records';
import { resourcesI18n, type TextKey } from '@/i18n';

/** By the bank's numbers. */
export const units = [
  { value: 1, fa: 'روز', en: 'Day' },
  { value: 2, fa: 'هفته', en: 'Week' },
  { value: 3, fa: 'ماه', en: 'Month' },
  { value: 4, fa: 'سال', en: 'Year' },
];

/** `periodCount` payments of `amount`, one in every `period` units of `periodTypeCode`. */
export type Form = {
  amount: string;
  startDate?: Date;
  periodCount: string;
  period: string;
  periodTypeCode?: number;
  description: string;
};

export const emptyForm: Form = { amount: '', periodCount: '', period: '', description: '' };

export type Draft = Form & {
  source: Partial<AccountDto>;
  destination: Partial<HavaleDestination>;
  isPinComplete: boolean;
  reasonCode?: string;
};

/** With `field`, that one is marked too. */
export type Fault = { text: string; field?: 'amount' | 'period' | 'description' | 'password' };

/** The first thing that keeps a draft from being registered. */
export function findFault(draft: Draft, now = new Date()): Fault | undefined {
  const { t } = resourcesI18n;
  const { source, destination, startDate } = draft;
  const missing = (name: TextKey, field?: Fault['field']) => ({
    text: t('validations.isRequired', { field: t(name) }),
    field,
  });

  if (!destination.number) return missing('common.destination');
  if (!source.number) return missing('common.source');
  // Both numbers are known to be filled here, so two missing numbers are reported as missing and
  // never as equal.
  if (source.number === destination.number) return { text: t('validations.sameSourceDestErrorMsg') };
  if (!draft.amount) return missing('common.amount', 'amount');
  if (!draft.period) return missing('transferMoney.frequency', 'period');
  if (!draft.periodCount) return missing('common.count');
  if (!draft.periodTypeCode) return missing('transferMoney.repetitiveUnit');
  if (!draft.description) return missing('common.description', 'description');
  if (!startDate) return missing('transferMoney.startDate');
  // The limit is the start of today, not `now`: at 15:00 a start date of 09:00 today still passes,
  // while one of yesterday doesn't.
  if (startDate < startOfDay(now))
    return { text: t('validations.isIncorrect', { field: t('transferMoney.startDate') }) };
  // The form's own fields come before the secret, so nobody is sent to the password while
  // something above it is empty. The minimum in the message depends on the kind of secret that the
  // source uses.
  if (!draft.isPinComplete) {
    const { name, min } = secretOf(source);
    return { text: t('validations.minimumIsWrong', { field: t(name), minimum: min }), field: 'password' };
  }
  return draft.reasonCode ? undefined : missing('transferMoney.paymentReason');
}

/** When and how often the money will move. */
export function termRows({ startDate, period, periodTypeCode, periodCount }: Form): ReceiptRow[] {
  const { t, language } = resourcesI18n;
  // A code that is unset or not in `units` gives empty unit names instead of an exception.
  const { fa, en } = units.find(({ value }) => value === periodTypeCode) ?? { fa: '', en: '' };
  // Period '2' with code 3 reads "Every 2 Months", and period '1' reads "Every 1 Month". The
  // Persian noun takes no plural after a number.
  const frequency = resourcesI18n.byLanguage(
    `هر ${period} ${fa} یکبار`,
    `Every ${period} ${en}${Number(period) > 1 ? 's' : ''}`,
  );
  return [
    { label: t('StandingOrder.firstPaymentDate'), value: startDate && dayText(startDate, language) },
    { label: t('StandingOrder.frequency'), value: frequency },
    { label: t('common.count'), value: periodCount },
  ];
}

/**
 * Type 1 means a one-time password; every other value, a missing one included, falls to the
 * account PIN. The name and the length limits come in one object, so a message can't mix the two
 * kinds.
 */
export const secretOf = ({ passwordType }: Draft['source']) =>
  passwordType === 1
    ? ({ name: 'common.otp', ...fieldLengthLimits.accountOtp } as const)
    : ({ name: 'common.accountPin', ...fieldLengthLimits.accountPin } as const);
