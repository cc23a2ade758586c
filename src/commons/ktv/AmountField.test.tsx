import { fireEvent, render, screen } from '@testing-library/react-native';
import { toastService } from '@/platform/toastService';
import { AmountField } from './AmountField';

test.each([
  ['۱۲,۰۰۰5', [['120005']]],
  ['0', [['']]],
  ['999,999,999,999', [['999999999999']]],
  ['0000001234567890', [['1234567890']]],
  ['1234567890123', [], 1],
  ['12,000x', []],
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
