/*
 * Drives an ErrorHint from the press to the bubble: how it closes, which side it opens to, and its
 * wait for the keyboard. Jest lays nothing out, so a mocked `measureInWindow` supplies the
 * anchor's place, and the side is read from flattened styles. In the last test keyboard events and
 * time are moved by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Keyboard, StyleSheet, View } from 'react-native';
import { ErrorHint } from './ErrorHint';
import { frameWidth } from './Frame';

const measure = View.prototype.measureInWindow as jest.Mock;
measure.mockImplementation((onPlace) => onPlace(20, 300, 30, 36));

const bubble = () => screen.queryByText('too short');
const press = () => fireEvent.press(screen.getByRole('button', { name: 'too short' }));

test('shows the message until it is tapped', () => {
  render(<ErrorHint message="too short" />);
  press();
  fireEvent.press(screen.getByText('too short'));
  expect(bubble()).toBeNull();
});

// In a frame 400 wide, 0.55 puts the anchor at 220 and leaves 180, enough for the LEAST_ROOM of
// 160; 0.9 leaves only 40, so the bubble turns left.
test.each([
  ['to the right in Persian', 0.55, 'flex-start'],
  ['to the left where the right has no room', 0.9, 'flex-end'],
])('opens %s, and no further than the screen', (_, share, alignItems) => {
  measure.mockImplementationOnce((onPlace) => {
    const margin = (Dimensions.get('window').width - frameWidth()) / 2;
    onPlace(margin + frameWidth() * share, 300, 30, 36);
  });
  render(<ErrorHint message="too short" />);
  press();
  const styles = screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style));
  // The side that stays at 0 ends the bubble's room at the screen's edge, and 300 is the anchor's
  // own y.
  expect(styles).toContainEqual(
    expect.objectContaining({ height: 300, alignItems, [alignItems === 'flex-start' ? 'right' : 'left']: 0 }),
  );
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
  // Goes while the 100 ms are still running; the measuring put off until then must not happen.
  screen.unmount();
  act(() => jest.advanceTimersByTime(100));
  expect(measure).not.toHaveBeenCalled();
});
