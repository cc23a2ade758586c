import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, View } from 'react-native';
import { ErrorHint } from './ErrorHint';

const measure = (View as unknown as { prototype: View }).prototype.measureInWindow as jest.Mock;
measure.mockImplementation((onPlace) => onPlace(20, 300, 30, 36));

const bubble = () => screen.queryByText('too short');
const press = () => fireEvent.press(screen.getByRole('button', { name: 'too short' }));

test('shows the message until it is tapped', () => {
  render(<ErrorHint message="too short" />);
  press();
  fireEvent.press(screen.getByText('too short'));
  expect(bubble()).toBeNull();
});

test('waits for the keyboard to go, and shows nothing when the field goes first', () => {
  jest.useFakeTimers();
  const listeners: Record<string, (event: unknown) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as (event: unknown) => void;
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>;
  });
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const open = () => {
    render(<ErrorHint message="too short" />);
    act(() => listeners.keyboardWillShow({ endCoordinates: { height: 300 } }));
    press();
    expect(dismiss).toHaveBeenCalled();
    act(() => listeners.keyboardWillHide({}));
    expect(bubble()).toBeNull();
  };

  open();
  act(() => jest.advanceTimersByTime(100));
  expect(bubble()).not.toBeNull();
  screen.unmount();

  measure.mockClear();
  open();
  screen.unmount();
  act(() => jest.advanceTimersByTime(100));
  expect(measure).not.toHaveBeenCalled();
});
