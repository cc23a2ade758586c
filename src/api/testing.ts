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

export type Case = [address: string, ask: () => Promise<unknown>, body?: unknown, signed?: string];

/** `signed` needs `generateSecureHeaders` replaced by one that leaves its text in `VTicket`. */
export const sends = async (...[address, ask, body, signed]: Case) => {
  await ask();
  const { path, body: sent, headers } = received();
  expect({ path, body: sent, signed: headers.VTicket }).toEqual({ path: address, body, signed });
};
