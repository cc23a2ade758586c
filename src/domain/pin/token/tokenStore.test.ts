/*
 * Checks that changes to the stored token list run one after the other and lose nothing, on an
 * emptied storage each time.
 */
import { keychain } from '@/platform/keychain';
import { secureStorage } from '@/storage';
import { addToken, readTokens, removeToken } from './tokenStore';

const token = (activationCode: string, tokenSerial = '1') => ({
  activationCode,
  tokenSerial,
  type: 'account' as const,
});

beforeEach(() => secureStorage.clearData());

test('changes at the same moment all count, and bring the earlier format into one list', async () => {
  // Flattened, this is A, B, A. Adding C, removing both A and adding D, in the order of the calls,
  // leaves B, C, D.
  await secureStorage.setItem('dalviraTokens', { first: [token('A'), token('B')], second: [token('A')] });
  await Promise.all([addToken(token('C')), removeToken(token('A')), addToken(token('D'))]);
  expect(await secureStorage.getItem('dalviraTokens')).toEqual({
    dalvira: [token('B'), token('C'), token('D')],
  });
});

test('the activation code alone makes a duplicate', async () => {
  // The second A has another serial and is still turned down.
  const added = await Promise.all([token('A'), token('A', '2'), token('B')].map(addToken));
  expect(added).toEqual([true, false, true]);
});

test("a keychain that can't be read is not written over", async () => {
  await keychain.setItem('dalviraTokens', JSON.stringify({ dalvira: [token('A')] }));
  // Only one read fails, so `readTokens` below can show what is really kept.
  jest.spyOn(keychain, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await expect(addToken(token('B'))).rejects.toThrow('locked');
  expect(await readTokens()).toEqual([token('A')]);
});
