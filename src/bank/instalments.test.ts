import { offeredAmount } from './instalments';

test.each([
  [{ delayRemain: '1000', wage: 200, penalty: '', amount: 5000000 }, '1200'],
  [{ delayRemain: 0, wage: 0, penalty: 0, amount: '5000000' }, '5000000'],
  [{ delayRemain: 0, wage: 0, penalty: 0 }, ''],
])('a loan that stands at %j is offered "%s"', (loan, amount) => {
  expect(offeredAmount(loan)).toBe(amount);
});
