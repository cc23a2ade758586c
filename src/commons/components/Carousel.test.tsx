import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { SCREEN } from '../../platform/screen';
import { Text } from '../ui/Text';
import { Carousel } from './Carousel';

const STEP = SCREEN.width - 108;
const setIndex = jest.fn();
const renderItem = jest.fn(({ item }: { item: string }) => <Text>{item}</Text>);

const show = (data: string[], index: number) => (
  <Carousel data={data} index={index} setIndex={setIndex} renderItem={renderItem} />
);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('tells the item on which a swipe comes to rest, counted from the right', () => {
  render(show(['a', 'b', 'c'], 0));
  const list = screen.UNSAFE_getByType(ScrollView);
  const swipe = (x: number) => fireEvent.scroll(list, { nativeEvent: { contentOffset: { x, y: 0 } } });
  swipe(STEP);
  act(() => jest.advanceTimersByTime(100));
  swipe(STEP * 0.2);
  expect(setIndex).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(120));
  expect(setIndex.mock.calls).toEqual([[2]]);
});

test('a row that is gone chooses nothing', () => {
  render(show(['a', 'b', 'c'], 0));
  const { onScroll } = screen.UNSAFE_getByType(ScrollView).props;
  screen.unmount();
  onScroll({ nativeEvent: { contentOffset: { x: 0, y: 0 } } });
  jest.advanceTimersByTime(200);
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
  expect(scrollTo).toHaveBeenLastCalledWith({ x: (2 - next) * STEP });
});

test('a lone item is told so, and there is nowhere to go', () => {
  render(show(['a'], 0));
  expect(renderItem).toHaveBeenCalledWith({ item: 'a', index: 0 }, true);
  expect(screen.queryByRole('button')).toBeNull();
});
