/*
 * Checks what the field displays as it gains and loses the focus and when it is expanded.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextAreaWithFloatingLabel } from './TextAreaWithFloatingLabel';

jest.useFakeTimers();

const shown = () => screen.getByLabelText('text').props.value;

test('cuts a long text short only while nobody writes in it', () => {
  // The two sides of the limit: 40 characters still fit, 41 are the first to be cut.
  const [fitting, long] = ['x'.repeat(40), 'x'.repeat(41)];
  render(<TextAreaWithFloatingLabel placeholder="text" value={fitting} />);
  expect(shown()).toBe(fitting);
  screen.rerender(<TextAreaWithFloatingLabel placeholder="text" value={long} />);
  expect(shown()).toBe(`${fitting}...`);
  fireEvent(screen.getByLabelText('text'), 'focus');
  expect(shown()).toBe(long);
  fireEvent(screen.getByLabelText('text'), 'blur');
  expect(shown()).toBe(`${fitting}...`);
  // The focus is gone by now, so the whole text comes from expanding alone.
  fireEvent.press(screen.getByRole('button'));
  expect(shown()).toBe(long);
});
