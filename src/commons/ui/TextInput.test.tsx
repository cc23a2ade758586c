/*
 * Checks that `TextInput` hands on a changed text whole or not at all. Each case sends one change
 * to a field and looks at two results: the calls of `onChangeText` and the message through
 * `toastService`, which is mocked and restored after each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { codeIn, mobileIn } from '@/bank/digits';
import { toastService } from '@/platform/toastService';
import { TextInput } from './TextInput';

afterEach(() => jest.restoreAllMocks());

const CARD = '9900111234567896';
const IBAN = 'IR06 0120 0000 0000 0055 1920 44';

// With a number keyboard digits are counted: the IBAN has 24 without its letters and spaces. 17
// digits after 16 are one too many and are dropped silently, while 18 after none count as pasted
// and bring the message. From 18 to 17 is taken, because the limit rises to the length already
// there.
test.each([
  ['a number is pasted with its separators', '', IBAN, 24, 'taken'],
  ['one digit too many is typed into the middle', CARD, `99000${CARD.slice(4)}`, 16, 'ignored'],
  ['a longer number is pasted', '', `${CARD}12`, 16, 'refused'],
  ['a number that was too long already is shortened', `${CARD}12`, `${CARD}1`, 16, 'taken'],
])('when %s, it never becomes another number', (_, value, text, maxLength, outcome) => {
  const show = jest.spyOn(toastService, 'show').mockImplementation();
  const onChangeText = jest.fn();
  render(
    <TextInput accessibilityLabel="number" keyboardType="numeric" {...{ value, maxLength, onChangeText }} />,
  );
  fireEvent.changeText(screen.getByLabelText('number'), text);
  expect(onChangeText.mock.calls).toEqual(outcome === 'taken' ? [[text]] : []);
  expect(show).toHaveBeenCalledTimes(outcome === 'refused' ? 1 : 0);
});

// The limit applies to what `reads` returns: the first text is longer than 11, but its result has
// exactly 11 digits.
test.each([
  ['+98 935 123 4567', mobileIn, 11, '09351234567'],
  ['\u200e ABCD 1234\u200e', codeIn, 8, 'ABCD1234'],
  ['ABCD 12345', codeIn, 8, undefined],
])('"%s" is judged by what counts in it', (text, reads, maxLength, taken) => {
  const show = jest.spyOn(toastService, 'show').mockImplementation();
  const onChangeText = jest.fn();
  render(<TextInput accessibilityLabel="code" value="" {...{ reads, maxLength, onChangeText }} />);
  // Given to the platform, the limit would cut the raw text before `reads` could see it.
  expect(screen.getByLabelText('code').props.maxLength).toBeUndefined();
  fireEvent.changeText(screen.getByLabelText('code'), text);
  expect(onChangeText.mock.calls).toEqual(taken ? [[taken]] : []);
  expect(show).toHaveBeenCalledTimes(taken ? 0 : 1);
});
