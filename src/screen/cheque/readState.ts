/** A question to the bank, with what has come of it. The two are only ever stored together. */
export type ReadState<Answer> = {
  /** Its JSON text; missing while nothing has been asked. */
  question?: string;
  isLoading: boolean;
  answer?: Answer;
  failure?: string;
};

export const unasked = <Answer>(): ReadState<Answer> => ({ isLoading: false });

/** The action whose payload becomes the state of this field. */
export const readType = (field: string) => `CHEQUE/READ/${field}`;

/** A slice's handlers for the fields that hold reads. */
export const readHandlers = <Reads extends object>(reads: Reads) =>
  Object.fromEntries(Object.keys(reads).map((field) => [readType(field), field as keyof Reads]));
