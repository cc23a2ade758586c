import type { Envelope } from '../api/rows';
import { resourcesI18n } from '../i18n';
import type { AppThunk, RootState } from '../store';
import { alertFailure, answerOrThrow, reasonOf, textOf } from './askBank';

/** A question to the bank, with what has come of it. The two are only ever stored together. */
export type ReadState<Answer> = {
  /** Its JSON text; missing while nothing has been asked. */
  question?: string;
  isLoading: boolean;
  answer?: Answer;
  failure?: string;
};

export const unasked = <Answer>(): ReadState<Answer> => ({ isLoading: false });

/** The action whose payload becomes the state of this field; the app has one field of a name. */
const readType = (field: string) => `READ/${field}`;

/** A slice's handlers for the fields that hold reads. */
export const readHandlers = <Reads extends object>(reads: Reads) =>
  Object.fromEntries(Object.keys(reads).map((field) => [readType(field), field as keyof Reads]));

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
  refusalText?: (said?: Said) => string | null | undefined;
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
      let answer: Answer | undefined;
      let failure: string | undefined;
      try {
        answer = pick(await answerOrThrow(() => ask(question), refusalText)) ?? undefined;
        if (answer === undefined) failure = resourcesI18n.t('common.serverError');
      } catch (thrown) {
        failure = textOf(thrown);
      }
      if (select(getState()) !== asking) return undefined;

      dispatch(keep({ ...asking, isLoading: false, answer, failure }));
      if (failure && !isQuiet) dispatch(alertFailure(failure));
      return answer;
    };

  return Object.assign(read, { select });
}
