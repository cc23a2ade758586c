import { type Ref, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { countSigns, placeCaret } from './caretPlace';

type Field = { setSelection(start: number, end: number): void };
/** Both systems tell where the caret is; the toolkit's types leave it out. */
type Change = { nativeEvent: { text: string; selection?: { end: number } } };

/**
 * A page may write a text anew while it is typed: with commas between the digits, or Persian digits. Android
 * then moves the caret among other digits, and iOS leaves it behind a comma that no backspace removes. This
 * puts it back where it was typed. `shown` is the text that the page gives the field.
 */
export function useCaret<Input extends Field>(
  ref: Ref<Input> | undefined,
  shown: string | undefined,
  isNumber: boolean,
) {
  const field = useRef<Input>(null);
  useImperativeHandle(ref, () => field.current as Input, []);
  // As state, so that a text that the page refuses, and draws nothing for, is minded too.
  const [typed, setTyped] = useState({ text: shown, following: 0 });

  const correct = useEffectEvent(({ text, following }: typeof typed) => {
    if (shown === undefined || shown === text) return;
    const caret = placeCaret(shown, following, isNumber);
    field.current?.setSelection(caret, caret);
  });
  // The toolkit's field has sent the new text by now: its effects run before those of what holds it.
  useLayoutEffect(() => correct(typed), [typed]);

  return {
    ref: field,
    follow({ nativeEvent: { text, selection } }: Change) {
      if (selection) setTyped({ text, following: countSigns(text.slice(selection.end), isNumber) });
    },
  };
}
