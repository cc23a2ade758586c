import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { sliceReducer } from '../sliceReducer';

const name = createReduxConstant('VIRTUAL_COUNTER');

export const virtualCounterTypes = { SET_VC_SERVICES_TICKET: name('SET_VC_SERVICES_TICKET') };

export const virtualCounterActions = {
  setVCServicesTicket: actionCreator<string>(virtualCounterTypes.SET_VC_SERVICES_TICKET),
};

/** The ticket chains the steps of a registration by the face, or of opening an account. */
export const virtualCounterReducer = sliceReducer(
  { vcServicesTicket: '' },
  { [virtualCounterTypes.SET_VC_SERVICES_TICKET]: 'vcServicesTicket' },
  { lasts: 'login' },
);
