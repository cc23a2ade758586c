import { bind, callOf } from './bind';
import { counterHeaders } from './headers';
import { counterRows } from './rows/counter';
import { speechAtCounter } from './rows/speech';

const client = { headers: counterHeaders, route: 'direct' } as const;

/** The counter: what a card alone allows, without a login. */
export const virtualCounterApi = {
  headers: counterHeaders,
  call: callOf(client),
  ...bind({ ...counterRows, ...speechAtCounter }, client),
};
