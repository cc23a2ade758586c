import type { Ref } from 'react';
import { countSigns, placeCaret } from './caretPlace';

type Field = HTMLInputElement | HTMLTextAreaElement;

const takesNumber = ({ inputMode, type }: Field) => inputMode === 'numeric' || type === 'tel';

let typed = '';
let following = 0;

// A page may write a text anew while it is typed: with commas between the digits, or Persian digits. Browsers
// then put the caret at the end, where the next digit would be a wrong one. These listeners stand around
// the page's own.
window.addEventListener(
  'input',
  ({ target }) => {
    const field = target as Field;
    const { value, selectionEnd } = field;
    typed = value;
    following = countSigns(value.slice(selectionEnd ?? value.length), takesNumber(field));
  },
  true,
);
window.addEventListener('input', (event) => {
  const field = event.target as Field;
  const { value, selectionEnd } = field;
  const isAsTyped = value === typed;
  // It may be a PIN.
  typed = '';
  if (isAsTyped || selectionEnd === null) return;
  const deletesForward = event.inputType === 'deleteContentForward';
  const caret = placeCaret(value, following, takesNumber(field), deletesForward);
  field.setSelectionRange(caret, caret);
});

/** The listeners above mind all fields. */
export const useCaret = <Input>(ref: Ref<Input> | undefined) => ({ ref, follow() {} });
