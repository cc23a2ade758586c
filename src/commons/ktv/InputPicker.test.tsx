/*
 * Presses the field of an `InputPicker` and checks what its owner hears of a choice, and that the
 * field stays collapsed without entries or when disabled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { InputPicker } from './InputPicker';

const units = [
  { title: 'day', value: 1 },
  { title: 'month', value: 30 },
];

function open(props: { data: typeof units; disable?: boolean }) {
  // Answers each measuring at once with a box of 200 by 40, since no real layout exists in a test.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((...[tell]: unknown[]) => (tell as CallableFunction)(0, 0, 200, 40));
  const onChangeValue = jest.fn();
  render(
    <InputPicker
      placeholder="unit"
      labelExtractor={({ title }) => title}
      onChangeValue={onChangeValue}
      {...props}
    />,
  );
  fireEvent.press(screen.getByRole('button'));
  return onChangeValue;
}

test('tells the value and the place of the entry that was picked', () => {
  const onChangeValue = open({ data: units });
  fireEvent.press(screen.getByText('month'));
  // "month" is the second entry: its value 30, its index 1, then the list.
  expect(onChangeValue.mock.calls).toEqual([[30, 1, units]]);
});

test.each([{ data: [] }, { data: units, disable: true }])('stays shut with %j', (props) => {
  open(props);
  expect(screen.getByRole('button')).toBeCollapsed();
});
