/*
 * Types into the row of boxes as a keyboard would and checks what it reports. Codes and the
 * submission go into one shared list, so their order can be compared too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KTVOtpTextInput } from './KTVOtpTextInput';

const told: string[] = [];
const draw = (numberOfInputs: number, inputLength: number) => {
  told.length = 0;
  render(
    <KTVOtpTextInput
      numberOfInputs={numberOfInputs}
      inputLength={inputLength}
      onChangeText={(code) => told.push(code)}
      onSubmit={() => told.push('submitted')}
    />,
  );
};

const box = (place: number) => screen.getAllByLabelText(/./)[place - 1];
const press = (place: number, key: string) => fireEvent(box(place), 'keyPress', { nativeEvent: { key } });
/**
 * The key comes before the text, since the field decides by the last key whether a shorter text is
 * a new one or the rest of an erased one.
 */
function type(place: number, text: string) {
  press(place, text.slice(-1));
  fireEvent.changeText(box(place), text);
}

test('reports the whole code before it is submitted', () => {
  draw(4, 1);
  for (const digit of [1, 2, 3, 4]) type(digit, String(digit));
  expect(told).toEqual(['1', '12', '123', '1234', 'submitted']);
});

test('Backspace empties the box, or the one before an empty one', () => {
  draw(3, 2);
  type(1, '12');
  type(2, '34');
  press(3, 'Backspace');
  expect(told.at(-1)).toBe('12');
  press(1, 'Backspace');
  // The "1" that Backspace leaves of "12" is shorter than what was erased, so it is dropped and
  // the code stays empty.
  fireEvent.changeText(box(1), '1');
  expect(told.at(-1)).toBe('');
  type(1, '5');
  expect(told.at(-1)).toBe('5');
});
