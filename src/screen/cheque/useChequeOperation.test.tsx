/*
 * Checks the lock of `useChequeOperation` with two operations sent at the same moment. Only the
 * first may reach the bank, and its receipt must open the result modal a single time.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { asked, login, store } from '@/screen/testing';
import { handleConfirmCheque } from './operations';
import { bankAnswers } from './testing';
import { useChequeOperation } from './useChequeOperation';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockNavigate = jest.fn();
jest.mock('@/state/navigation', () => ({
  useAppNavigation: () => ({ navigate: mockNavigate }),
  useBackKey: () => {},
}));

test('two buttons share one lock, and the result opens once', async () => {
  await login('direct');
  bankAnswers({ 'Pichak/ConfirmCheque': {} });
  const onClose = () => {};
  const { result } = renderHook(() => useChequeOperation({ onClose }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Both calls use the `send` of one render, so the lock has to hold without waiting for a new
  // render.
  const { send } = result.current;
  const cheque = { sayyadId: '1' };
  await act(() => Promise.all([send(handleConfirmCheque(cheque)), send(handleConfirmCheque(cheque, true))]));
  expect(asked()).toEqual(['Pichak/ConfirmCheque']);
  // `toEqual` ignores undefined properties, so the unset `hasReceivers` needn't be listed.
  expect(mockNavigate.mock.calls).toEqual([['TransactionResultModal', { onClose }]]);
});
