/*
 * Plays the signing app with a dialog of one choice. The outcome isn't returned: it goes to those
 * registered through `onResult` when the dialog closes.
 */
import { askOnPhone, inDialogLanguage } from './phoneDialog';
import type { SigningResult } from './signingApp';

const listeners = new Set<(result: SigningResult) => void>();

/** A sandbox build signs with a test certificate; its signature is the signed text itself. */
export const playedSigningApp = {
  isInstalled: async () => 'INSTALLED',
  async dastineSelectCertificateFromTokenByUI(tbsBase64: string): Promise<void> {
    const question = inDialogLanguage('امضای دیجیتال', 'Digital signature');
    // Not awaited, so the caller goes on while the dialog is still open.
    askOnPhone(question, [inDialogLanguage('امضا با گواهی آزمایشی', 'Sign with the test certificate')]).then(
      (index) => {
        const refusal = inDialogLanguage('امضا لغو شد', 'The signing was cancelled');
        // Goes through a copy, so a listener may add or remove listeners while it is called.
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
