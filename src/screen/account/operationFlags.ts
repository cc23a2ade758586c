/**
 * Builds four handlers, keyed by the action types passed in, that each return just the flags to
 * change, named after the operation.
 */
type Phases = { loading: string; success: string; failure: string; hideError: string };

/** How older pages follow an operation: `blockCardLoading`, `blockCardShowError`, `blockCardServerError`. */
export const operationFlags = (name: string, { loading, success, failure, hideError }: Phases) => ({
  [loading]: () => ({ [`${name}Loading`]: true }),
  [success]: () => ({ [`${name}Loading`]: false }),
  [failure]: (_: unknown, { serverError }: { serverError: string }) => ({
    [`${name}Loading`]: false,
    [`${name}ShowError`]: true,
    [`${name}ServerError`]: serverError,
  }),
  // Only the flag is lowered; the text of the error isn't touched.
  [hideError]: () => ({ [`${name}ShowError`]: false }),
});
