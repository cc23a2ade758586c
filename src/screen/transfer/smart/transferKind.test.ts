/*
 * Pins the rules that decide what kind of transfer two ends make, which way an IBAN transfer takes
 * and which of the ways the customer may choose. The tables sit on the edges of the bounds, and a
 * second table for IBANs removes one bound at a time. Two smaller tables check the limit without a
 * PIN and the wording of amounts.
 */
import { amountInWords } from '@/bank/persianWords';
import { settings } from '@/platform/settings';
import { noPinLimit } from '../form/noPinLimit';
import {
  chooseIbanType,
  type End,
  getDoTransactionType,
  getIbanState,
  getOperationType,
  isLoanDestination,
} from './transferKind';

/**
 * A loan can show itself by the mark `isLoan`, by the prefix of a card or, for an account, by the
 * target code. The loan card's prefix comes from the settings and is padded to sixteen digits, so
 * the case follows a change of the settings.
 */
const ends = {
  account: { type: 'account', key: '1204418530' },
  markedLoan: { type: 'account', key: '7700012345', isLoan: true },
  card: { type: 'card', key: '9900111234567896' },
  foreignCard: { type: 'card', key: '6104337812045597' },
  loanCard: { type: 'card', key: settings.loanCardPrefixes[0].padEnd(16, '1') },
  iban: { type: 'iban', key: 'IR820540102680020817909002' },
  nothing: { type: null, key: '' },
} satisfies Record<string, End>;

// Codes 1 and 2 mean a loan, with leading zeros ignored: "0001" makes an instalment and "0003" a
// plain transfer. For a card the code is ignored, so the foreign card with "0001" stays a card
// transfer. Without a loan, card and non-card don't mix.
test.each([
  ['account', 'account', '0003', 'account', 'Account_Transfer'],
  ['account', 'account', '0001', 'accountInstallment', 'Account_Installment'],
  ['card', 'account', '0002', 'cardInstallment', 'Card_Transfer'],
  ['account', 'markedLoan', null, 'accountInstallment', 'Account_Installment'],
  ['account', 'loanCard', null, 'accountInstallment', 'Account_Installment'],
  ['card', 'loanCard', null, 'cardInstallment', 'Card_Transfer'],
  ['card', 'foreignCard', '0001', 'card', 'Card_Transfer'],
  ['account', 'iban', null, 'iban', 'Account_PayaTransfer'],
  ['account', 'card', null, undefined, undefined],
  ['card', 'account', null, undefined, undefined],
  ['card', 'iban', null, undefined, undefined],
  ['nothing', 'markedLoan', null, undefined, undefined],
] as const)('%s to %s with target code %s is %s', (from, to, targetCode, expected, service) => {
  const type = getDoTransactionType(ends[from], ends[to], isLoanDestination(ends[to], targetCode));
  // An undefined type short-circuits, so pairs that can't be served expect undefined for the
  // service as well.
  expect([type, type && getOperationType(type, 'paya').serviceName]).toEqual([expected, service]);
});

describe('the way to an IBAN', () => {
  // The bounds mix numbers and strings on purpose of the type, which admits both. Satna begins
  // above its minimum: 100 offers Paya alone, 101 offers both.
  const bounds = {
    ...{ minPayaAmount: 10, maxPayaAmount: '200', minSatnaAmount: '100', maxSatnaAmount: 900 },
    ...{ instantPaymentMinAmount: 5, instantPaymentMaxAmount: 50 },
  };
  const both = [{ key: 'Account_PayaTransfer' }, { key: 'Account_ShetabTransfer' }];
  const services = { both, 'Paya only': both.slice(0, 1), none: null };

  // With 60 and no services, Paya is still offered because the amount fits, but the form wouldn't
  // pick it by itself. It is reached because 60 exceeds the 50 of instant payment. When nothing
  // fits, as with 901, the former way stays although it isn't offered.
  test.each([
    ['', 'both', 'pol', ''],
    ['4', 'both', 'pol', ''],
    ['5', 'both', 'pol', 'pol'],
    ['10', 'both', 'paya', 'paya pol'],
    ['50', 'both', 'paya', 'paya pol'],
    ['100', 'both', 'paya', 'paya'],
    ['101', 'both', 'satna', 'paya satna'],
    ['200', 'both', 'satna', 'paya satna'],
    ['900', 'both', 'satna', 'satna'],
    ['901', 'both', 'pol', ''],
    ['150', 'Paya only', 'paya', 'paya'],
    ['300', 'Paya only', 'pol', ''],
    ['60', 'none', 'paya', 'paya'],
  ] as const)(
    '"%s" with services %s turns instant payment into %s and offers "%s"',
    (amount, has, kind, offer) => {
      const state = getIbanState(amount, services[has], bounds);
      const offered = Object.entries(state.canChoose).flatMap(([name, isOn]) => (isOn ? name : []));
      expect([chooseIbanType(state, 'pol'), offered.join(' ')]).toEqual([kind, offer]);
    },
  );

  // A missing bound rules nothing out, yet the form no longer prefers that way. At 150 without
  // Satna's minimum both ways are open and the former one stays; at 300 without its maximum Paya
  // is too small, so the choice moves to Satna.
  test.each([
    ['150', 'minSatnaAmount', 'paya', 'paya', 'paya satna'],
    ['150', 'minSatnaAmount', 'satna', 'satna', 'paya satna'],
    ['300', 'maxSatnaAmount', 'paya', 'satna', 'satna'],
    ['50', 'maxSatnaAmount', 'pol', 'paya', 'paya pol'],
    ['150', 'maxPayaAmount', 'paya', 'satna', 'paya satna'],
    ['50', 'maxPayaAmount', 'satna', 'paya', 'paya pol'],
    ['50', 'minPayaAmount', 'pol', 'pol', 'paya pol'],
  ] as const)(
    'for "%s" without %s it leads from %s to %s, of "%s"',
    (amount, missing, before, kind, offer) => {
      // An empty string counts as a bound that hasn't been told, the same as null.
      const state = getIbanState(amount, both, { ...bounds, [missing]: '' });
      const offered = Object.entries(state.canChoose).flatMap(([name, isOn]) => (isOn ? name : []));
      expect([chooseIbanType(state, before), offered.join(' ')]).toEqual([kind, offer]);
    },
  );
});

test.each([
  ['internal', 1],
  ['paya', 2],
  ['satna', 3],
  ['pol', null],
] as const)('the limit without a PIN for %s is the first that is named for it', (kind, limit) => {
  const names = [
    'AccountTransferMoney',
    'PayaTransferMoney',
    'AccountSatnaOrCardShetabTransfer',
    'TransferMoney',
  ];
  // Each amount is the place in the list plus one, so the result tells which service was matched.
  const noPassLimits = names.map((serviceName, place) => ({ serviceName, amount: place + 1 }));
  // Instant payment finds no limit among these names and gives null, not the general
  // `TransferMoney` one.
  expect(noPinLimit({ noPassLimits }, kind)).toBe(limit);
});

// Ten rials make one toman, and a remainder is told in rials: 12005 is 1200 tomans and 5 rials. An
// empty amount gives no words.
test.each([
  ['', ''],
  ['7', 'هفت ریال'],
  ['10', 'یک تومان'],
  ['12005', 'یک هزار و دویست تومان و پنج ریال'],
])('"%s" in words', (amount, words) => expect(amountInWords(amount)).toBe(words));
