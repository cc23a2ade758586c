import type { Envelope } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import type { AppThunk, RootState } from '@/store';
import { alertFailure, answerOrThrow, reasonOf, textOf } from './askBank';

/** The parameters of a request (its question) and what has come of it, which are always stored together. */
export type ReadState<Answer> = {
  /** As JSON; missing until the first request. */
  question?: string;
  isLoading: boolean;
  answer?: Answer;
  failure?: string;
};

export const unasked = <Answer>(): ReadState<Answer> => ({ isLoading: false });

/** The type of the action that replaces this field. So no two slices may have a read field of the same name. */
const readType = (field: string) => `READ/${field}`;

/** The handlers by which `sliceReducer` keeps these fields. */
export const readHandlers = <Reads extends object>(reads: Reads) =>
  Object.fromEntries(Object.keys(reads).map((field) => [readType(field), field as keyof Reads]));

type Way<Answer> = {
  /** Whether a failure opens the alert over the app. Unless given, it does. */
  isTold?: () => boolean;
  /** What stays on show until the new answer is there. A failure then says that it may be out of date. */
  held?: Answer;
};

/** A thunk that gives the answer, or nothing after a failure or when another question was asked meanwhile. */
export type Read<Question, Answer> = ((
  question: Question,
  way?: Way<Answer>,
) => AppThunk<Promise<Answer | undefined>>) & {
  select: (state: RootState) => ReadState<Answer>;
};

type Definition<Question, Said, Answer> = {
  /** The slice's field that keeps the answer, and its selector. */
  field: string;
  select: (state: RootState) => ReadState<Answer>;
  ask: (question: Question) => Promise<{ data: Said }>;
  pick: (said: Said) => NoInfer<Answer> | null | undefined;
  refusalText?: (said?: Said) => string | null | undefined;
};

/**
 * A request whose answer a page draws, for `useRead` and `useLoad`. It empties the field, asks the bank, and stores
 * the answer or the failure, unless another question was asked meanwhile.
 */
export function defineRead<Question, Said extends Envelope, Answer>({
  field,
  select,
  ask,
  pick,
  refusalText = reasonOf,
}: Definition<Question, Said, Answer>): Read<Question, Answer> {
  const keep = (payload: ReadState<Answer>) => ({ type: readType(field), payload });

  const read =
    (
      question: Question,
      { isTold = () => true, held }: Way<Answer> = {},
    ): AppThunk<Promise<Answer | undefined>> =>
    async (dispatch, getState) => {
      const asking = { question: JSON.stringify(question), isLoading: !held, answer: held };
      dispatch(keep(asking));
      let answer: Answer | undefined;
      let failure: string | undefined;
      try {
        answer = pick(await answerOrThrow(() => ask(question), refusalText)) ?? undefined;
        if (answer === undefined) failure = resourcesI18n.t('common.serverError');
      } catch (thrown) {
        failure = textOf(thrown);
      }
      if (select(getState()) !== asking) return undefined;

      if (failure && held) failure += `\n${resourcesI18n.t('common.notListedYet')}`;
      dispatch(keep({ ...asking, isLoading: false, answer: answer ?? held, failure }));
      if (failure && isTold()) dispatch(alertFailure(failure));
      return answer;
    };

  return Object.assign(read, { select });
}
