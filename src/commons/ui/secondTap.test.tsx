/*
 * Checks the squares that catch a second tap where the finger was, after a press has changed what
 * is drawn there. Each test draws a `Frame`, presses its key through `pressKey`, draws the frame
 * anew and counts the squares. They depend on what came, went or moved, and end with time on the
 * fake clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Button } from './Button';
import { Frame } from './Frame';
import { Layer } from './Layer';
import { Pressable } from './Pressable';

jest.useFakeTimers();

const touch = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });
const frame = (content?: ReactNode, key = 'key', isOpen = false) => (
  <Frame testID="frame">
    <Pressable accessibilityLabel={key} aria-expanded={isOpen} />
    {content}
  </Frame>
);
/** A key of 50 points, whose top lies at the given place once the press has done its work. */
function pressKey(top: number) {
  // What the page itself has brought is old by now.
  act(() => jest.advanceTimersByTime(500));
  // The touch below is at 320: a top of 300 leaves the key under the finger (300 to 350), one of
  // 400 doesn't.
  const box = { left: 0, right: 390, top, bottom: top + 50 };
  // The frame has to hear of the touch before the key does, as it gives the place for the squares.
  fireEvent(screen.getByTestId('frame'), 'startShouldSetResponderCapture', touch(100, 320));
  fireEvent(screen.getByLabelText('key'), 'pressIn', { currentTarget: { getBoundingClientRect: () => box } });
}
/**
 * Queries may pass over what is hidden from screen readers, so hidden squares are asked for too.
 */
const squares = () => screen.queryAllByTestId('secondTap', { includeHiddenElements: true });
const layer = (
  <Layer key="it" isVisible>
    {null}
  </Layer>
);

test.each([
  ['a wide button comes', null, <Button key="it" />],
  ['a wide button goes', <Button key="it" />, null],
  ['a layer comes', null, layer],
  ['a layer goes', layer, null],
])('where the finger was, nothing can be hit for half a second once %s', (_, before, after) => {
  render(frame(before));
  pressKey(300);
  expect(squares()).toHaveLength(0);
  screen.rerender(frame(after));
  // 80 points wide and high around the touch at 100, 320: 100 - 40 = 60 and 320 - 40 = 280.
  for (const square of squares()) expect(square).toHaveStyle({ left: 60, top: 280, width: 80, height: 80 });
  // The loop above would pass without a single square.
  expect(squares().length).toBeGreaterThan(0);
  act(() => jest.advanceTimersByTime(500));
  expect(squares()).toHaveLength(0);
});

test.each([
  ['whoever goes on tapping hits nothing until they pause', false, 1],
  ['whoever goes back several pages need not pause', true, 0],
])('%s', (_, repeats, count) => {
  const page = (content?: ReactNode) => (
    <Frame testID="frame">
      <Pressable accessibilityLabel="key" repeats={repeats} />
      {content}
    </Frame>
  );
  render(page());
  pressKey(300);
  screen.rerender(page(<Button />));
  act(() => jest.advanceTimersByTime(400));
  // A tap on the square at 400 ms starts its half second again, so it is still there at 800 and
  // gone at 900. With `repeats` the tap changes nothing, and it has ended at 500.
  act(() => void fireEvent(squares()[0], 'startShouldSetResponder'));
  act(() => jest.advanceTimersByTime(400));
  expect(squares()).toHaveLength(count);
  act(() => jest.advanceTimersByTime(100));
  expect(squares()).toHaveLength(0);
});

// A new row alone brings no square; it matters whether the pressed key still lies where the finger
// was.
test.each([
  ['stays under the finger', 300, 0],
  ['has made way for others', 400, 1],
])('a row comes elsewhere, and the key that was pressed %s', (_, top, count) => {
  render(frame());
  pressKey(top);
  screen.rerender(frame(<Pressable />));
  expect(squares()).toHaveLength(count);
});

// Nothing comes, goes or moves here: a new label or `aria-expanded` on the same key is enough.
test.each([
  ['means something else', frame(null, 'another key')],
  ['would close what it has opened', frame(null, 'key', true)],
])('the key that was pressed now %s', (_, after) => {
  render(frame());
  pressKey(300);
  screen.rerender(after);
  expect(squares()).toHaveLength(1);
});

test('who scrolls can go on at once', () => {
  render(frame());
  pressKey(300);
  // A move after the press makes it a scroll, which takes back the noted touch.
  fireEvent(screen.getByTestId('frame'), 'moveShouldSetResponderCapture', touch(100, 300));
  screen.rerender(frame(<Button />));
  expect(squares()).toHaveLength(0);
});

test('in a browser, what comes while the finger is down takes no press from it', () => {
  render(frame());
  // Comes before the press, so that the frame knows the finger is still down when the button
  // appears.
  fireEvent(screen.getByTestId('frame'), 'pointerDown');
  pressKey(300);
  screen.rerender(frame(<Button />));
  expect(squares()).toHaveLength(0);
  fireEvent(screen.getByTestId('frame'), 'pointerUp');
  // The square is only put off: it comes shortly after the finger is lifted, not with the event
  // itself.
  act(() => jest.advanceTimersByTime(20));
  expect(squares()).toHaveLength(1);
});
