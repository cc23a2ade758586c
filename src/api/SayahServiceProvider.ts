import { bankApi } from './bankApi';

export const SayahServiceProvider = {
  /** Whether an IBAN, given without its "IR", is the customer's own: the answer's `isSuccessful`. */
  checkIbanIsMine: (ibanNumber: string) => bankApi.checkIbanIsMine(ibanNumber),
};
