type Field = HTMLInputElement | HTMLTextAreaElement;

const isSeparator = (sign = '') => /[,٬\-\s]/.test(sign);
const countSigns = (text: string) => [...text].filter((sign) => !isSeparator(sign)).length;

let typed = '';
let following = 0;

// A page may write a text anew while it is typed: with commas between the digits, or Persian digits. Browsers
// then put the caret at the end, where the next digit would be a wrong one. These listeners stand around
// the page's own.
window.addEventListener(
  'input',
  ({ target }) => {
    const { value, selectionEnd } = target as Field;
    typed = value;
    following = countSigns(value.slice(selectionEnd ?? value.length));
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
  let caret = value.length;
  while (caret > 0 && countSigns(value.slice(caret)) < following) caret -= 1;
  // The next backspace has to meet a digit, not a comma that would come back.
  const deletesForward = event.inputType === 'deleteContentForward';
  while (!deletesForward && following > 0 && isSeparator(value[caret - 1])) caret -= 1;
  field.setSelectionRange(caret, caret);
});
