import { resourcesI18n } from '@/i18n';
import { onAppState } from '@/platform/appState';
import { Dastine, type SigningResult } from '@/platform/signingApp';
import { ask } from '@/state/workers';
import type { Signing } from './signText';

/** How long a result may take once the customer is back from the signing app, on a slow phone and network too. */
const LATE_RESULT = 30_000;

/** The next result. One who comes back without it has given up, and must not wait on a locked page for ever. */
function listen() {
  let tell: (result: SigningResult) => void;
  const next = new Promise<SigningResult>((resolve) => {
    tell = resolve;
  });
  let hasLeft = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const stopResults = Dastine.onResult((result) => tell(result ?? {}));
  const stopStates = onAppState((state) => {
    clearTimeout(timer);
    if (state === 'background') hasLeft = true;
    if (state === 'active' && hasLeft) timer = setTimeout(() => tell({}), LATE_RESULT);
  });
  const stop = () => {
    clearTimeout(timer);
    stopResults();
    stopStates();
  };
  return { next, stop };
}

export function* signInDastine(tbsBase64: string): Generator<unknown, Signing> {
  if ((yield* ask(Dastine.isInstalled)) === 'NOT_INSTALLED')
    return { failure: resourcesI18n.t('dastine.dastineIsInstalled') };

  // The result names no request, so it is listened for from just before the call until this signing ends.
  const { next, stop } = listen();
  try {
    const opened = Dastine.dastineSelectCertificateFromTokenByUI(tbsBase64);
    const { result, error } = yield* ask(() => Promise.race([next, opened.then(() => next)]));
    return result && !error ? { signature: result } : { failure: error || resourcesI18n.t('main.OPFailed') };
  } finally {
    stop();
  }
}
