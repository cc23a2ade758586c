/** Names the action types of one slice: `createReduxConstant('COMMON')('SET_LOADING')` is "COMMON/SET_LOADING". */
export const createReduxConstant =
  <Prefix extends string>(prefix: Prefix) =>
  <Name extends string>(name: Name) =>
    `${prefix}/${name}` as const;
