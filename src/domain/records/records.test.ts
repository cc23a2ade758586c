/*
 * Pins down in tables when a balance is offered for an item and which cards and accounts count as
 * loans.
 */
import { hasOnlyEnabled, hasService, loanDetector } from './records';

const service = (key: string, isEnabled = true) => ({ key, name: key, isEnabled });

// The second row is where the two rules part: one enabled service is enough for tabs, while a
// disabled one beside it rules out the older rows. Missing services offer nothing.
test.each([
  { services: [service('Balance')], tab: true, row: true },
  { services: [service('Balance'), service('Balance', false)], tab: true, row: false },
  { services: [service('Balance', false)], tab: false, row: false },
  { services: [service('Bill')], tab: false, row: false },
  { services: undefined, tab: false, row: false },
  { services: null, tab: false, row: false },
])('with $services a balance is offered by tabs: $tab, by older rows: $row', ({ services, tab, row }) => {
  expect(hasService({ services }, 'Balance')).toBe(tab);
  expect(hasOnlyEnabled({ services }, 'Balance')).toBe(row);
});

// An explicit `isOtherLoan: false` outweighs both a target code and a type that would otherwise
// speak for a loan. `accountTypeString` likewise goes before `typeString`.
test.each([
  ['card', { number: '9900117012345678' }, 'loanCard'],
  ['card', { number: '9900111234567896' }, null],
  ['account', { number: '1', isOtherLoan: true, targetCode: '0003' }, 'loanAccount'],
  ['account', { number: '1', isOtherLoan: false, targetCode: '0003', typeString: 'LO' }, null],
  ['account', { number: '1', targetCode: '0001' }, 'loanAccount'],
  ['account', { number: '1234567890123456' }, 'loanAccount'],
  ['account', { number: '1', accountTypeString: 'DE' }, 'loanAccount'],
  ['account', { number: '1', accountTypeString: 'G', typeString: 'LO' }, null],
  ['iban', { number: '1234567890123456' }, null],
])('%s %j: %s', (kind, entity, loan) => {
  expect(loanDetector(kind, entity)).toBe(loan);
});
