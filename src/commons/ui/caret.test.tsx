/*
 * Checks where the caret stands after a page has rewritten the typed text with separators or a
 * prefix. A small model of the native field keeps text, caret and event count, sends each key as a
 * change event, and obeys the commands that React Native's own field sends back. Each case runs
 * with the caret rule of both systems.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { addAmountSeprator, addCardSeprator, digitsIn } from '@/bank/digits';
import { TextInput } from './TextInput';

// React Native's own field decides which text the native side gets, and when.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);
/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockNative = jest.fn();
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  dispatchCommand: (_field: object, command: string, args: unknown[]) => mockNative(command, ...args),
}));

/** Where a system leaves the caret when the app writes a text anew. */
const systems = {
  // Keeps the share of the text before the caret. A 3 typed behind the 12 of "120,000" gives
  // "1230,000" with the caret at 3; for "1,230,000" that is trunc(3 * 9 / 8) = 3, before the 3, so
  // the next digit would land in front of it.
  Android: (caret: number, before: number, after: number) => Math.trunc((caret * after) / before),
  // Keeps the distance from the end: the same 3 gives 9 - (8 - 3) = 4, behind the 3.
  iOS: (caret: number, before: number, after: number) => after - (before - caret),
};

function Page({ write }: { write: (text: string) => string }) {
  const [value, setValue] = useState('');
  return (
    <TextInput
      accessibilityLabel="number"
      keyboardType="numeric"
      onChangeText={(typed) => setValue(write(typed))}
      value={value}
    />
  );
}

/** Plays the native side of a field whose page writes each text anew. */
function startField(system: keyof typeof systems, write: (text: string) => string) {
  let text = '';
  let caret = 0;
  let eventCount = 0;

  mockNative.mockImplementation((command, count, newText: string | null, start: number) => {
    // A command answers the event whose count it carries; one that comes after a newer key is
    // dropped.
    if (command !== 'setTextAndSelection' || count !== eventCount) return;
    // Null leaves the text as it is and may still move the caret.
    if (newText !== null) {
      caret = systems[system](caret, text.length, newText.length);
      text = newText;
    }
    // A negative start means that no caret was asked for, so the system's own rule stands.
    if (start >= 0) caret = start;
  });

  render(<Page write={write} />);

  return {
    /** "<" is a backspace. */
    type(keys: string) {
      for (const key of keys) {
        const start = text.slice(0, caret);
        const changed = key === '<' ? start.slice(0, -1) : start + key;
        text = changed + text.slice(caret);
        caret = changed.length;
        eventCount += 1;
        const nativeEvent = { text, eventCount, selection: { start: caret, end: caret } };
        fireEvent(screen.getByLabelText('number'), 'change', { nativeEvent });
      }
    },
    tapBehind(start: string) {
      expect(text.startsWith(start)).toBe(true);
      caret = start.length;
    },
    read: () => `${text.slice(0, caret)}|${text.slice(caret)}`,
  };
}

describe.each(['Android', 'iOS'] as const)('on %s', (system) => {
  test.each([
    [
      'the digits of a corrected amount keep their order',
      addAmountSeprator,
      '12000000',
      '12,00',
      '<<35',
      '12,35|0,000',
    ],
    [
      'a backspace gets past a dash',
      addCardSeprator,
      '6037751212345678',
      '6037-',
      '<<',
      '603|7-5121-2345-678',
    ],
    [
      "a tap on the letters of an IBAN doesn't turn its digits round",
      (text: string) => `IR${digitsIn(text)}`,
      '8<',
      '',
      '8205',
      'IR8205|',
    ],
  ])('%s', (_, write, typed, start, correction, expected) => {
    const field = startField(system, write);
    field.type(typed);
    // For the IBAN the empty start puts the caret before "IR", so that the next 8 arrives as
    // "8IR".
    field.tapBehind(start);
    // With the card, the first backspace takes only the dash, and the page writes the same text
    // again. The caret has to stay before the dash, or the second one would never reach the 7.
    field.type(correction);
    expect(field.read()).toBe(expected);
  });
});
