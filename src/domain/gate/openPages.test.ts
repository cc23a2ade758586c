/*
 * Checks which page a gate opens, given its marks in plain storage and what the keychain does with
 * its password. Each case fills the storages, calls the opener with a mocked `navigate` and
 * compares the whole list of calls, so a second navigation would fail it too.
 */
import { keychain } from '@/platform/keychain';
import { keyValueStore } from '@/platform/keyValueStore';
import type { AppNavigation } from '@/state/navigation';
import { plainStorage, secureStorage } from '@/storage';
import { openCounter, openDalvira } from './openPages';

const navigate = jest.fn();
const navigation = { navigate } as unknown as AppNavigation;

// Restoring takes back the rejecting `getItem` spy, which would otherwise reach into later cases.
beforeEach(async () => {
  jest.restoreAllMocks();
  navigate.mockClear();
  await plainStorage.clearData();
  await secureStorage.clearData();
});

const gates = {
  counter: {
    open: openCounter,
    marks: ['isNotFirstTimeOpenDashboard', 'haveDashboardPassword'],
    key: 'dashboardPassword',
  },
  tokens: { open: openDalvira, marks: ['isNotFirstTimeOpenDalvira'], key: 'dalviraPassword' },
};

const keychains = {
  holds: (key: string) => keychain.setItem(key, '"secret"'),
  'has lost': () => {},
  'just now does not tell': () => {
    jest.spyOn(keychain, 'getItem').mockRejectedValue(new Error('The phone is locked'));
  },
  'has not got yet': (key: string) => plainStorage.setItem(key, 'secret'),
};

// Only a password found in neither the keychain nor plain storage counts as lost: the counter then
// opens at once, and the tokens go to their welcome page. A read that fails counts as a password.
test.each([
  ['counter', 'holds', 'dashboardLogin'],
  ['counter', 'has lost', 'virtualCounter'],
  ['counter', 'just now does not tell', 'dashboardLogin'],
  ['counter', 'has not got yet', 'dashboardLogin'],
  ['tokens', 'holds', 'dalviraLogin'],
  ['tokens', 'has lost', 'dalviraWelcome'],
  ['tokens', 'just now does not tell', 'dalviraLogin'],
  ['tokens', 'has not got yet', 'dalviraLogin'],
] as const)('the password of the %s, which the keychain %s, leads to %s', async (gate, state, page) => {
  const { open, marks, key } = gates[gate];
  for (const mark of marks) await plainStorage.setItem(mark, true);
  await keychains[state](key);
  await open(navigation);
  expect(navigate.mock.calls).toEqual([[page]]);
});

// The switch is written as raw text: `{` can't be parsed, so its read fails and the counter stays
// guarded.
test.each([
  ['damaged', '{', 'dashboardLogin'],
  ['off', 'false', 'virtualCounter'],
])('with a password in the keychain and its switch %s, the counter opens at %s', async (_, mark, page) => {
  await plainStorage.setItem('isNotFirstTimeOpenDashboard', true);
  await keyValueStore.setItem('haveDashboardPassword', mark);
  await keychain.setItem('dashboardPassword', '"secret"');
  await openCounter(navigation);
  expect(navigate.mock.calls).toEqual([[page]]);
});
