/*
 * Checks how the customer's profile is loaded, chosen, retried and dropped at logout, with the
 * sagas and hooks running against a simulated bank. The profile lives in two places, the store for
 * display and `cId` in secure storage for requests, and `inForce` reads both so that they can be
 * compared. Held answers let a test choose a profile or log out while a request is under way. The
 * last group covers the details in the drawer.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ContextType, PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { appSignal } from '@/api/appSignal';
import { asked, bank, fetchMock, hold, logout, settle, store } from '@/screen/testing';
import { toLogin } from '@/state/navigation';
import { clearDrawerData, getProfileDetails } from '@/state/slices/drawerMenu';
import { profileActions } from '@/state/slices/profile';
import { useLogoutEvent } from '@/state/useLogoutEvent';
import { secureStorage } from '@/storage';
import { login } from './loginActions';
import { useProfileLoad } from './useProfileLoad';
import './profileSagas';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

const PROFILES = 'Profile/GetUserProfiles';

const initial = store.getState().profile;

const load = () => store.dispatch(profileActions.getUserProfile(null, { sagas: true }));
/**
 * A number chooses a company, and null goes back to the customer's own profile.
 */
const choose = (commercialCustomerId: number | null) =>
  store.dispatch(
    profileActions.setCurrentProfile({ commercialCustomerId, username: 'company' }, { sagas: true }),
  );
const sent = () => waitFor(() => expect(asked()).toContain(PROFILES));
const loaded = () =>
  waitFor(() => {
    // `loading` is false before the load starts too, so the request has to be seen first.
    expect(asked()).toContain(PROFILES);
    expect(store.getState().profile.loading).toBe(false);
  });

/** The profile on show and the one that requests go out for. */
const inForce = async () => [
  store.getState().profile.currentCustomer.commercialCustomerId,
  (await secureStorage.getItem('cId')) || null,
];

beforeEach(async () => {
  await store.dispatch(login('company', 'demo1234'));
  // Forgets the requests of the login, so that `asked` gives only what the test itself causes.
  fetchMock.mockClear();
});

test.each([
  { name: 'loads the own profile', steps: [load], shown: null },
  { name: 'loads the profile that was chosen before', steps: [() => choose(42), load], shown: 42 },
  {
    name: 'keeps the profile that is chosen during the load',
    steps: [load, sent, () => choose(42)],
    shown: 42,
  },
  {
    name: 'loads after a return to the own profile',
    steps: [load, sent, () => choose(42), () => choose(null)],
    shown: null,
  },
])('$name', async ({ steps, shown }) => {
  // The answer waits until all steps are done. A choice made after `sent` therefore falls between
  // the request and its answer.
  const answer = hold(PROFILES);
  for (const step of steps) await step();
  await answer.release();
  await loaded();
  // The store and the storage have to name the same profile. In the last row `cId` is null again
  // by the time the answer comes, as it was before the load, so the bank's current customer is
  // taken over.
  expect(await inForce()).toEqual([shown, shown]);
  // The list of customers is taken from the answer even when its current customer is passed over.
  expect(store.getState().profile.customers).toHaveLength(3);
});

test('a company that the bank makes current is the one that requests go out for', async () => {
  const currentCustomer = { commercialCustomerId: 41, username: 'company' };
  // Answers only the next request. No company is stored yet, so the 41 in the answer is taken over
  // into `cId` as well.
  fetchMock.mockResolvedValueOnce(new Response(JSON.stringify({ isSuccessful: true, currentCustomer })));
  load();
  await loaded();
  expect(await inForce()).toEqual([41, 41]);
});

test('a refusal empties nothing', async () => {
  load();
  await loaded();
  const { profile } = store.getState();
  // The nulls in this refusal must not overwrite what was loaded, while `showProfiles` still
  // counts.
  bank.upsets.push({
    kind: 'refusal',
    answer: { customers: null, currentCustomer: null, showProfiles: true },
  });
  load();
  await loaded();
  expect(store.getState().profile).toEqual({ ...profile, showProfiles: true });
});

