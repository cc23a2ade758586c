import { secureStorage } from './secureStorage';

/** The login token. After a logout it is false; before any login it is the empty text. */
export const TokenManager = {
  setToken: (token: string) => secureStorage.setItem('userToken', token),
  getToken: (): Promise<string | false> => secureStorage.getItem('userToken'),
  removeToken: () => secureStorage.setItem('userToken', false),
};
