/*
 * Renders an information box and a signing dialog and checks, through the text and roles on the
 * screen, when a long value is folded, what reaches the clipboard and in which order the dialog
 * calls its owner. The clipboard is a mock, while the store is a real one that both box tests
 * share.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { copyText } from '@/platform/clipboard';
import { commonReducer } from '@/state/slices/common';
import { ChequeInfoBox, SignModal } from '.';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn() }));

const store = createStore(combineReducers({ common: commonReducer }));
const box = (value: string) => (
  <Provider store={store}>
    <ChequeInfoBox
      items={[
        { key: 'empty', value: null },
        { key: 'number', value, copy: true },
      ]}
    />
  </Provider>
);

test('27 characters show whole in Persian digits, and are copied in ASCII ones', async () => {
  render(box('1'.repeat(27)));
  await act(async () => fireEvent.press(screen.getByText('۱'.repeat(27))));
  expect(copyText).toHaveBeenCalledWith('1'.repeat(27));
  expect(screen.queryByText('null')).toBeNull();
});

test('28 characters are folded, and stay unfolded when the page is drawn again', () => {
  render(box('1'.repeat(28)));
  fireEvent.press(screen.getByText(`${'۱'.repeat(28)}...`));
  // The same box gets a new but equal `items` array here, so an unfolded state that was reset by
  // fresh props would fail.
  screen.rerender(box('1'.repeat(28)));
  expect(screen.getByText('۱'.repeat(28))).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { expanded: true }));
  expect(screen.queryByText('۱'.repeat(28))).toBeNull();
});

test.each([
  ['متوجه شدم', ['close', 'sign']],
  ['انصراف', ['close']],
])('"%s" before signing does %j', (button, expected) => {
  // One array takes both callbacks, so the comparison fixes their order as well: the dialog closes
  // first, then signing begins.
  const calls: string[] = [];
  render(<SignModal isOpen closeModal={() => calls.push('close')} onOk={() => calls.push('sign')} />);
  fireEvent.press(screen.getByText(button));
  expect(calls).toEqual(expected);
});
