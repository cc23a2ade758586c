import { bankApi } from '@/api/bankApi';
import type { HttpResponse } from '@/api/http';
import type { Envelope } from '@/api/rows';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { askBank, shortReasonOf } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { ofAccount, ofCard, ofCounter, type Phases } from './harimSlice';

function pinRequests(types: Phases, send: (body: object) => Promise<HttpResponse<Envelope>>) {
  let latest = 0;

  /**
   * True when the bank has agreed; fails with a `message`, and with the `refusal` unless no answer came. False when
   * nobody waits for the answer any more, because the button was made ready or pressed again in the meantime.
   */
  const request =
    (body: object): AppThunk<Promise<boolean>> =>
    async (dispatch) => {
      const turn = ++latest;
      dispatch({ type: types.loading });
      const { said, failure, refusal } = await askBank(() => send(body), shortReasonOf);
      if (turn !== latest) return false;
      dispatch({ type: said ? types.accepted : types.ready });
      if (!said) throw { message: failure, refusal };
      return true;
    };

  const makeReady = (): AppThunk<void> => (dispatch) => {
    latest++;
    dispatch({ type: types.ready });
  };

  return { request, makeReady };
}

const card = pinRequests(ofCard, (body) => bankApi.harim(body));
const account = pinRequests(ofAccount, (body) => bankApi.harim_acc(body));
const counter = pinRequests(ofCounter, (body) => virtualCounterApi.harim(body));

/** Have the bank send the dynamic PIN of a card, or the code of an account, by SMS. */
export const harimActions = {
  harim: card.request,
  makeHarimReady: card.makeReady,
  harim_acc: account.request,
  makeHarimReady_acc: account.makeReady,
};

/** The same for a card at the counter. */
export const dashboardHarimActions = { harim: counter.request, makeHarimReady: counter.makeReady };
