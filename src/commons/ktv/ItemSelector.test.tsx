/*
 * Draws an `ItemSelector` over three records, types terms into its search field and reads back
 * which names are still on the screen. Taps then show what `onDismiss` receives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../ui/Text';
import { ItemSelector } from './ItemSelector';

/**
 * Between them the fields hold texts, lists, a record, null and numbers, so that a search meets
 * each kind of value.
 */
const people = [
  { name: 'Sara', tags: ['gold', 'new'], bank: { code: '12' }, age: 12 },
  { name: 'Dara 12', tags: [], bank: null, age: 40 },
  { name: 'sara', tags: ['golden'], bank: { code: '120' }, age: 12 },
];
const dismiss = jest.fn();
const draw = (data: typeof people) => (
  <ItemSelector
    popup
    header="People"
    data={data}
    renderItem={({ name }) => <Text>{name}</Text>}
    onDismiss={dismiss}
    searchable
    searchableFields={['name', 'tags', 'bank', 'age']}
  />
);
const search = (term: string) => fireEvent.changeText(screen.getByLabelText('جستوجو'), term);
const names = () => people.map(({ name }) => name).filter((name) => screen.queryByText(name));

// "gold" misses the tag "golden", because a list needs an equal value. "12" finds a bank code and
// a part of a name, but not the age 12, which is a number.
test.each([
  ['ara', ['Sara', 'Dara 12', 'sara']],
  ['Sara', ['Sara']],
  ['gold', ['Sara']],
  ['12', ['Sara', 'Dara 12']],
  ['۱۲', []],
  ['', ['Sara', 'Dara 12', 'sara']],
])('the term "%s" finds %j', (term, expected) => {
  render(draw(people));
  // Empties the list first, so that the empty term has to bring all three back.
  search('x');
  search(term);
  expect(names()).toEqual(expected);
});

test('a record that is no longer offered cannot be found', () => {
  render(draw(people));
  search('ara');
  screen.rerender(draw(people.slice(1)));
  expect(names()).toEqual(['Dara 12', 'sara']);
});

test('a tap on an entry chooses it; one on the title closes without a choice', () => {
  render(draw(people));
  fireEvent.press(screen.getByText('sara'));
  expect(dismiss).toHaveBeenLastCalledWith(people[2]);
  fireEvent(screen.getByText('People'), 'responderRelease');
  expect(dismiss).toHaveBeenLastCalledWith();
});
