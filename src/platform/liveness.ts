import { nativeModule, onNativeEvent } from './nativeModule';

export type LivenessSetup = {
  nationalCode: string;
  /** Where the module sends what it records. */
  baseURL: string;
  texts: { start: string; back: string; hint: string; waiting: string; guidance: string[] };
  /** Hears how far the sending is. */
  onSendDataState: (text: string) => void;
  /** Hears how a check ended. */
  onLivenessResult: (text: string) => void;
};

type LivenessModule = {
  clearModules(): void;
  addModule(screen: string): void;
  setUserID(nationalCode: string): void;
  setHintBoxColor(colour: string): void;
  setBaseURL(address: string): void;
  setCheckVPN(isOn: string): void;
  setDoCheckGaze(isOn: string): void;
  setDoCheckPOS(isOn: string): void;
  setRecordButtonBackgroundColor(colour: string): void;
  setRecordButtonText(text: string): void;
  setBackButtonTitle(text: string): void;
  setLivenessHintBoxTitle(hint: string, waiting: string): void;
  setLivenessResultMessage(...guidance: string[]): void;
  setAdditionalData(name: string, value: string): void;
  Start(): void;
  getAdditionalData(callback: (json: string) => void): void;
};

const native = () => nativeModule<LivenessModule>('LivenessModule');

/** Of the pages that have set the module up, only the newest hears it. */
const setups: LivenessSetup[] = [];

const nativeLiveness = {
  /** Prepares the module's own screen; the answer ends the hearing. */
  setUp(setup: LivenessSetup): () => void {
    const { nationalCode, baseURL, texts } = setup;
    const module = native();
    module?.clearModules();
    module?.addModule('setLivenessDetectionScreen');
    module?.setUserID(nationalCode);
    module?.setHintBoxColor('EC6B06');
    module?.setBaseURL(baseURL);
    module?.setCheckVPN('true');
    module?.setDoCheckGaze('true');
    module?.setDoCheckPOS('true');
    module?.setRecordButtonBackgroundColor('058f00');
    module?.setRecordButtonText(texts.start);
    module?.setBackButtonTitle(texts.back);
    module?.setLivenessHintBoxTitle(texts.hint, texts.waiting);
    module?.setLivenessResultMessage(...texts.guidance);

    setups.push(setup);
    const listen = (event: 'onSendDataState' | 'onLivenessResult') =>
      onNativeEvent<string>(module, event, (text) => setups.at(-1) === setup && setup[event](text));
    const ends = [listen('onSendDataState'), listen('onLivenessResult')];
    return () => {
      setups.splice(setups.indexOf(setup), 1);
      for (const end of ends) end();
    };
  },

  /** Opens the module's screen, unless nobody waits for it any more. The ticket is the one that the bank gave. */
  start(ticket: string): void {
    const setup = setups.at(-1);
    if (!setup) return;
    const module = native();
    if (!module) setup.onLivenessResult('not available');
    module?.setAdditionalData('ticket', ticket);
    module?.Start();
  },

  /** After a success: the ticket that proves it. */
  async getTicket(): Promise<string> {
    const json = await new Promise<string>((resolve) => native()?.getAdditionalData(resolve));
    return JSON.parse(json).ticket;
  },
};

/**
 * Checks by a short film that a living person holds the phone. The condition is written out so that the bundler
 * leaves the played one out of builds for customers.
 */
export const liveness: typeof nativeLiveness =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'sandbox' && !native()
    ? (require('./playedLiveness') as typeof import('./playedLiveness')).playedLiveness
    : nativeLiveness;
