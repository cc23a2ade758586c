/*
 * Checks which amount a loan offers and which amounts it accepts, with figures given as numbers,
 * as text or not at all.
 */
import { asksFor, offeredAmount } from './instalments';

// Anything overdue outweighs the instalment: 9000000 and 150000.5 offer "9150000", without the
// half rial, though the instalment is 50.
test.each([
  [{ delayRemain: '1000', wage: 200, penalty: '', amount: 5000000 }, '1200'],
  [{ delayRemain: 0, wage: 0, penalty: 0, amount: '5000000' }, '5000000'],
  [{ delayRemain: 0, wage: 0, penalty: 0 }, ''],
  [{ delayRemain: '9000000', penalty: 150000.5, amount: 50 }, '9150000'],
])('a loan that stands at %j is offered "%s"', (loan, amount) => {
  expect(offeredAmount(loan)).toBe(amount);
});

// Part of a debt may be paid, but an instalment only exactly.
test.each([
  [{ delayRemain: 200000, amount: 5000000 }, '5000000', false],
  [{ delayRemain: 9000000, amount: 5000000 }, '5000000', true],
  [{ delayRemain: 0, amount: '5000000' }, '5000000', true],
  [{ delayRemain: 0, amount: 5000000 }, '9000000', false],
])('a loan that stands at %j asks for %s: %s', (loan, amount, isAskedFor) => {
  expect(asksFor(loan, amount)).toBe(isAskedFor);
});
