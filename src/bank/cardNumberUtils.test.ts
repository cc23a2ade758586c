/*
 * Checks the validation of card numbers and the search for a card among the user's own.
 */
import { isCardInUserCards, verifyCardNumber } from './cardNumberUtils';

// Only the first sixteen digits count, so a tail of 999 changes nothing, but separators are
// refused. For 4111111111111111 the doubled places give 8 + 14 and the others 8, in all 30, a
// multiple of ten.
test.each([
  ['4111111111111111', true],
  ['4111111111111111999', true],
  // Beyond what a floating-point number holds exactly.
  ['9900117233905185', true],
  ['9900117233905184', false],
  ['411111111111111', false],
  ['4111-1111-1111-1111', false],
  // These two have the right sum.
  ['6000000000000007', false],
  ['0111111111111119', false],
  ['', false],
  [undefined, false],
])('card %s is valid: %s', (card, isValid) => expect(verifyCardNumber(card)).toBe(isValid));

// Both sides are reduced to digits before they are compared. An empty wanted number matches
// nothing, not even a card without a number.
test.each([
  ['6104-3378 1204-5597', [{ number: '6104337812045597' }], true],
  [6104337812045597, [{ number: '6104-3378-1204-5597' }], true],
  ['6104337812045597', [{ number: '9900117233905185' }], false],
  ['6104337812045597', undefined, false],
  ['۶۱۰۴', [{ number: '' }], false],
  [undefined, [{}], false],
])('%s is one of %j: %s', (card, cards, isOwn) => expect(isCardInUserCards(card, cards)).toBe(isOwn));
