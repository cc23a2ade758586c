import { nativeModule, notAvailable, onNativeEvent } from './nativeModule';
import { playedSigningApp } from './playedSigningApp';
import { settings } from './settings';

/** Either the signature as Base64 text, or a text that tells the customer why there is none. */
export type SigningResult = { result?: string; error?: string };

type DastineModule = {
  isInstalled(): Promise<string>;
  dastineSelectCertificateFromTokenByUI(tbsBase64: string): Promise<void>;
};

const native = () => nativeModule<DastineModule>('Dastine');

const nativeSigningApp = {
  /** "NOT_INSTALLED" when the app is missing. */
  isInstalled: async (): Promise<string> => native()?.isInstalled() ?? 'NOT_INSTALLED',

  /** Opens the choice of a certificate; the outcome comes through `onResult`. */
  async dastineSelectCertificateFromTokenByUI(tbsBase64: string): Promise<void> {
    const module = native();
    if (!module) throw notAvailable('Dastine');
    await module.dastineSelectCertificateFromTokenByUI(tbsBase64);
  },

  /** Hears how a signing ended; the answer ends it. Start listening before the signing. */
  onResult: (listener: (result: SigningResult) => void): (() => void) =>
    onNativeEvent(native(), 'onDastineResultReceived', listener),
};

/** The digital-signature app beside this one. */
export const Dastine: typeof nativeSigningApp =
  settings.isSandbox && !native() ? playedSigningApp : nativeSigningApp;
