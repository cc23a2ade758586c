export type ActionOptions = { sagas?: boolean };

/**
 * Makes `(payload, options) => action`. Where a second type is given, the caller chooses who takes the
 * action: the slice, or with `{ sagas: true }` an effect worker.
 */
export const actionCreator =
  <Payload>(type: string, sagasType = type) =>
  (payload: Payload, options?: ActionOptions | null) => ({
    type: options?.sagas ? sagasType : type,
    payload,
  });
