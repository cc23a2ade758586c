import { fireEvent, render, screen } from '@testing-library/react-native';
import { AmountField } from './AmountField';

test.each([
  ['۱۲,۰۰۰5', [['120005']]],
  ['0', [['']]],
  ['999,999,999,999', [['999999999999']]],
  ['1234567890123', []],
  ['12,000x', []],
])('from 12,000, the text %s tells %j', (typed, calls) => {
  const onChange = jest.fn();
  render(<AmountField value="12000" onChange={onChange} />);
  fireEvent.changeText(screen.getByDisplayValue('12,000'), typed);
  expect(onChange.mock.calls).toEqual(calls);
});
