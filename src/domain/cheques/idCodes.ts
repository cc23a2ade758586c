import { digitsIn } from '../../bank/digits';
import type { TextKey } from '../../i18n';

type IdRule = { name: TextKey; minLength: number; maxLength: number };

/** For each kind of person: what its name is called, and how long its identifier is. */
export const mappedNameAndCodeMaxLength: Record<string, IdRule> = {
  1: { name: 'dashboard.cheque.fullName', minLength: 10, maxLength: 10 },
  2: { name: 'dashboard.cheque.companyName', minLength: 1, maxLength: 20 },
  3: { name: 'dashboard.cheque.fullName', minLength: 10, maxLength: 12 },
  4: { name: 'dashboard.cheque.companyName', minLength: 10, maxLength: 12 },
};

/** The ASCII digits of a change. A code that is too long for a type chosen later can still be shortened. */
export const readIdCode = (text: string, former: string, maxLength = Number.POSITIVE_INFINITY) =>
  digitsIn(text, Math.max(maxLength, former.length));
