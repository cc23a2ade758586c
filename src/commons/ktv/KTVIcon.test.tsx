/*
 * Checks which picture a name leads to, when a badge is drawn, and when the icon is a button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getImage, KTVIcon } from './KTVIcon';

// Case matters, and "constructor", which plain objects inherit, must not pass for a picture. Null
// alone gives none.
test.each([
  ['back', 'back'],
  ['Melli', 'Melli'],
  ['settings', 'account'],
  ['Back', 'account'],
  ['constructor', 'account'],
  ['', 'account'],
  [undefined, 'account'],
  [null, null],
])('the picture of %p is %p', (name, picture) => {
  expect(getImage(name)).toBe(picture);
});

// Whatever `Number` turns into 0 hides the badge, the empty text included; "new" becomes NaN and
// is shown.
test.each([
  [undefined, null],
  [0, null],
  ['0', null],
  ['', null],
  [12, '12'],
  ['new', 'new'],
])('a count of %p shows %p', (count, text) => {
  render(<KTVIcon name="bell" touchable={false} BadgeCount={count} />);
  if (text) screen.getByText(text);
  else expect(screen.toJSON()).not.toHaveTextContent(/[0-9]/);
});

test('is a named button, unless it is inside one', () => {
  const onPress = jest.fn();
  render(<KTVIcon name="back" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'بازگشت' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  screen.rerender(<KTVIcon name="back" onPress={onPress} touchable={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});
