import { bankApi } from '@/api/bankApi';
import type { HttpResponse } from '@/api/http';
import type { Envelope } from '@/api/rows';
import type { AppThunk } from '@/store';
import { GET_CARTABLE_NOTIFICATION_SUCCESSFUL, GET_REASON_CODES_SUCCESSFUL } from '../actionTypes';
import { askBank } from '../askBank';

/** Loads what the customer hasn't asked for: a failure shows nowhere and changes nothing. It says whether it could. */
export const quietLoad =
  <Fields>(
    ask: () => Promise<HttpResponse<Envelope & Fields>>,
    type: string,
    pick: (answer: Fields) => unknown,
  ) =>
  (): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { said } = await askBank(ask);
    if (said) dispatch({ type, payload: pick(said) });
    return Boolean(said);
  };

/** How many items of the cartable wait for the customer. */
export const getCartableCount = quietLoad(
  bankApi.getDashboardCount,
  GET_CARTABLE_NOTIFICATION_SUCCESSFUL,
  ({ result }) => result,
);

/** What a transfer may be for. */
export const getReasonCodes = quietLoad(
  bankApi.getReasonCodes,
  GET_REASON_CODES_SUCCESSFUL,
  ({ list }) => list,
);
