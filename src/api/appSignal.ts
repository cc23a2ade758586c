type Listener = (value: 'LOGOUT') => void;

let listeners: Listener[] = [];

/** Tells the whole app that the customer has to log in again. */
export const appSignal = {
  add: (listener: Listener) => {
    listeners = [...listeners, listener];
  },
  removeAll: () => {
    listeners = [];
  },
  dispatch: (value: 'LOGOUT') => {
    for (const listener of listeners) listener(value);
  },
};
