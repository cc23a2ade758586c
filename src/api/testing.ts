// biome-ignore lint/style/noRestrictedImports: tests of the wire and of the bank need no road
import { isPrepared, release } from './prepared';

export { release };

/** For tests: what the app asks, as the bank receives it. */
export const fetchMock = jest.spyOn(globalThis, 'fetch');

/** The last request. */
export const received = () => {
  const [url, options] = fetchMock.mock.lastCall ?? [];
  return {
    path: String(url).replace('http://bank.test/api/', ''),
    headers: options?.headers as Record<string, string>,
    body: options?.body === undefined ? undefined : JSON.parse(String(options.body)),
  };
};

export type Case = [address: string, ask: () => object, body?: unknown, signed?: string];

/** `signed` needs `generateSecureHeaders` replaced by one that leaves its text in `VTicket`. */
export const sends = async (...[address, ask, body, signed]: Case) => {
  const made = ask();
  await (isPrepared(made) ? release(made) : made);
  const { path, body: sent, headers } = received();
  expect({ path, body: sent, signed: headers.VTicket }).toEqual({ path: address, body, signed });
};
