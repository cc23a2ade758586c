import type { ECounterService } from '@/api/answers/counter';
import type { Language } from '@/i18n';
import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { sliceReducer } from '../sliceReducer';

const name = createReduxConstant('VIRTUAL_COUNTER');

export const virtualCounterTypes = {
  SET_VC_SERVICES_TICKET: name('SET_VC_SERVICES_TICKET'),
  SET_ECOUNTER_PUBLIC_SERVICES: name('SET_ECOUNTER_PUBLIC_SERVICES'),
  SAGAS_ECOUNTER_GET_PUBLIC_SERVICES: name('SAGAS_ECOUNTER_GET_PUBLIC_SERVICES'),
};

/** The bank names its web services in the language in which it was asked. */
type PublicServices = { language: Language; list: ECounterService[] } | null;

export const virtualCounterActions = {
  setECounterPublicServices: actionCreator<PublicServices>(
    virtualCounterTypes.SET_ECOUNTER_PUBLIC_SERVICES,
    virtualCounterTypes.SAGAS_ECOUNTER_GET_PUBLIC_SERVICES,
  ),
  setVCServicesTicket: actionCreator<string>(virtualCounterTypes.SET_VC_SERVICES_TICKET),
};

/** The bank's ticket that links the requests of a registration by face, or of opening an account. */
export const virtualCounterReducer = sliceReducer(
  { vcServicesTicket: '', eCounterPublicServices: null as PublicServices },
  {
    [virtualCounterTypes.SET_VC_SERVICES_TICKET]: 'vcServicesTicket',
    [virtualCounterTypes.SET_ECOUNTER_PUBLIC_SERVICES]: 'eCounterPublicServices',
  },
  { lasts: 'login', keeps: ['eCounterPublicServices'] },
);
