import { createBank } from '../../../sandbox/bank';
import { fetchMock } from '../../api/testing';
import { secureStorage } from '../../storage';

/** For tests: the sandbox bank, which answers whatever the app asks. */
export const bank = createBank();

beforeEach(async () => {
  bank.reset();
  fetchMock.mockReset();
  fetchMock.mockImplementation(async (url, init) => bank.app.request(String(url), init));
  await secureStorage.clearData();
});

/** The paths that were asked, without their queries. */
export const asked = () =>
  fetchMock.mock.calls.map(([url]) => String(url).replace('http://bank.test/api/', '').split('?')[0]);

export async function keep(values: Record<string, unknown>) {
  for (const [key, value] of Object.entries(values)) await secureStorage.setItem(key, value);
}
