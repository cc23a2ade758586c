import { secureStorage, TokenManager } from '@/storage';
import { bind, callOf } from './bind';
import { getToken, getTokenIfAny } from './getToken';
import { loggedInHeaders } from './headers';
import type { Marks } from './rows';
import { accountRows } from './rows/accounts';
import { cardServiceRows } from './rows/cardServices';
import { cartableRows } from './rows/cartable';
import { chakadRows } from './rows/chakad';
import { chequeRows } from './rows/cheques';
import { destinationRows } from './rows/destinations';
import { displayRows } from './rows/display';
import { otherRows } from './rows/others';
import { paymentRows } from './rows/payments';
import { profileRows } from './rows/profile';
import { reportRows } from './rows/reports';
import { securityRows } from './rows/security';
import { smartTransferRows } from './rows/smartTransfers';
import { speechRows } from './rows/speech';
import { transferRows } from './rows/transfers';

const headers = async (token: string | false | undefined, customerId: unknown, renew = getToken) =>
  loggedInHeaders(token || (await renew()), customerId);

const client = {
  headers: async ({ failOn401 }: Marks) =>
    headers(
      await TokenManager.getToken(),
      await secureStorage.getItem('cId'),
      failOn401 ? getTokenIfAny : getToken,
    ),
  route: 'wrapper',
} as const;

/**
 * Everything a customer does after the login. It is big: pages and sagas that are loaded on their first
 * use import it, never anything that the start of the app needs.
 */
export const bankApi = {
  headers,
  call: callOf(client),
  smsCall: callOf(client),
  ...bind(
    {
      ...transferRows,
      ...smartTransferRows,
      ...accountRows,
      ...destinationRows,
      ...reportRows,
      ...displayRows,
      ...profileRows,
      ...cartableRows,
      ...chequeRows,
      ...chakadRows,
      ...paymentRows,
      ...cardServiceRows,
      ...securityRows,
      ...otherRows,
      ...speechRows,
    },
    client,
  ),
};
