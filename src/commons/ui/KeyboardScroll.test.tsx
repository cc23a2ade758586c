/*
 * Gives KeyboardScroll a made-up field and a height of 400 with the keyboard up, then compares the
 * calls of `scrollTo`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, TextInput } from 'react-native';
import { KeyboardScroll } from './KeyboardScroll';

jest.mock('@/platform/keyboard', () => ({ useKeyboard: () => ({ shown: true }) }));

// 350 + 40 + 100 - 400 = 90, beyond the offset of 0, so the list scrolls; for 200 the sum is -60
// and nothing moves.
test.each([
  ['close to the keyboard rises 100 above it', 350, [[{ y: 90 }]]],
  ['that is high enough stays', 200, []],
])('a field %s', (_, top, scrolls) => {
  const measureLayout = (_content: unknown, tell: CallableFunction) => tell(0, top, 300, 40);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureLayout } as never);
  render(<KeyboardScroll>{null}</KeyboardScroll>);
  const list = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(list.instance, 'scrollTo').mockClear();
  fireEvent(list, 'layout', { nativeEvent: { layout: { height: 400 } } });
  expect(scrollTo.mock.calls).toEqual(scrolls);
});
