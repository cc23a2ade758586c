/*
 * Drives the password field with the real accountOtp and timer reducers, and checks when it asks
 * for a code, when it can be typed into and when a code is dropped. The draw helper builds a fresh
 * store each time and records the requests sent. No saga runs, so a test dispatches the timer and
 * loading states itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { TOKEN_TYPE } from '@/bank/appConstants';
import type { Action } from '@/state/sliceReducer';
import { timerActions, timerReducer } from '@/state/slices/timer';
import { AccountOtpInput } from './AccountOtpInput';
import { accountOtpActions, accountOtpReducer } from './accountOtpSlice';

type Props = Partial<ComponentProps<typeof AccountOtpInput>>;

/**
 * Shared by the cases, so the calls are cleared before each test; otherwise the counts and the
 * negative checks below would see earlier presses.
 */
const onSetMissingFields = jest.fn();
const onRequestButtonClick = jest.fn();
beforeEach(() => jest.clearAllMocks());
// The label moves.
jest.useFakeTimers();

function draw(props: Props) {
  const sent: unknown[] = [];
  const slices = combineReducers({ accountOtp: accountOtpReducer, timer: timerReducer });
  const store = createStore((state: ReturnType<typeof slices> | undefined, action: Action) => {
    if (action.type === 'ACCOUNT_OTP/SAGA_SEND') sent.push(action.payload);
    return slices(state, action);
  });
  render(
    <AccountOtpInput
      value=""
      onChangeText={() => {}}
      onSetMissingFields={onSetMissingFields}
      onRequestButtonClick={onRequestButtonClick}
      {...props}
    />,
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  return { store, sent };
}

/**
 * Relies on there being exactly one button; beside a fixed password there is none, and this would
 * throw.
 */
const ask = () => fireEvent.press(screen.getByRole('button'));
const bill = { service: 'MciBillPayment', accountNumber: '12', billId: '34' };

// The second row shows that an amount of '0' counts as missing, and that all missing fields are
// told at once, not just the first.
test.each<[missing: string[], Props]>([
  [['paymentId'], { ...bill, amount: '1000' }],
  [['amount', 'paymentId'], { ...bill, amount: '0' }],
  [['accountNumber'], { service: 'ChequeBookRequest' }],
])('sends nothing while %p is missing', (missing, props) => {
  const { sent } = draw(props);
  ask();
  expect(onSetMissingFields).toHaveBeenCalledWith(missing);
  expect(sent).toEqual([]);
});

// The service's own row gives 3, and the caller's 1 overrides it. The name sent differs from the
// service passed in.
test.each<[string, Props, transferType: unknown]>([
  ['of its service', {}, 3],
  ['of its caller', { transferType: 1 }, 1],
])('sends the transfer type %s', (_, props, transferType) => {
  const { sent } = draw({
    service: 'PayaTransferMoney',
    accountNumber: '12',
    amount: '1000',
    destination: 'IR1',
    ...props,
  });
  ask();
  expect(sent).toMatchObject([
    { serviceName: 'AccountSatnaOrCardShetabTransfer', accountNumber: '12', transferType },
  ]);
  expect(onSetMissingFields).toHaveBeenCalledWith([]);
});

test('leaves the request to a caller who wants that, and an unknown service alone', () => {
  const { sent } = draw({ service: 'BlockCheque', accountNumber: '12', externalCheck: true });
  ask();
  expect(onRequestButtonClick).toHaveBeenCalledTimes(1);
  screen.unmount();
  // Objects inherit a toString, so a bare lookup by key would find something where no such service
  // exists. The count staying at 1 shows that the press ended early.
  draw({ service: 'toString', accountNumber: '12' });
  ask();
  expect(onRequestButtonClick).toHaveBeenCalledTimes(1);
  expect(sent).toEqual([]);
});

test.each<[label: string, Props, isFixed: boolean]>([
  ['رمز حساب', { passwordType: 3 }, true],
  ['رمز', { passwordType: 1, tokenTypeId: TOKEN_TYPE.SMSOTP }, true],
  ['رمز یکبار مصرف', { passwordType: 1, tokenTypeId: TOKEN_TYPE.TMP }, false],
  ['رمز حساب', { passwordType: 2 }, false],
])('%s with %p can be typed into at once: %p', (label, props, isFixed) => {
  const { store } = draw({ ...props, ...bill });
  const isEditable = () => screen.getByLabelText(label).props.editable;
  expect(isEditable()).toBe(isFixed);
  expect(screen.queryAllByRole('button')).toHaveLength(isFixed ? 0 : 1);
  if (isFixed) return;

  // The wait begins: the field opens and the button locks, so the press below reports nothing.
  act(() => void store.dispatch(timerActions.setIsTimerDone(false)));
  expect(isEditable()).toBe(true);
  ask();
  expect(onSetMissingFields).not.toHaveBeenCalled();
  act(() => void store.dispatch(accountOtpActions.setLoading(true)));
  expect(isEditable()).toBe(false);
});

test('drops the code with another request, and its wait too when the amount changes', () => {
  const onChangeText = jest.fn();
  const form = { service: 'NewGiftCard', accountNumber: '12', value: '123456', onChangeText };
  const { store } = draw({ ...form, amount: '1000' });
  const dispatch = jest.spyOn(store, 'dispatch');
  // Nothing has been asked for yet, so a changed amount must leave the typed value alone.
  screen.rerender(<AccountOtpInput {...form} amount="2000" />);
  expect(onChangeText).not.toHaveBeenCalled();
  ask();
  expect(onChangeText.mock.calls).toEqual([['']]);
  screen.rerender(<AccountOtpInput {...form} amount="3000" />);
  // The first '' came from pressing while a value was present, the second from an amount that no
  // longer matches the one asked for.
  expect(onChangeText.mock.calls).toEqual([[''], ['']]);
  expect(dispatch).toHaveBeenLastCalledWith(timerActions.stopTimer());
});
