/*
 * Stands in for the digital-signature app in a browser, where it counts as installed in sandbox
 * builds only. An outcome goes to the registered listeners, not to the caller.
 */
import { askOnPhone, inPageLanguage } from './phoneDialog';
import { settings } from './settings';
import type { SigningResult } from './signingApp';

/**
 * Being a set, it holds a listener that is registered twice only once, and one removal ends it.
 */
const listeners = new Set<(result: SigningResult) => void>();

/** A sandbox build signs with a test certificate; its signature is the signed text itself. */
export const Dastine = {
  isInstalled: async () => (settings.isSandbox ? 'INSTALLED' : 'NOT_INSTALLED'),
  async dastineSelectCertificateFromTokenByUI(tbsBase64: string): Promise<void> {
    const question = inPageLanguage('امضای دیجیتال', 'Digital signature');
    askOnPhone(question, [inPageLanguage('امضا با گواهی آزمایشی', 'Sign with the test certificate')]).then(
      (index) => {
        const refusal = inPageLanguage('امضا لغو شد', 'The signing was cancelled');
        // Index 0, the only choice, hands back the given text as the result; any other index, such
        // as -1 for a cancel, gives the refusal.
        for (const listener of [...listeners])
          listener(index === 0 ? { result: tbsBase64 } : { error: refusal });
      },
    );
  },
  onResult(listener: (result: SigningResult) => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
