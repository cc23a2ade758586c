/*
 * Runs the branch page with a map that draws nothing but records its props, through which the
 * tests read pins and goal and press pins. The bank's list arrives either through the page's own
 * delayed refresh or by dispatching the success action directly. `openMap` has to come first,
 * since `mockMap` is unset until the page has drawn. The helpers for shared text and positions are
 * also tested without a page.
 */
import { act, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { fill, openPage, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import type PinMap from '@/platform/map/PinMap';
import { openLink } from '@/platform/openLink';
import { getPosition } from '@/platform/position';
import { branchesIn } from '@/sandbox/books/branches';
import { settle, store } from '@/screen/testing';
import { GET_BRANCHES_SUCCESSFUL } from '@/state/actionTypes';
import { branchToString, type Place, positionOf } from './places';
import { REFRESH_DELAY } from './useBranchsScreen';

/**
 * Holds the props of the latest drawing, so read it again after each change. The name must begin
 * with `mock`: Jest hoists `jest.mock` above the other code and lets its factory refer only to
 * outer variables with that prefix.
 */
let mockMap: ComponentProps<typeof PinMap>;
jest.mock('@/platform/map/PinMap', () => (props: typeof mockMap) => {
  mockMap = props;
  return null;
});
// Records the links of both the call and the route button, and resolves so that neither press ends
// as a failure.
jest.mock('@/platform/openLink', () => ({ openLink: jest.fn(async () => {}) }));
// Rejects by default, so no fix moves the goal unless a test supplies one.
jest.mock('@/platform/position', () => ({ getPosition: jest.fn(() => Promise.reject()) }));

const { t } = resourcesI18n;
const vanak = branchesIn('fa')[1];
/**
 * Called without arguments it delivers an empty list, which is not the same as no list yet.
 */
const bankLists = (...payload: Place[]) =>
  act(() => store.dispatch({ type: GET_BRANCHES_SUCCESSFUL, payload }));
/**
 * The id is the index in the current list, so 0 is the first place of the last `bankLists`.
 */
const pressPin = (id: number) => act(() => mockMap.onPressPin(id));

/** Opens the map; the returned function ends its wait for the bank's list. */
async function openMap() {
  // The spy must be in place before the page opens, because the page sets its timer on opening. It
  // still passes calls on to the real `setTimeout`.
  const timers = jest.spyOn(globalThis, 'setTimeout');
  await openPage('branchsScreen');
  // Other code may set timers too; the delay singles out the page's refresh.
  const index = timers.mock.calls.findLastIndex(([, delay]) => delay === REFRESH_DELAY);
  const [refresh] = timers.mock.calls[index];
  // Stops the real timer, or the refresh would run a second time ten seconds later, perhaps during
  // another test.
  clearTimeout(timers.mock.results[index].value);
  timers.mockRestore();
  return () => act(async () => refresh());
}

// A row of the app's own table moves the map but opens no card, hence no share button. The
// selection is kept by code, so once the bank's list is there, both the branch and the cash
// machine with code 1002 are marked.
test("shows the app's own table until the bank's list has come, even an empty one", async () => {
  const refresh = await openMap();
  await fill(t('main.search'), '۱۰۰۲');
  await screen.findByText('ونک');
  await press('ونک');
  expect(mockMap.goal).toMatchObject({ latitude: 35.7575, longitude: 51.4063 });
  expect(screen.queryByLabelText(t('common.share'))).toBeNull();

  await refresh();
  await settle();
  expect(mockMap.pins.filter(({ isSelected }) => isSelected).map(({ kind }) => kind)).toEqual([
    'branch',
    'atm',
  ]);
  // An empty list counts as loaded; falling back to the app's table here would bring its pins
  // back.
  bankLists();
  expect(mockMap.pins).toEqual([]);
});

test('follows a list of the same length, and hands only digits to the phone', async () => {
  await openMap();
  bankLists(vanak);
  // Same length and code as before, so only the content tells the lists apart. The number keeps
  // the digits 881234 and gets 021 in front; parsing the latitude stops at the ampersand and gives
  // 35.5.
  bankLists({ ...vanak, bankingServicesPhone: '۸۸*12#34;', latitude: '35.5&x=1', longitude: '51.5' });
  pressPin(0);
  await press(new RegExp(t('BranchesScreen.call')));
  await press(t('BranchesScreen.route'));
  expect(jest.mocked(openLink).mock.calls.flat()).toEqual(['tel:021881234', 'maps:?daddr=35.5,51.5']);
});

// The ending -6 survives on the card and in the shared text. The card puts a hyphen after the area
// code, the shared text does not.
test('shows the telephone as the bank writes it', async () => {
  await openMap();
  const branch = { ...vanak, bankingServicesPhone: '88001234-6' };
  bankLists(branch);
  pressPin(0);
  expect(screen.getByText(/۰۲۱-۸۸۰۰۱۲۳۴-۶/)).toBeTruthy();
  expect(branchToString(branch)).toContain('تلفن خدمات بانکی : 02188001234-6\n');
});

test('a late first fix leaves the map at the chosen branch; the button moves it', async () => {
  const here = { latitude: 30, longitude: 50 };
  // Replaced at once, because a promise runs its executor synchronously; `fix` is the real
  // resolver before the page opens.
  let fix = (_: typeof here) => {};
  jest.mocked(getPosition).mockReturnValue(
    new Promise((resolve) => {
      fix = resolve;
    }),
  );
  await openMap();
  bankLists(vanak);
  pressPin(0);
  // A goal already exists, so the fix only sets `here`. The later press gets the same resolved
  // promise, but as a request of the customer it does move the goal.
  fix(here);
  await settle();
  expect(mockMap).toMatchObject({ here, goal: { latitude: vanak.latitude } });
  await press(t('BranchesScreen.myPosition'));
  expect(mockMap.goal).toMatchObject(here);
});

// Labels stay even without a value. The last empty string comes from the line break that ends
// every line.
test('what the bank has left out stays empty in the shared text', () => {
  expect(
    branchToString({ ...vanak, branchOfficerPhone: undefined, postalCode: undefined }).split('\n'),
  ).toEqual([
    'بانک اولوانا ',
    'کد شعبه : 1002',
    'نام شعبه : ونک',
    'شهر : تهران',
    `آدرس : ${vanak.address}`,
    'تلفن مسئول شعبه : ',
    'تلفن خدمات بانکی : 02100021002',
    'کد پستی : ',
    '',
  ]);
});

// The text cases and the missing value parse to NaN, 0 marks a place that is not located, and
// 357575 lies beyond 90 degrees.
test.each(['', 'unknown', 0, '357575', undefined])('a latitude of %p is no position', (latitude) => {
  expect(positionOf({ ...vanak, latitude })).toBeUndefined();
});
