/*
 * Checks what the bank lookups make of an IBAN, a card number and a key. The card test first
 * confirms the key that a card number leads to, then uses that same key to look up the background
 * and the colours. Keys that go by an account have a test of their own, because some banks are
 * spelt differently there.
 */
import { settings } from '@/platform/settings';
import { BankUtilities, bankKeyTable, bankLogoDetails } from './bankUtilities';

/**
 * The bank's code has to follow two check digits, since the lookup reads the third to fifth
 * characters once "IR" is gone.
 */
const at = (code: string) => `26${code}0000000005519204471`;

// An undefined table makes the default parameter choose by the app's language, which is Persian
// here. Name and logo are looked up separately, so "022" is "Tose'e Ta'avon" by name but "Tose'e
// Taavon" by logo.
test.each([
  [at('056'), undefined, 'سامان', 'Saman'],
  [`IR${at('056')}`, 'EN', 'Saman', 'Saman'],
  [at('022'), 'EN', "Tose'e Ta'avon", "Tose'e Taavon"],
  [at('060'), 'EN', 'Gharz ol hasane mehr Iran', 'Mehr'],
  [at('069'), 'EN', 'Iran Zamin', 'Iranzamin'],
  [at('999'), 'EN', undefined, 'unknown_bank'],
  ['', 'FA', undefined, undefined],
] as const)('the bank of "%s" in the table %s', (iban, table, name, logo) => {
  expect(BankUtilities.getBankFromIban(iban, table)).toEqual({ name, logo });
});

// `look` gathers the last four columns in the order of the calls below. A bank can have a logo and
// still no background, as "585947" shows. Colours of six equal digits come out short, "#ffffff" as
// "#fff", while "#ffd400" stays whole.
test.each([
  ['603799', 'melli', 'melli/logo.png', 'melli/background.jpg', '#fff', '#000'],
  ['639347', 'pasargad', 'pasargad/logo.png', 'pasargad/background.jpg', '#ffd400', '#fff'],
  ['604932', 'sepah', 'sepah/logo.png', 'sepah/background.jpg', '#fff', '#000'],
  ['207177', 'ToseSaderat', 'ToseSaderat/logo.png', 'ToseSaderat/background.jpg', '#fff', '#000'],
  ['585947', 'middleEast', 'middleEast/logo.png', null, '#000', '#000'],
  ['936450', 'rafeMoghayeratSystem', 'unknown/logo.png', null, '#000', '#000'],
  ['502910', undefined, 'unknown/logo.png', null, '#000', '#000'],
  ['', '', 'unknown/logo.png', null, '#000', '#000'],
])('the key, pictures and colours of a card that begins "%s"', (card, key, ...look) => {
  expect(BankUtilities.getBankFromCard(card)).toBe(key);
  expect([
    BankUtilities.bankLogoFromCardNumber(card),
    BankUtilities.getBankBackground(key),
    BankUtilities.getBankNameTextColor(key),
    BankUtilities.getBankNumberTextColor(key),
  ]).toEqual(look);
});

test('the keys that go by an account are those of every bank with an IBAN code', () => {
  const { account } = bankKeyTable;
  expect(Object.keys(account)).toHaveLength(36);
  // These include all six banks whose account key differs from their card key, such as "078" with
  // "middleeast" instead of "middleEast".
  const codes = ['010', '021', '051', '020', '011', '022', '060', '061', '064', '069', '070', '078', '075'];
  expect(codes.map((code) => account[code])).toEqual([
    'iranCentralBank',
    'iranPostBank',
    'moaseseEtebariTose',
    'toseeSaderat',
    'sanatvaMadan',
    'toseTaavon',
    'gharzolhasaneMehrIran',
    'shahr',
    'gardeshgari',
    'iranzamin',
    'gharzolhasaneResalat',
    'middleeast',
    'moaseseEtebariMelal',
  ]);
});

// The bank's own prefix is recognised before the bins are consulted, so it needs no entry there.
// "000000" has none either and falls back to the unknown logo.
test.each([
  ['603799', { logo: 'melli/logo.png', logoType: 'BANK_LOGO' }],
  ['000000', { logo: 'unknown/logo.png', logoType: 'BANK_LOGO' }],
  [settings.ownCardPrefix, { logo: null, logoType: 'LOGO' }],
])('how the bank of the card %s is drawn', (card, look) => {
  expect(bankLogoDetails(card, { 603799: { key: 'melli' } })).toEqual(look);
});
