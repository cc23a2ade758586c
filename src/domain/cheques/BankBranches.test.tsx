/*
 * Draws the branch picker on a store that has only the cheque slice. No saga runs here, so the
 * test counts the requests and dispatches the bank's answer itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { BankBranches } from './BankBranches';
import { dashboardChequeActions, dashboardChequeTypes, digitalChequeReducer } from './digitalChequeSlice';

const branches = [
  { id: 1, branchCode: '1012', branchName: 'ونک', address: 'ملاصدرا' },
  { id: 2, branchCode: '2040', branchName: 'بازار' },
];

test('loads the branches once, and finds and hands on one of them', () => {
  const asked: string[] = [];
  const slices = combineReducers({ digitalCheque: digitalChequeReducer });
  // Wraps the reducer to see each action on its way. Redux sends its own initial action through
  // here too, hence the check of the type.
  const store = createStore((state: ReturnType<typeof slices> | undefined, action: { type: string }) => {
    if (action.type === dashboardChequeTypes.SAGAS_GET_BRANCH_LIST) asked.push(action.type);
    return slices(state, action);
  });
  const onSelectBranch = jest.fn();
  const draw = () =>
    render(
      <Provider store={store}>
        <BankBranches onSelectBranch={onSelectBranch} />
      </Provider>,
    );
  draw();
  expect(asked).toHaveLength(1);

  const search = (text: string) => fireEvent.changeText(screen.getByLabelText('جستجو کنید...'), text);
  // Typed in Persian digits before any branch is there. The term must still apply when the list
  // arrives, leaving only code 2040.
  search('۲۰۴۰');
  expect(screen.getByText(/نتیجه یافت نشد/)).toBeVisible();
  act(() => void store.dispatch(dashboardChequeActions.getBranchList({ branches })));
  expect(screen.queryByText('ونک')).toBeNull();
  fireEvent.press(screen.getByText('بازار'));
  expect(onSelectBranch).toHaveBeenCalledWith(branches[1]);
  search('');
  expect(screen.getByText('ونک')).toBeVisible();

  // The store outlives the component, so a second mount finds the branches there and must not ask
  // again.
  screen.unmount();
  draw();
  expect(asked).toHaveLength(1);
});
