/*
 * Builds the labelled rows that receipts of an opening are put together from. dateRow gives one
 * row with day and time; accountRows gives a keyed set read from the opening's state, from which a
 * receipt picks its rows and may spread one to replace its value.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import { readMoment } from '@/bank/dates';
import { dayAndTimeText } from '@/bank/periods';
import type { Opening } from '@/domain/opening/openAccountSlice';
import { resourcesI18n } from '@/i18n';

/** Jalali in both languages; the present moment, unless a readable one is given. */
export function dateRow(moment = ''): ReceiptRow {
  const value = dayAndTimeText(readMoment(moment) ?? new Date(), 'fa');
  return { label: resourcesI18n.t('OpenAccount.dateAndTime'), value };
}

/** The rows from which the opening's receipts choose. */
export function accountRows({ seporde, receipt, nationalCode }: Opening) {
  const { t } = resourcesI18n;
  // An opening without a receipt yet falls back to the empty object, so each value becomes an
  // empty text instead of throwing, and the balance is not typed as an amount.
  const { accountNo, accountIBAN, balance } = receipt?.createAccountRseult ?? {};
  return {
    type: { label: t('OpenAccount.sepordeType'), value: seporde?.accountProfileName ?? '' },
    balance: { label: t('OpenAccount.balance'), value: balance ?? '', type: balance ? 'Amount' : undefined },
    nationalCode: { label: t('OpenAccount.nationalCode'), value: nationalCode },
    number: { label: t('OpenAccount.accountNumber'), value: accountNo ?? '' },
    iban: { label: t('OpenAccount.accountIBAN'), value: accountIBAN ?? '' },
    request: { label: t('OpenAccount.requestNumber'), value: receipt?.requestNumber ?? '' },
  } satisfies Record<string, ReceiptRow>;
}