// With a chance of 0 the pause doubles from 6 seconds and stops growing at 120, where doubling 96
// would give 192. With a chance of 1 each pause is half as long.
test.each([
  { chance: 0, pauses: [6, 12, 24, 48, 96, 120, 120] },
  { chance: 1, pauses: [3, 6, 12, 24, 48, 60, 60] },
])('a profile that fails to load is asked for ever less often: after $pauses seconds', async (row) => {
  jest.useFakeTimers();
  const random = jest.spyOn(Math, 'random').mockReturnValue(row.chance);
  const requests = () => asked().filter((path) => path === PROFILES).length;
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  // One lost request for each of the 7 pauses, so that the eighth request is the first to succeed.
  bank.upsets.push(...row.pauses.map(() => ({ kind: 'lost', path: PROFILES }) as const));

  const { unmount } = renderHook(() => useProfileLoad(false), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Lets the first request go out and fail before any time is counted.
  await pass(0);
  const seen = row.pauses.map(() => 0);
  for (const [place, pause] of row.pauses.entries()) {
    // Stops a millisecond short of the pause, at 5999 for 6 seconds, to show that no request comes
    // early. The single millisecond after it lets the next one go.
    await pass(pause * 1000 - 1);
    seen[place] = requests();
    await pass(1);
  }
  // Just before the first pause ends there has been 1 request, and just before the seventh ends
  // there have been 7.
  expect(seen).toEqual(row.pauses.map((_, place) => place + 1));
  expect(store.getState().profile.currentCustomer.username).toBe('company');
  // More than 16 minutes, far beyond the longest pause: after a success nothing more is asked.
  await pass(1_000_000);
  expect(requests()).toBe(row.pauses.length + 1);
  unmount();
  random.mockRestore();
  // Later tests wait with `waitFor` and real answers, so the real clock has to come back.
  jest.useRealTimers();
});

describe('logout', () => {
  // Stands in for the navigation container's `reset`, to show where a logout leads.
  const reset = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <NavigationContainerRefContext.Provider
        value={{ reset } as unknown as ContextType<typeof NavigationContainerRefContext>}
      >
        {children}
      </NavigationContainerRefContext.Provider>
    </Provider>
  );
  // Mounts the load and the logout together; `result.current` is the function that logs out.
  const openDrawer = () =>
    renderHook(
      () => {
        useProfileLoad(false);
        return useLogoutEvent();
      },
      { wrapper },
    );

  test('ends a load under way, and the next customer sees their own profile', async () => {
    const answer = hold(PROFILES);
    const { unmount } = openDrawer();
    await sent();
    // The drawer is gone, but its request is still waiting for an answer.
    unmount();

    // The second one is a refusal of what the login page asks.
    for (const _ of ['request', 'login page']) act(() => appSignal.dispatch('LOGOUT'));
    // Two signals, but only one way back to the login page.
    expect(reset.mock.calls).toEqual([[toLogin]]);
    expect(await secureStorage.getItem('userToken')).toBe(false);
    expect(await secureStorage.getItem('guid')).toBe('');
    fetchMock.mockClear();
    await answer.release();
    // The answer released after the logout belongs to the former customer and must leave no trace.
    expect(store.getState().profile).toEqual(initial);
    expect(asked()).toEqual([]);

    await store.dispatch(login('direct', 'demo1234'));
    openDrawer();
    await waitFor(() => expect(store.getState().profile.currentCustomer.username).toBe('direct'));
  });

  test('a drawer that is still closing asks for nobody', async () => {
    const { result } = openDrawer();
    await loaded();
    fetchMock.mockClear();
    // Logs out while the hook is still mounted. The emptied profile must not make it load again.
    await act(async () => result.current());
    await settle();
    expect(store.getState().profile).toEqual(initial);
    expect(asked()).toEqual([]);
  });
});

describe('details', () => {
  const details = () => store.getState().drawerMenu;
  beforeEach(() => store.dispatch(clearDrawerData()));

  test('show whom the customer acts for, or why they can not', async () => {
    await store.dispatch(getProfileDetails('user'));
    expect(details().profileDetails).toMatchObject({ fullName: 'سارا محمدی' });
    const refusal = 'نخست شرکت را انتخاب کنید.';
    // The refusal comes back as the result of the dispatch and is not thrown.
    expect(await store.dispatch(getProfileDetails('company'))).toBe(refusal);
  });

  test('are dropped when their customer has gone', async () => {
    const request = store.dispatch(getProfileDetails('user'));
    // Comes before the answer, so the details that arrive have no customer to belong to.
    logout();
    await request;
    expect(details().profileDetails).toEqual({});
  });
});
