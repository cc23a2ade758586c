/*
 * Drives the carousel with made-up scroll events and arrow presses, and checks which item it
 * reports and where it scrolls. The row runs from right to left, so offsets count from the last
 * item: of three, item 0 lies at two steps, item 1 at one and item 2 at zero. As `setIndex` is a
 * mock, `rerender` plays the owner who passes the new index back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { SCREEN } from '@/platform/screen';
import { Text } from '../ui/Text';
import { Carousel } from './Carousel';

/**
 * The width of one item: the screen less a margin of 54 on each side.
 */
const STEP = SCREEN.width - 108;
const setIndex = jest.fn();
const renderItem = jest.fn(({ item }: { item: string }) => <Text>{item}</Text>);

const show = (data: string[], index: number) => (
  <Carousel data={data} index={index} setIndex={setIndex} renderItem={renderItem} />
);

const scrolled = (x: number, width = SCREEN.width) => ({
  nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width } },
});

beforeEach(() => jest.clearAllMocks());

test('tells at once which item a swipe has brought to the middle, and leaves the row to the finger', () => {
  render(show(['a', 'b', 'c'], 0));
  const list = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo' as never).mockClear();
  // 1.6 rounds to 2, and 2 - 2 is item 0, which is already chosen. Below, 1.4 rounds to 1, which
  // gives item 1.
  fireEvent.scroll(list, scrolled(STEP * 1.6));
  expect(setIndex).not.toHaveBeenCalled();
  fireEvent.scroll(list, scrolled(STEP * 1.4));
  expect(setIndex.mock.calls).toEqual([[1]]);

  screen.rerender(show(['a', 'b', 'c'], 1));
  expect(scrollTo).not.toHaveBeenCalled();
  // Still the place of item 0: the starting offset doesn't follow an index that came from a swipe.
  expect(list.props.contentOffset.x).toBe(2 * STEP);
});

test('a row that is hidden or gone chooses nothing', () => {
  render(show(['a', 'b', 'c'], 0));
  // Taken out beforehand, so that it can still be called after the row is unmounted.
  const { onScroll } = screen.UNSAFE_getByType(ScrollView).props;
  onScroll(scrolled(0, 0));
  screen.unmount();
  onScroll(scrolled(0));
  expect(setIndex).not.toHaveBeenCalled();
});

test.each([
  ['بعدی', 1, 2],
  ['قبلی', 1, 0],
  ['بعدی', 2, 2],
  ['قبلی', 0, 0],
])('the arrow "%s" leads from %i to %i', (name, index, next) => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo' as never);
  render(show(['a', 'b', 'c'], index));
  fireEvent.press(screen.getByRole('button', { name }));
  // Mounting scrolls the row too, so only the last call counts. At either end the target stays the
  // item itself.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: (2 - next) * STEP });
});

test('a lone item is told so, and there is nowhere to go', () => {
  render(show(['a'], 0));
  expect(renderItem).toHaveBeenCalledWith({ item: 'a', index: 0 }, true);
  expect(screen.queryByRole('button')).toBeNull();
});
