import { nativeModule, notAvailable, onNativeEvent } from './nativeModule';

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

/** The digital-signature app beside this one. The played one isn't in builds for customers, as in `liveness.ts`. */
export const Dastine: typeof nativeSigningApp =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'sandbox' && !native()
    ? (require('./playedSigningApp') as typeof import('./playedSigningApp')).playedSigningApp
    : nativeSigningApp;
