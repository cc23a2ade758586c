import { lazyWorker, watchLatest } from '@/state/workers';
import { dalviraTypes as types } from '../dalvira2Slice';

const lazily = (name: keyof typeof import('./sagas')) => lazyWorker(() => import('./sagas'), name);

export function* networkListeners() {
  yield watchLatest(types.SAGAS_ASSIGN_TOKEN, lazily('assignToken'));
  yield watchLatest(types.SAGAS_SET_USER_ACCOUNT_TOKEN, lazily('setUserAccountToken'));
  yield watchLatest(types.SAGAS_REMOVE_USER_ACCOUNT_TOKEN, lazily('removeUserAccountToken'));
  yield watchLatest(types.SAGAS_SEND_OTP_ACTIVATION_CODE, lazily('sendOtpActivation'));
}
