/*
 * Asks the bank for an account's offers and for the loan it has earned, and brings the answers
 * into one shape. `readAccountInfo` turns the loose answer of `getAccountInfo` into a date and a
 * list of complete offers. `creditCalculate` is a thunk, as it also raises the alert when the
 * request fails.
 */
import type { CreditCalculation } from '@/api/answers/loans';
import { bankApi } from '@/api/bankApi';
import type { HttpResponse } from '@/api/http';
import type { CreditCalculateRequest } from '@/api/requests';
import type { Envelope } from '@/api/rows';
import { AccountServiceProvider } from '@/domain/records/services';
import { resourcesI18n } from '@/i18n';
import { alertFailure, askBank, failInItsWords } from '@/state/askBank';
import type { AppThunk } from '@/store';

/** `profit` is in percent a year, and may well be 0; `duration` is in months. */
export type CreditLoanType = { mcdsLoanTypeId: number; duration: number; profit: number };

/** Services of the bank differ in how they spell a field. */
type Loose = Record<string, unknown> | null | undefined;

/**
 * `Number` turns null and an empty string into 0, which would pass for a real profit of 0. Here
 * they become NaN, as undefined does anyway.
 */
const numberOf = (value: unknown) => (value === null || value === '' ? Number.NaN : Number(value));

/**
 * Anything but a list counts as empty. An offer with one unreadable number is dropped as a whole:
 * a duration of '12' is read as 12, but a profit of null removes its offer.
 */
const normalizeLoanTypes = (list: unknown): CreditLoanType[] =>
  (Array.isArray(list) ? list : [])
    .map((one: Loose) => ({
      mcdsLoanTypeId: numberOf(one?.mcdsLoanTypeId ?? one?.McdsLoanTypeId ?? one?.id ?? one?.Id),
      duration: numberOf(one?.duration ?? one?.Duration),
      profit: numberOf(one?.profit ?? one?.Profit),
    }))
    .filter((type) => Object.values(type).every(Number.isFinite));

/**
 * Looks for both spellings, at the top of the answer first and then in its `result`. ' 1398-01-15
 * ' becomes '1398/01/15', and a missing date becomes an empty string.
 */
export function readAccountInfo(answer: NonNullable<Loose>) {
  const result = answer.result as Loose;
  const opened = answer.OpeningDate || answer.openingDate || result?.OpeningDate || result?.openingDate || '';
  return {
    openingDate: String(opened).replaceAll('-', '/').trim(),
    loanTypes: normalizeLoanTypes(answer.types ?? answer.Types ?? result?.types ?? result?.Types),
  };
}

/**
 * The second callback words a refusal with the bank's own message, or with the general error text
 * if that is empty.
 */
const request = <Body extends Envelope>(ask: () => Promise<HttpResponse<Body>>) =>
  askBank(
    () => ask().catch(failInItsWords),
    (answer) => answer && (answer.message || resourcesI18n.t('common.error')),
  );

export const getAccountInfo = (accountNumber: string) =>
  request(() => AccountServiceProvider.getAccountInfo(accountNumber));

/** Anything but the bank's yes raises the alert. */
export const creditCalculate =
  (body: CreditCalculateRequest): AppThunk<Promise<CreditCalculation | undefined>> =>
  async (dispatch) => {
    // A failure handed back here is alerted and not thrown, so callers must be ready for
    // undefined. The result is taken from `result` if the answer has one, else the answer itself
    // is the result.
    const { said, failure } = await request(() => bankApi.creditCalculate(body));
    if (failure) dispatch(alertFailure(failure));
    return said?.result ?? said;
  };
