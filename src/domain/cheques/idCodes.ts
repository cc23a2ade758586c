import type { TextKey } from '@/i18n';

type IdRule = { name: TextKey; minLength: number; maxLength: number };

/** For each kind of person: what its name is called, and how long its identifier is. */
export const mappedNameAndCodeMaxLength: Record<string, IdRule> = {
  1: { name: 'dashboard.cheque.fullName', minLength: 10, maxLength: 10 },
  2: { name: 'dashboard.cheque.companyName', minLength: 1, maxLength: 20 },
  3: { name: 'dashboard.cheque.fullName', minLength: 10, maxLength: 12 },
  4: { name: 'dashboard.cheque.companyName', minLength: 10, maxLength: 12 },
};
