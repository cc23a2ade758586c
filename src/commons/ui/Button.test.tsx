/*
 * Puts the buttons of both kits through the same steps: a changed handler, then loading, then
 * disabled. Only the first of the three presses may count.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KTVButton as NewerButton } from '../components/KTVButton';
import { KTVButton } from '../ktv/KTVButton';

test.each([
  ['older', KTVButton],
  ['newer', NewerButton],
])('the %s button runs the latest handler, and none while it is busy or disabled', (_, Button) => {
  const [first, second] = [jest.fn(), jest.fn()];
  render(<Button buttonText="pay" onPress={first} />);
  // Finds the button afresh by its accessible name, which must therefore outlast the label that
  // loading removes.
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'pay' }));
  screen.rerender(<Button buttonText="pay" onPress={second} />);
  press();
  screen.rerender(<Button buttonText="pay" onPress={second} loading icon="barcode" />);
  press();
  expect(screen.queryByText('pay')).toBeNull();
  screen.rerender(<Button buttonText="pay" onPress={second} disable />);
  press();
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});
