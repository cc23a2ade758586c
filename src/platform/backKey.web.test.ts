/*
 * Tests the back key against a small imitation of the browser's window, document and history. The
 * globals must be in place before the first `onBackKey`, which attaches its listeners to them.
 * Events are delivered synchronously, so a call of `history.back()` returns with all handlers
 * asked. History and listeners carry over between the tests, and the second one needs the guard
 * entry that the first leaves behind.
 */
import { onBackKey } from './backKey.web';

type Listener = (event: object) => void;

/** A window whose history has a page before the app. */
const listeners: Record<string, Listener[]> = {};
const send = (name: string, event: object) => listeners[name]?.map((listener) => listener(event));
const entries: unknown[] = ['another page', null];
let current = 1;
const move = (steps: number) => {
  current += steps;
  // At 0 the app has been left, so it hears nothing more.
  if (current > 0) send('popstate', { state: entries[current] });
};
Object.assign(globalThis, {
  window: {
    addEventListener: (name: string, listener: Listener) => {
      listeners[name] = [...(listeners[name] ?? []), listener];
    },
  },
  document: { dispatchEvent: (event: object) => send('keyup', event) },
  // Called with `new`, a function that returns an object yields that object, so `key` can be read
  // from it.
  KeyboardEvent: function KeyboardEvent(_: string, event: object) {
    return event;
  },
  history: {
    get state() {
      return entries[current];
    },
    pushState: (state: unknown) => {
      // Drops the entries ahead of the current one, as a browser does: from 1, the new state lands
      // at 2 and is the last.
      entries.splice(++current, Number.POSITIVE_INFINITY, state);
    },
    forward: () => move(1),
    back: () => move(-1),
  },
});

const pressed: string[] = [];
/**
 * `push` gives the new length, which is above 0, so the answer is `takes`.
 */
const listen = (name: string, takes: boolean) => onBackKey(() => pressed.push(name) > 0 && takes);

test('the newest handler is asked first, and the first that takes the press ends it', () => {
  const ends = [listen('page', true), listen('sheet', true), listen('tooltip', false)];
  // This first touch puts the guard at 2. Going back then moves to 1, the sheet takes the press,
  // and the app goes forward to 2 again.
  send('pointerdown', { isTrusted: true });
  history.back();
  expect(pressed.splice(0)).toEqual(['tooltip', 'sheet']);
  ends[1]?.();
  history.back();
  send('keyup', { key: 'Escape' });
  expect(pressed.splice(0)).toEqual(['tooltip', 'page', 'tooltip', 'page']);
  expect(current).toBe(2);
  // The sheet's handler was already removed; ending it again finds nothing and changes nothing.
  for (const end of ends) end();
});

test('a press that nobody takes leaves the app', () => {
  const end = listen('page', false);
  history.back();
  expect(pressed.splice(0)).toEqual(['page']);
  expect(entries[current]).toBe('another page');
  end();
});
