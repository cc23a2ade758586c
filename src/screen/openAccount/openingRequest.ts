import type { OpeningStep } from '@/api/answers/openAccount';
import type { Prepared } from '@/api/prepared';
import type { Envelope } from '@/api/rows';
import { orFailed } from '@/domain/opening/openAccountHarim';
import { type Order, type Outcome, perform } from '@/domain/operation/perform';
import { resourcesI18n } from '@/i18n';
import { answerOrThrow, wordsOf } from '@/state/askBank';
import { virtualCounterActions } from '@/state/slices/virtualCounter';
import type { AppDispatch, AppThunk } from '@/store';

type Link<Said, Sent> = {
  /** Is given the ticket of the answer before. */
  send: (ticket: string | undefined) => Sent;
  /** What a yes leaves in the record. */
  keep?: (said: Said, dispatch: AppDispatch) => void;
};

type Request<Said, Result> = Link<Said, Promise<{ data: Said }>> & {
  /** What the caller gets. */
  read?: (said: Said) => Result;
  /** Its answer brings no ticket, and the one at hand stays. */
  isOffChain?: boolean;
  /** Why the bank has refused, where that isn't in its long words. */
  refusalText?: typeof wordsOf;
};

const keepTicket = (said: object) =>
  virtualCounterActions.setVCServicesTicket((said as OpeningStep).ticket ?? '');

/**
 * A request of the opening that may be repeated. It fails with a text to show, and then stores nothing; so
 * does one whose opening has been cleared in the meantime.
 */
export const request =
  <Said extends Envelope, Result = void>(row: Request<Said, Result>): AppThunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const { openAccount, virtualCounter } = getState();
    const said = await answerOrThrow(
      () => row.send(virtualCounter.vcServicesTicket || undefined),
      orFailed(row.refusalText ?? wordsOf),
    );
    if (getState().openAccount.round !== openAccount.round) throw resourcesI18n.t('main.OPFailed');
    row.keep?.(said, dispatch);
    if (!row.isOffChain) dispatch(keepTicket(said));
    return row.read?.(said) as Result;
  };

/** One that must not be repeated: it goes over the road for money, and never fails. */
export const operation =
  <Said extends Envelope>({
    send,
    keep,
    ...order
  }: Link<Said, Prepared<Said>> &
    Pick<Order<Said>, 'type' | 'name' | 'unknownText' | 'refusalText'>): AppThunk<Promise<Outcome<Said>>> =>
  async (dispatch, getState) => {
    const { openAccount, virtualCounter } = getState();
    const outcome = await perform<Said>({
      ...order,
      send: () => send(virtualCounter.vcServicesTicket || undefined),
      refusalHasReceipt: () => false,
    });
    if (outcome.end === 'done' && getState().openAccount.round === openAccount.round) {
      keep?.(outcome.answer, dispatch);
      dispatch(keepTicket(outcome.answer));
    }
    return outcome;
  };
