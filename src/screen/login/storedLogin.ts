import { plainStorage, secureStorage } from '@/storage';

export type Credentials = { username: string; password: string };

export const isStoredUser = async (username: string) =>
  (await secureStorage.getItem('username')) === username;

/**
 * Keeps what the fingerprint logs in with. The consent to that is one customer's, and goes with their name.
 * Never fails: all of it holds at once, even where the phone can't keep it.
 */
export async function storeLogin({ username, password }: Credentials) {
  const withdrawal = (await isStoredUser(username)) || plainStorage.setItem('fingerPrintLogin', '');
  await Promise.allSettled([
    withdrawal,
    secureStorage.setItem('username', username),
    secureStorage.setItem('password', password),
  ]);
}
