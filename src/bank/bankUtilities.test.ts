import { getBankFromIban } from './bankUtilities';

const at = (code: string) => `26${code}0000000005519204471`;

test.each([
  [at('056'), undefined, 'سامان', 'Saman'],
  [`IR${at('056')}`, 'EN', 'Saman', 'Saman'],
  [at('022'), 'EN', "Tose'e Ta'avon", "Tose'e Taavon"],
  [at('060'), 'EN', 'Gharz ol hasane mehr Iran', 'Mehr'],
  [at('069'), 'EN', 'Iran Zamin', 'Iranzamin'],
  [at('999'), 'EN', undefined, 'unknown_bank'],
  ['', 'FA', undefined, undefined],
] as const)('the bank of "%s" in the table %s', (iban, table, name, logo) => {
  expect(getBankFromIban(iban, table)).toEqual({ name, logo });
});
