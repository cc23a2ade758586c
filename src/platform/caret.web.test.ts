/**
 * Runs the browser's two input listeners on a plain object in place of a field. The fake window
 * collects them in the order in which the module adds them; each case calls the first, rewrites
 * the text as a page would, and calls the second.
 */
type Listener = (event: object) => void;

const listeners: Listener[] = [];
Object.assign(globalThis, {
  window: { addEventListener: (_: string, listener: Listener) => listeners.push(listener) },
});
// Required only once the fake window stands, since the module adds its listeners while it loads.
require('./caret.web');

/** "|" is the caret: in the text as typed, in what the page makes of it, and where it has to be then. */
test.each([
  ['15|,250', '15,250', '15|,250'],
  ['150|,250', '150,250', '150|,250'],
  ['9|123', '۹۱۲۳', '۹|۱۲۳'],
  ['1|250', '1,250', '1|,250', 'deleteContentBackward'],
  ['1|250', '1,250', '1,|250', 'deleteContentForward'],
  ['6037|', '6037-', '6037-|'],
  ['13|', '', '|'],
  ['۵|😀', '5😀', '5|😀'],
  ['8|IR', 'IR8', 'IR8|', 'insertText', 'numeric'],
  ['0|IR82', 'IR082', 'IR0|82', 'insertText', 'numeric'],
])('%s, shown as "%s", goes on at %s', (typed, shown, expected, inputType = 'insertText', inputMode = '') => {
  const at = (text: string) => ({ value: text.replace('|', ''), selectionEnd: text.indexOf('|') });
  const target = {
    ...at(typed),
    inputMode,
    setSelectionRange(caret: number) {
      this.selectionEnd = caret;
    },
  };
  const [before, after] = listeners;
  before?.({ target });
  // A rewritten text gets its caret at the end, as in a browser.
  if (shown !== target.value) Object.assign(target, at(`${shown}|`));
  after?.({ target, inputType });
  expect(target).toMatchObject(at(expected));
});
