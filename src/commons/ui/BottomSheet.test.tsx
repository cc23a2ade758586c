/*
 * Checks the closing behaviour that the sheets of both kits share, by sending raw responder events
 * to the parts marked `sheet` and `shade`. A table tells for each component which ways of closing
 * it has, and each way is tried on a fresh render. The later tests cover locked sheets, the finger
 * still held down, pulls that are too short, and a sheet that hides itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FilterList } from '../components/FilterList';
import { KTVDatePicker } from '../components/KTVDatePicker';
import { ScrollableBottemSheet } from '../components/ScrollableBottemSheet';
import { Sheetalus } from '../components/Sheetalus';
import { SheetModalNew } from '../components/SheetModalNew';
import { ActionSheet } from '../ktv/ActionSheet';
import { ModalSheet } from '../ktv/ModalSheet';
import { OverlaySheet } from '../ktv/OverlaySheet';

const sheet = () => screen.getByTestId('sheet');
const at = (pageY: number) => ({ nativeEvent: { pageY } });

/**
 * The order of the keys matters: the table's lists are compared with it.
 */
const ways = {
  back: () => fireEvent(sheet(), 'accessibilityEscape'),
  shade: () => fireEvent(screen.getByTestId('shade'), 'responderGrant'),
  // The default goes from 500 to 601, one more than the 100 that a swipe must exceed.
  swipe: (length = 101) => {
    fireEvent(sheet(), 'startShouldSetResponderCapture', at(500));
    fireEvent(sheet(), 'responderMove', at(500 + length));
    fireEvent(sheet(), 'responderRelease', at(500 + length));
  },
};

const close = jest.fn();
beforeEach(() => close.mockClear());

/**
 * `FilterList` gets these handlers only to be drawn; no test looks at their calls.
 */
const noFilter = { applyFilter: jest.fn(), removeFilter: jest.fn() };

test.each<[string, () => ReactElement, (keyof typeof ways)[]]>([
  ['OverlaySheet', () => <OverlaySheet isVisible closeModal={close} />, ['back', 'shade']],
  ['ModalSheet', () => <ModalSheet isVisible closeModal={close} />, ['back', 'shade', 'swipe']],
  ['ActionSheet', () => <ActionSheet visible onDismiss={close} />, ['back', 'shade']],
  ['FilterList', () => <FilterList isVisible closeModal={close} {...noFilter} />, ['back', 'shade', 'swipe']],
  ['Sheetalus', () => <Sheetalus isOpen onClose={close} />, ['back', 'shade', 'swipe']],
  ['SheetModalNew', () => <SheetModalNew isOpen onClose={close} />, ['back', 'shade']],
  ['KTVDatePicker', () => <KTVDatePicker isOpen onCancel={close} />, ['back', 'shade']],
  ['ScrollableBottemSheet', () => <ScrollableBottemSheet isOpen onClose={close} />, ['back', 'shade']],
])('%s asks to be closed by the ways it has', (_, draw, expected) => {
  // Tries all three ways on each component, so that one which closes without being listed fails
  // the test too.
  const closing = (Object.keys(ways) as (keyof typeof ways)[]).filter((way) => {
    // `beforeEach` runs once per test, not per way, so the count has to be reset here.
    close.mockClear();
    render(draw());
    ways[way]();
    // An argument would reach handlers that have an optional one of their own.
    expect(close.mock.calls.flat()).toEqual([]);
    // Exactly one call: a way that asked twice would drop out of the result.
    return close.mock.calls.length === 1;
  });
  expect(closing).toEqual(expected);
});

test('a locked sheet stays open whatever is tried', () => {
  render(<Sheetalus isOpen locked title="title" onClose={close} />);
  for (const way of Object.values(ways)) way();
  // The close button is tried as well, since it is not among `ways`.
  fireEvent.press(screen.getByText('بستن'));
  // Serves as a check: `getByText` throws if the sheet has gone.
  screen.getByText('title');
  render(<SheetModalNew isOpen lockedCancel onClose={close} />);
  for (const way of Object.values(ways)) way();
  expect(close).not.toHaveBeenCalled();
});

test('a sheet stays until the finger that closed it is lifted, or that would press what lies beneath', () => {
  // A sheet on its way out is `aria-hidden`, and queries can pass over such elements unless told
  // otherwise.
  const hidden = { includeHiddenElements: true };
  render(<OverlaySheet isVisible />);
  ways.shade();
  // The owner hides the sheet while the finger is still down, before any release has come.
  screen.rerender(<OverlaySheet />);
  const preventDefault = jest.fn();
  fireEvent(screen.getByTestId('shade', hidden), 'responderRelease', { preventDefault });
  expect(preventDefault).toHaveBeenCalledTimes(1);
  // Looks among hidden elements too, so null means that the shade is gone and not merely hidden.
  expect(screen.queryByTestId('shade', hidden)).toBeNull();
});

test('a short pull leaves the sheet open', () => {
  render(<ModalSheet isVisible closeModal={close} />);
  // 99 is under the limit of 100, so the sheet slides back without asking.
  ways.swipe(99);
  expect(close).not.toHaveBeenCalled();
});

test('a Sheetalus that hid itself comes back only when it is opened anew', () => {
  const draw = (isOpen: boolean) => <Sheetalus isOpen={isOpen} title="title" />;
  render(draw(true));
  fireEvent.press(screen.getByText('بستن'));
  // `isOpen` was true before and still is, so nothing has opened the sheet anew.
  screen.rerender(draw(true));
  expect(screen.queryByText('title')).toBeNull();
  // Going through false makes the next true count as a new opening.
  screen.rerender(draw(false));
  screen.rerender(draw(true));
  screen.getByText('title');
});
