export type ActionOptions = { sagas?: boolean };

/**
 * Makes `(payload, options) => action`. Where a second type is given, the action goes to the slice, or with
 * `{ sagas: true }` to a saga.
 */
export const actionCreator =
  <Payload>(type: string, sagasType = type) =>
  (payload: Payload, options?: ActionOptions | null) => ({
    type: options?.sagas ? sagasType : type,
    payload,
  });
