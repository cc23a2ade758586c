import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { Button } from './Button';
import { FIRST_LOOK, noteTouch, outcomeFollows, useCover, useSendingPage } from './firstLook';

// The real module is wanted here, even where the test setup puts a mock in its place.
jest.unmock('./firstLook');
jest.useFakeTimers();

type Page = ComponentProps<typeof NavigationContext.Provider>['value'];
const listeners = new Set<[event: string, tell: () => void]>();
const pageIs = (event: 'blur' | 'focus') =>
  act(() => {
    for (const [awaited, tell] of listeners) if (awaited === event) tell();
  });
/**
 * A new object for each drawing: pages that send are remembered by identity, so a shared one would
 * stay marked for later tests.
 */
const newPage = () =>
  ({
    addListener: (...listener: [string, () => void]) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  }) as unknown as Page;

const onPress = jest.fn();
/**
 * Gives 0 or 1, as a disabled button passes no press on.
 */
const presses = () => {
  onPress.mockClear();
  fireEvent.press(screen.getByRole('button'));
  return onPress.mock.calls.length;
};
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const draw = (content = <Button buttonText="pay" onPress={onPress} />) =>
  render(<NavigationContext.Provider value={newPage()}>{content}</NavigationContext.Provider>);

/**
 * Draws nothing, but counts as the topmost layer while it is mounted.
 */
const Cover = () => useCover() && null;
let showCover: (isThere: boolean) => void;
function SendingPage() {
  const [isCovered, setCovered] = useState(false);
  showCover = setCovered;
  // Has to run before the button is drawn, which looks for the page's mark only once, at its first
  // drawing.
  useSendingPage();
  return (
    <>
      <Button buttonText="pay" color="blue" onPress={onPress} />
      {isCovered && <Cover />}
    </>
  );
}

// The foot of a page.
Object.assign(View.prototype, { getBoundingClientRect: () => ({ x: 16, y: 700, width: 358, height: 41 }) });

test('a button of a page that sends takes no press before it could be read, and never looks disabled', () => {
  draw(<SendingPage />);
  wait(FIRST_LOOK - 1);
  expect(presses()).toBe(0);
  expect(screen.getByRole('button')).toBeDisabled();
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: 'blue' });
  wait(1);
  expect(presses()).toBe(1);
});

describe('once a page or a layer has closed over it', () => {
  const touch = (pageY: number) => noteTouch({ nativeEvent: { pageX: 50, pageY } } as GestureResponderEvent);
  const page = () => {
    // The full wait shows that a covered button doesn't come free with time.
    pageIs('blur');
    wait(FIRST_LOOK);
    expect(presses()).toBe(0);
    return () => pageIs('focus');
  };
  const layer = () => {
    act(() => showCover(true));
    wait(FIRST_LOOK);
    expect(presses()).toBe(0);
    return () => act(() => showCover(false));
  };

  // The button reaches from 700 to 741. A touch at 720 hits it, and 100 ms later 500 - 100 = 400
  // are left. One at 200 is more than 24 points above, so nothing is left to wait for. After 500
  // ms the touch no longer explains the uncovering, and the full time counts anew.
  test.each([
    ['a tap on its place closed the page', page, 720, 100, 400],
    ['a tap on its place closed the layer', layer, 720, 100, 400],
    ['a tap elsewhere closed the page', page, 200, 100, 0],
    ['a tap elsewhere closed the layer', layer, 200, 100, 0],
    ['the layer closed by itself', layer, 720, FIRST_LOOK, FIRST_LOOK],
  ])('where %s', (_, cover, y, elapsed, pause) => {
    draw(<SendingPage />);
    wait(FIRST_LOOK);
    const uncover = cover();
    touch(y);
    wait(elapsed);
    uncover();
    if (pause) {
      wait(pause - 1);
      expect(presses()).toBe(0);
      wait(1);
    }
    expect(presses()).toBe(1);
  });
});

test('no other button waits, but those that come with an outcome do', () => {
  draw();
  expect(presses()).toBe(1);
  // A button decides at its first drawing whether it is careful, so the second half needs a new
  // one.
  screen.unmount();
  // Stays noted in the module for five seconds of the fake clock: a plain button drawn by a later
  // test would wait too.
  outcomeFollows();
  draw();
  expect(presses()).toBe(0);
});
