/*
 * Types into the amount field and checks what the page is told: bare ASCII digits, nothing at all,
 * or nothing but a toast for the customer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { toastService } from '@/platform/toastService';
import { AmountField } from './AmountField';

// Twelve digits pass and thirteen bring a toast, but leading zeros don't count towards them. A
// lone 0 is told as an empty string.
test.each([
  ['۱۲,۰۰۰5', [['120005']]],
  ['0', [['']]],
  ['999,999,999,999', [['999999999999']]],
  ['0000001234567890', [['1234567890']]],
  ['1234567890123', [], 1],
  ['12,000x', [['12000']]],
  ['500,000.00', [['500000']]],
  ['12,0.00', []],
  ['12,000.55', [], 1],
])('from 12,000, the text %s tells %j', (typed, calls, toasts = 0) => {
  const show = jest.spyOn(toastService, 'show').mockImplementation();
  const onChange = jest.fn();
  render(<AmountField value="12000" onChange={onChange} />);
  fireEvent.changeText(screen.getByDisplayValue('12,000'), typed);
  expect(onChange.mock.calls).toEqual(calls);
  expect(show).toHaveBeenCalledTimes(toasts);
  show.mockRestore();
});

function Page() {
  const [amount, setAmount] = useState('1250000');
  return <AmountField value={amount} onChange={setAmount} />;
}

test('a digit too many that is erased before the page has drawn it is gone', () => {
  render(<Page />);
  const field = screen.getByDisplayValue('1,250,000');
  // Both changes share one act, so the page isn't drawn in between, and the second text equals the
  // one still on show.
  act(() => {
    fireEvent.changeText(field, '1,250,0000');
    fireEvent.changeText(field, '1,250,000');
  });
  expect(field.props.value).toBe('1,250,000');
});
