import type { Envelope } from '../../api/rows';
import { resourcesI18n } from '../../i18n';
import { alertFailure, askBank, reasonOf } from '../../state/askBank';
import type { AppThunk, RootState } from '../../store';
import { type ReadState, readType } from './readState';

/** A thunk that gives the answer; nothing after a failure, or when a later question has taken its place. */
export type Read<Question, Answer> = ((question: Question) => AppThunk<Promise<Answer | undefined>>) & {
  select: (state: RootState) => ReadState<Answer>;
};

type Definition<Question, Said, Answer> = {
  /** The field of a slice that holds it, and the way there. */
  field: string;
  select: (state: RootState) => ReadState<Answer>;
  ask: (question: Question) => Promise<{ data: Said }>;
  pick: (said: Said) => NoInfer<Answer> | null | undefined;
  refusalText?: (said: Said) => string;
  /** Its page tells the failure itself, so the alert stays away. */
  isQuiet?: boolean;
};

/** Empties the field, asks the bank, and stores the answer or the failure unless a later question has come. */
export function defineRead<Question, Said extends Envelope, Answer>({
  field,
  select,
  ask,
  pick,
  refusalText = reasonOf,
  isQuiet = false,
}: Definition<Question, Said, Answer>): Read<Question, Answer> {
  const keep = (payload: ReadState<Answer>) => ({ type: readType(field), payload });

  const read =
    (question: Question): AppThunk<Promise<Answer | undefined>> =>
    async (dispatch, getState) => {
      const asking = { question: JSON.stringify(question), isLoading: true };
      dispatch(keep(asking));
      const heard = await askBank(() => ask(question), refusalText);
      if (select(getState()) !== asking) return undefined;

      const answer = (heard.said && pick(heard.said)) ?? undefined;
      const failure = answer ? undefined : (heard.failure ?? resourcesI18n.t('common.serverError'));
      dispatch(keep({ ...asking, isLoading: false, answer, failure }));
      if (failure && !isQuiet) dispatch(alertFailure(failure));
      return answer;
    };

  return Object.assign(read, { select });
}
