import { delay, put, race } from 'redux-saga/effects';
import type { Configs } from '@/api/answers/settings';
import type { Answer } from '@/api/rows';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { askBank } from '@/state/askBank';
import { userActions } from '@/state/slices/user';
import { ask, read, reportFault } from '@/state/workers';
import { plainStorage, secureStorage } from '@/storage';
import type { RootState } from '@/store';

const TIMEOUT = 90_000;
const LOGIN_DURATION = 180_000;

/** What is read where there is no store, in the order in which it is written. */
const toStore = (configs: Configs) =>
  [
    [secureStorage, 'harimAccSmsNo', configs.harimAccountSmsNumber],
    [secureStorage, 'harimCardSmsNo', configs.harimCardSmsNumber],
    [secureStorage, 'smsServerNo', configs.smsServerNumber],
    [secureStorage, 'rateLimitInterval', configs.activationAllowedDuration],
    [secureStorage, 'requestLimit', configs.activationAllowedCount],
    [secureStorage, 'requestLimitExceededMessaged', configs.activationDisallowMessage],
    [plainStorage, 'giftCardImgBaseAddress', configs.giftCardImgBaseAddress],
    [secureStorage, 'voiceAssistantMessage', configs.voiceAssistantMessage],
    [secureStorage, 'loginDuration', configs.loginDuration ?? LOGIN_DURATION],
    [secureStorage, 'registerModels', configs.registerModels && JSON.stringify(configs.registerModels)],
  ] as const;

/** A setting that the bank leaves out keeps its former value. One that the phone can't keep still holds now. */
async function storeConfigs(configs: Configs) {
  for (const [storage, key, value] of toStore(configs))
    if (value !== undefined && value !== null) await storage.setItem(key, value).catch(() => {});
}

const withoutEnvelope = ({
  isSuccessful,
  message,
  extendedMessage,
  errorCode,
  ...configs
}: Answer<Configs>) => configs;

const selectConfigs = ({ user }: RootState) => user.configs;

function* loadConfigs() {
  const former = yield* read(selectConfigs);
  const { said } = yield* ask(() => askBank(virtualCounterApi.getAppConfigs));
  if (!said) return;
  const configs = withoutEnvelope(said);
  // A customer who has logged in meanwhile may have settings of their own by now.
  if ((yield* read(selectConfigs)) === former) yield put(userActions.setConfigs(configs));
  yield* ask(storeConfigs, configs);
}

/** Before the login. */
export function* checkClearCacheFilesAndSmsTimeInterval() {
  yield put(userActions.setLoading(true));
  try {
    yield race([loadConfigs(), delay(TIMEOUT)]);
  } catch (failure) {
    reportFault(failure);
  }
  yield put(userActions.setLoading(false));
}

/** After the login. */
export function* getAppConfig() {
  const { bankApi } = yield* ask(() => import('@/api/bankApi'));
  const { said } = yield* ask(() => askBank(bankApi.getLoginConfigs));
  if (said) yield put(userActions.setConfigs(withoutEnvelope(said)));
}
