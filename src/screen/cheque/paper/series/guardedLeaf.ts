import type { OfLeaf } from '../../reads';

/** A cheque, with how its account is asked for a PIN. */
export type GuardedLeaf = OfLeaf & { passwordType: number; tokenType: number; tokenSerial?: string };

export const accountOf = ({ accountNumber, passwordType, tokenType, tokenSerial }: Partial<GuardedLeaf>) => ({
  number: accountNumber,
  passwordType,
  tokenTypeId: tokenType,
  tokenSerial,
});
