/*
 * Checks the three ways in which a destination counts as the customer's own: an account number, a
 * card number, or the bank's word. The first row shows that `isMine: false` doesn't overrule a
 * match, the second that hyphens in a card number don't matter.
 */
import type { RootState } from '@/store';
import { isOwnDestination } from './ownDestination';

const state = {
  account: { accounts: [{ number: '1204418530' }] },
  card: { userCards: [{ number: '9900113109277460' }] },
} as RootState;

test.each([
  ['an own account', { number: '1204418530', isMine: false }, true],
  ['an own card, written in groups', { number: '9900-1131-0927-7460' }, true],
  ['an IBAN that the bank calls own', { number: '260120000000005519204471', isMine: true }, true],
  ['another IBAN', { number: '260120000000005519204471', isMine: false }, false],
  ["somebody else's account", { number: '1300662108' }, false],
  ["somebody else's card", { number: '9900117233905185' }, false],
  ['nothing yet', {}, false],
])('%s', (_, destination, isOwn) => expect(isOwnDestination(state, destination)).toBe(isOwn));
