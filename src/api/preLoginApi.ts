import { bind, callOf } from './bind';
import { preLoginHeaders } from './headers';
import { preLoginRows } from './rows/preLogin';

const client = { headers: preLoginHeaders, route: 'wrapper' } as const;

/** What the bank answers before anyone has logged in. */
export const preLoginApi = {
  headers: preLoginHeaders,
  call: callOf(client),
  ...bind(preLoginRows, client),
};
