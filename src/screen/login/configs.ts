import { delay, put, race } from 'redux-saga/effects';
import type { Configs } from '../../api/answers/settings';
import type { Answer } from '../../api/rows';
import { virtualCounterApi } from '../../api/virtualCounterApi';
import { userActions } from '../../state/slices/user';
import { ask, reportFault } from '../../state/workers';
import { plainStorage, secureStorage } from '../../storage';

const TIMEOUT = 90_000;
const LOGIN_DURATION = 180_000;

const ConfigServiceProvider = {
  getConfigs: async () => (await virtualCounterApi.getAppConfigs()).data,
  getLoginConfigs: async () => {
    const { bankApi } = await import('../../api/bankApi');
    return (await bankApi.getLoginConfigs()).data;
  },
};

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

function* loadConfigs() {
  const answer = yield* ask(ConfigServiceProvider.getConfigs);
  if (!answer.isSuccessful) return;
  const configs = withoutEnvelope(answer);
  yield put(userActions.setConfigs(configs));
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
  const answer = yield* ask(ConfigServiceProvider.getLoginConfigs);
  if (answer.isSuccessful) yield put(userActions.setConfigs(withoutEnvelope(answer)));
}
