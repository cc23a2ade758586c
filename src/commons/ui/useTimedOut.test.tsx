/*
 * Checks how two dialogs tell of a request that ran out of time. `timeoutFlag` is one object
 * shared by all: a test raises it as a late request would, shows a failure, and looks both at the
 * text and at whether the flag was lowered. Lowering it matters as much as the text, since a flag
 * left up puts the notice on the next failure that asks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { timeoutFlag } from '@/api/timeoutFlag';
import { resourcesI18n } from '@/i18n';
import { commonActions, commonReducer } from '@/state/slices/common';
import { FeedbackAlert } from '../components/FeedbackAlert';
import { ModalMessage } from '../ktv/ModalMessage';

/**
 * `ModalMessage` has this notice for a late request, `FeedbackAlert` the one below. Both are
 * matched in English, hence the language set before each test.
 */
const LATE = "The server didn't respond in time";
const SERVER = 'Error happened in the server. Please try again.';
const OWN = 'Insufficient balance';

beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  // The flag outlives a test, so one left up would change the text of the next.
  timeoutFlag.showtimeoutd = false;
});

describe('ModalMessage', () => {
  // `late` raises the flag before the dialog is drawn, `shows` is the text expected, and `isUsed`
  // says that the dialog has lowered the flag.
  type Case = ComponentProps<typeof ModalMessage> & { late?: boolean; shows: string; isUsed?: boolean };

  // A forced message keeps its own text and lowers the flag all the same. A question or a success
  // is no failure: it leaves the flag for one that is.
  test.each<Case>([
    { message: OWN, shows: OWN },
    { message: OWN, late: true, shows: LATE, isUsed: true },
    { message: OWN, late: true, type: 'retry', shows: LATE, isUsed: true },
    { message: OWN, late: true, forceMessage: true, shows: OWN, isUsed: true },
    { message: OWN, late: true, type: 'confirm', shows: OWN },
    { message: OWN, late: true, type: 'success', shows: OWN },
  ])('%j', ({ late = false, shows, isUsed = false, ...props }) => {
    timeoutFlag.showtimeoutd = late;
    render(<ModalMessage isModalVisible {...props} />);
    screen.getByText(shows);
    // A late plain message gives true && !true, so the flag is down; a late question gives true &&
    // !false, so it is still up.
    expect(timeoutFlag.showtimeoutd).toBe(late && !isUsed);
  });

  test('asks once for each failure that is seen, and keeps its text meanwhile', () => {
    timeoutFlag.showtimeoutd = true;
    const { rerender } = render(<ModalMessage message={OWN} />);
    // The dialog isn't visible yet, so it must not have used the notice up.
    expect(timeoutFlag.showtimeoutd).toBe(true);
    rerender(<ModalMessage isModalVisible message={OWN} />);
    // The flag is down by now. A new title alone must not ask again, or the notice would give way
    // to the dialog's own text.
    rerender(<ModalMessage isModalVisible message={OWN} title="Failed" />);
    screen.getByText(LATE);

    timeoutFlag.showtimeoutd = true;
    rerender(<ModalMessage isModalVisible message={OWN} title="Failure" />);
    // The message is the same, so this is still the failure already asked for, and the flag raised
    // meanwhile stays for another.
    expect(timeoutFlag.showtimeoutd).toBe(true);
    timeoutFlag.showtimeoutd = false;
    // Another message is another failure and is asked for anew; with the flag down it shows its
    // own text.
    rerender(<ModalMessage isModalVisible message="Wrong PIN" />);
    screen.getByText('Wrong PIN');
  });

  test('a question that follows a late failure is seen', () => {
    timeoutFlag.showtimeoutd = true;
    const { rerender } = render(<ModalMessage isModalVisible message={OWN} />);
    // The dialog was never hidden in between, so the notice it holds from the failure must not
    // cover the question.
    rerender(<ModalMessage isModalVisible type="confirm" message="Delete it?" />);
    screen.getByText('Delete it?');
  });

  test.each([
    ['confirm', 'Yes', 'onPressYes'],
    ['confirm', 'No', 'onPressNo'],
    ['retry', 'Retry', 'onRetry'],
    ['retry', 'Dismiss', 'onDismiss'],
    ['message', 'OK', 'onDismiss'],
  ] as const)('in a %s dialog, %s calls %s without any argument', (type, name, called) => {
    const callbacks = {
      onPressYes: jest.fn(),
      onPressNo: jest.fn(),
      onRetry: jest.fn(),
      onDismiss: jest.fn(),
    };
    render(<ModalMessage isModalVisible type={type} {...callbacks} />);
    // The empty object stands for the press event, which must not reach the callback.
    fireEvent.press(screen.getByRole('button', { name }), {});
    // `[[]]` is one call with no arguments, `[]` is no call at all; so the other three callbacks
    // must stay silent.
    for (const [callback, { mock }] of Object.entries(callbacks))
      expect(mock.calls).toEqual(callback === called ? [[]] : []);
  });

  test('while an answer is under way, neither button of a question takes presses', () => {
    const answer = jest.fn();
    render(
      <ModalMessage isModalVisible type="confirm" confirmLoading onPressYes={answer} onPressNo={answer} />,
    );
    for (const name of ['Yes', 'No']) fireEvent.press(screen.getByRole('button', { name }));
    expect(answer).not.toHaveBeenCalled();
  });
});

describe('FeedbackAlert', () => {
  const begin = (props: ComponentProps<typeof FeedbackAlert> = {}) => {
    const store = createStore(combineReducers({ common: commonReducer }));
    // The text goes in before the alert is shown, and one `act` holds both, so the alert is never
    // looked at with an old text.
    const fail = (text: string) =>
      act(() => {
        store.dispatch(commonActions.setErrorText(text));
        store.dispatch(commonActions.setShowError(true));
      });
    render(
      <Provider store={store}>
        <FeedbackAlert title="Failed" {...props} />
      </Provider>,
    );
    return { store, fail };
  };

  test('says once that the server was late', () => {
    const { fail } = begin();
    // Raised only after the alert is mounted: with nothing to show, it has not used the flag up.
    timeoutFlag.showtimeoutd = true;
    fail(OWN);
    screen.getByText(SERVER);
    // The first failure is still open and has lowered the flag, so the second one shows its own
    // text.
    fail('Wrong PIN');
    screen.getByText('Wrong PIN');
  });

  test('closing empties the store, and leaves the notice of another late request to the next failure', () => {
    const { store, fail } = begin();
    fail(OWN);
    // Raised while the alert is open. Closing must not lower it, and the same text shown again
    // afterwards counts as a new failure, which gets the notice.
    timeoutFlag.showtimeoutd = true;
    fireEvent.press(screen.getByRole('button', { name: 'I Understand' }));
    expect(store.getState().common).toMatchObject({ showError: false, errorText: '' });
    expect(screen.queryByText('Failed')).toBeNull();
    fail(OWN);
    screen.getByText(SERVER);
  });

  test('an alert of its own shows its own text', () => {
    const onCancel = jest.fn();
    // Here the props open the alert and bring its text; the store holds no error.
    begin({ showError: true, cancelText: 'OK', onCancel, text: OWN });
    screen.getByText(OWN);
    fireEvent.press(screen.getByRole('button', { name: 'OK' }));
    expect(onCancel).toHaveBeenCalledTimes(1);
  });
});
