import type { ActionOptions } from './actionCreator';
import { createReduxConstant } from './createReduxConstant';
import { RESET_FACTORY } from './lifetime';

const rootTypes = {
  RESET_FACTORY,
  SAGAS_RESET_FACTORY: createReduxConstant('ROOT')('SAGAS_RESET_FACTORY'),
};

export const rootActions = {
  /** The logout of the store: whatever belongs to the customer returns to its initial state. */
  resetFactory: (options?: ActionOptions) => ({
    type: options?.sagas ? rootTypes.SAGAS_RESET_FACTORY : rootTypes.RESET_FACTORY,
  }),
};
