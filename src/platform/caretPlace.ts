const isSeparator = (sign = '') => /[,٬\-\s]/.test(sign);

/** Counts all but separators; where numbers are typed, only digits: the page may add the "IR" of an IBAN. */
export const countSigns = (text: string, isNumber: boolean) =>
  text.replace(isNumber ? /[^\d۰-۹٠-٩]/g : /[,٬\-\s]/g, '').length;

/** The caret's place in a text that was written anew while it was typed: before as many signs as it had been. */
export function placeCaret(text: string, following: number, isNumber: boolean, deletesForward = false) {
  let caret = text.length;
  while (caret > 0 && countSigns(text.slice(caret), isNumber) < following) caret -= 1;
  // The next backspace has to meet a digit, not a comma that would come back.
  while (!deletesForward && following > 0 && isSeparator(text[caret - 1])) caret -= 1;
  return caret;
}
