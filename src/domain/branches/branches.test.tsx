/*
 * Tests the search by itself, then the picker with the real slice and thunk against a simulated
 * bank. The picker tests follow where the rows come from: the bank's answer, the list kept in the
 * store, or the app's own table. Several open the picker repeatedly on one store, because the
 * store keeps its list between openings while the rows on screen are chosen anew each time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { bank, hold, settle } from '@/screen/testing';
import { toggleLocal } from '@/state/language';
import type { AppNavigation } from '@/state/navigation';
import BranchesList from './BranchesList';
import { branches } from './branchesSlice';
import { searchBranches } from './searchBranches';

/**
 * The codes are both numbers and strings, the last name is spelled with Arabic letters, and its
 * address has a Persian comma without a space.
 */
const places = [
  { branchCode: 1001, branchName: 'Central', address: 'Vanak Sq, Tehran' },
  { branchCode: '1002', branchName: 'Vanak', address: 'Tehran' },
  { branchCode: '2100', branchName: 'مركزي', address: 'کرج،طالقانی' },
];

// For 'VAN' both places match one word, but 1002 has it in its name and 1001 only in its address,
// so 1002 leads. For 'tehran central' 1001 matches two words and 1002 one. 'anak' finds nothing,
// since it begins no word.
test.each([
  ['VAN', ['1002', 1001]],
  ['anak', []],
  ['۱۰۰', [1001, '1002']],
  ['tehran central', [1001, '1002']],
  ['nowhere طالق', ['2100']],
  ['مرکزی', ['2100']],
])('"%s" finds %j', (term, codes) =>
  expect(searchBranches(places, term).map(({ branchCode }) => branchCode)).toEqual(codes),
);

/** The list outlasts a logout, so each test takes a store of its own. */
function open(store = createStore(combineReducers({ branches }), undefined, applyMiddleware(thunk))) {
  const [onSelect, goBack] = [jest.fn(), jest.fn()];
  render(
    <Provider store={store}>
      <BranchesList
        navigation={{ goBack } as unknown as AppNavigation}
        route={{ key: '', name: 'branchesList', params: { onSelect } }}
      />
    </Provider>,
  );
  // The store is returned so that a test can open the picker again with what was loaded before.
  return { store, onSelect, goBack };
}

test('finds a branch without a login, and not its cash machine', async () => {
  const { onSelect, goBack } = open();
  await screen.findByText('مرکزی');
  fireEvent.changeText(screen.getByLabelText('جست و جو'), '۱۰۰۲');
  expect(screen.queryByText('ونک')).toBeNull();
  fireEvent.press(await screen.findByText(/ونک/));
  expect(screen.queryByText('مرکزی')).toBeNull();
  expect(onSelect.mock.calls).toMatchObject([[{ branchCode: '1002', type: 1 }]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test("offers the app's own branches if the bank's don't come, and these even after a later failure", async () => {
  // Held before the picker opens, as the request goes out on opening.
  const answer = hold('bank-branches');
  const { store, onSelect } = open();
  const choose = () => fireEvent.press(screen.getByText('ونک'));
  expect(screen.queryByText('ونک')).toBeNull();
  await answer.lose();
  choose();
  expect(onSelect.mock.calls).toEqual([[expect.objectContaining({ branchCode: '1002', branchName: 'ونک' })]]);
  screen.unmount();

  // This time the bank answers, which fills the store for the third opening.
  open(store);
  await settle();
  screen.unmount();

  const later = hold('bank-branches');
  const again = open(store);
  await later.lose();
  choose();
  // `type` tells the sources apart: rows of the app's own table have none, so this one is from the
  // stored list.
  expect(again.onSelect.mock.calls).toMatchObject([[{ branchCode: '1002', type: 1 }]]);
});

test('keeps its rows until it closes, and shows none in a former language', async () => {
  const { store } = open();
  await screen.findByText('مرکزی');
  screen.unmount();

  const branches = [{ type: 1, branchCode: '3001', branchName: 'نوبنیاد' }];
  // A refusal that still carries branches replaces the stored list, as `getBranches` reads them
  // from there too.
  bank.upsets.push({ kind: 'refusal', answer: { branches } });
  open(store);
  await settle();
  // The new list is in the store by now, but the open picker keeps its first rows.
  screen.getByText('مرکزی');
  screen.unmount();

  // With the answer held back, the row below can only come from the store.
  hold('bank-branches');
  open(store);
  screen.getByText('نوبنیاد');
  screen.unmount();

  // Changing the language empties the stored list, so the old row must not return.
  store.dispatch(toggleLocal());
  open(store);
  expect(screen.queryByText('نوبنیاد')).toBeNull();
  await screen.findByText('مرکزی');
});
