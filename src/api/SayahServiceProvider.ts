import { resourcesI18n } from '../i18n';
import { bankApi } from './bankApi';

export const SayahServiceProvider = {
  /** Whether an IBAN, given without its "IR", is the customer's own: the answer's `isSuccessful`. */
  checkIbanIsMine: (ibanNumber: string) =>
    bankApi.call({
      method: 'post',
      url: `Sayah/CheckData?lang=${resourcesI18n.language}`,
      params: { ibanNumber },
    }),
};
