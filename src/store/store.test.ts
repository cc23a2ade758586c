import { rootActions } from '../state/root';
import { commonActions } from '../state/slices/common';
import { dashboard2Actions } from '../state/slices/dashboard2';
import { createAppStore, type RootState } from '.';

const { store, persistor } = createAppStore();
let initial: RootState;

beforeAll(async () => {
  await persistor.restored;
  initial = store.getState();
});

test('a logout resets the slices of the customer, and only these', () => {
  store.dispatch(rootActions.resetFactory());
  const state = store.getState();
  const reset = Object.entries(state).filter(
    ([name, slice]) => slice !== initial[name as keyof typeof initial],
  );
  expect(reset.map(([name]) => name).sort()).toEqual([
    'account',
    'accountsListScreen',
    'card',
    'cardAccountManagement',
    'cardsListScreen',
    'common',
    'dashboard2',
    'dashboardBill',
    'digitalCheque',
    'digitalSign',
    'facilities',
    'language',
    'loan2',
    'messages',
    'picker',
    'profile',
    'registration',
    'transferMoney',
    'user',
    'workflow',
  ]);
});

test('a logout returns initial fields and leaves the others', () => {
  const rows = [{ key: 'amount', name: 'Amount', value: '1', displayedValue: '1' }];
  store.dispatch(commonActions.setErrorText('failed'));
  store.dispatch(commonActions.setShowToast({ showToast: false, message: '' }));
  store.dispatch(dashboard2Actions.setDrawerOpen(true));
  store.dispatch(dashboard2Actions.setBalanceLoading(true));
  store.dispatch(dashboard2Actions.setCurrentConfirmTransactionData(rows));
  expect(store.getState().common.toast).toEqual({ showToast: false, message: '' });

  store.dispatch(rootActions.resetFactory({ sagas: false }));
  expect(store.getState().common).toEqual(initial.common);
  expect(store.getState().dashboard2).toEqual({
    drawerOpen: false,
    balanceLoading: true,
    currentConfirmTransactionData: rows,
  });
});

test('an action for the workers leaves every slice as it is', () => {
  const before = store.getState();
  store.dispatch(rootActions.resetFactory({ sagas: true }));
  store.dispatch(dashboard2Actions.setCurrentConfirmTransactionData([], { sagas: true }));
  expect(store.getState()).toBe(before);
});

test('takes thunk actions', async () => {
  const answer = await store.dispatch(async (dispatch, getState) => {
    dispatch(commonActions.setLoading(true));
    return getState().common.loading;
  });
  expect(answer).toBe(true);
});
