/*
 * Checks `Tabs` through a small page that holds the selection, as a caller would. Each tab
 * contains a field with its own state, so a tab that was unmounted would come back empty.
 * `fields(true)` lists the tabs that are built and `fields(false)` those that aren't hidden. The
 * swipe tests send scroll events by hand, with offsets worked out from `frameWidth()`.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { resourcesI18n } from '@/i18n';
import { frameWidth } from './Frame';
import { Tabs } from './Tabs';
import { TextInput } from './TextInput';

const keys = ['first', 'second', 'third'];

function Page(options: { swipes?: boolean; eager?: boolean }) {
  const [selected, select] = useState('first');
  const tabs = keys.map((key) => ({ key, title: key, content: <Form name={key} /> }));
  return <Tabs tabs={tabs} selected={selected} onSelect={select} {...options} />;
}

function Form({ name }: { name: string }) {
  const [text, setText] = useState('');
  return <TextInput accessibilityLabel={`${name} field`} value={text} onChangeText={setText} />;
}

const fields = (includeHiddenElements: boolean) =>
  keys.filter((key) => screen.queryByLabelText(`${key} field`, { includeHiddenElements }));
const open = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

// The language lives outside the rendered tree and outlasts a test, so it is put back for whatever
// runs next.
afterAll(() => resourcesI18n.changeLanguage('fa'));

test.each([false, true])('builds a tab on first sight and keeps its form (swipes: %s)', (swipes) => {
  render(<Page swipes={swipes} />);
  expect(fields(true)).toEqual(['first']);
  fireEvent.changeText(screen.getByLabelText('first field'), 'kept');
  open('third');
  expect([fields(false), fields(true)]).toEqual([['third'], ['first', 'third']]);
  open('first');
  expect(screen.getByLabelText('first field')).toHaveDisplayValue('kept');
});

test('builds all tabs at once when asked to', () => {
  render(<Page eager />);
  expect([fields(false), fields(true)]).toEqual([['first'], keys]);
});

// Offsets count from the left, but Persian lays its pages out from the right. In English "first"
// rests at 0, and 0.3 is on the way up to "second"; in Persian "first" rests at 2, and 1.7 is on
// the way down to it. The middle page rests at 1 in both, so the last step is the same.
test.each([
  ['en', 0.3],
  ['fa', 1.7],
] as const)('a swipe in %s shows the next tab, and selects it where it rests', async (language, onTheWay) => {
  await resourcesI18n.changeLanguage(language);
  render(<Page swipes />);
  const scrollTo = (place: number) =>
    fireEvent.scroll(screen.getByTestId('tabPages'), {
      nativeEvent: { contentOffset: { x: place * frameWidth() } },
    });
  scrollTo(onTheWay);
  expect([fields(false), fields(true)]).toEqual([['first'], ['first', 'second']]);
  scrollTo(1);
  // The selection follows from a timer that starts once the page rests, not from the scroll event
  // itself, so it has to be waited for.
  await waitFor(() => expect(screen.getByRole('tab', { name: 'second' })).toBeSelected());
});

// In Persian an offset of 0 is the place of "third": if this event were followed, that tab would
// be built and show up in `fields(true)`.
test('takes it for no swipe when a page that has been covered is told an offset of 0', async () => {
  await resourcesI18n.changeLanguage('fa');
  render(<Page swipes />);
  fireEvent.scroll(screen.getByTestId('tabPages'), {
    nativeEvent: { contentOffset: { x: 0 }, layoutMeasurement: { width: 0 } },
  });
  expect(fields(true)).toEqual(['first']);
});
