/*
 * Runs `useCheque` against a bare store whose reducer only records actions, so no saga has to run.
 */
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { useCheque } from './useCheque';

test('asks the workers, with every digit of the account number', () => {
  const dispatched: unknown[] = [];
  const store = createStore((_: unknown, action) => dispatched.push(action));
  const { result } = renderHook(useCheque, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  result.current.getChequeList('0012345678901234567890');
  result.current.getBranchList();
  // Redux dispatches an action of its own when the store is created; `slice(1)` drops it and
  // leaves the two requests in call order.
  expect(dispatched.slice(1)).toEqual([
    { type: 'DASHBOARD_CHEQUE/SAGA_GET_CHEQUE_LIST', payload: '0012345678901234567890' },
    { type: 'DASHBOARD_CHEQUE/SAGAS_GET_BRANCH_LIST', payload: null },
  ]);
});
