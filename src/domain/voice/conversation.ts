import { uuidv4 } from '@/api/crypto';
import { WavRecorder } from '@/platform/wavRecorder';
import { secureStorage } from '@/storage';
import { checkPermissions, closeRecorder, play, takeRecording } from './audio';
import { CANCELLED, convertTextToVoice, convertVoiceToText, unlessCancelled } from './speech';

export type Step =
  | { status: 'prepare' | 'process' }
  | { status: 'play'; command: string }
  | { status: 'record'; command: string; elapsed: number; send: () => void };

/** The last second that the clock shows; the recording ends with the tick after it. */
const LAST_SECOND = 10;

export type Conversation = ReturnType<typeof beginConversation>;

/** The phone has one microphone. */
let closeLatest = () => {};

/**
 * One conversation with the speech service, whose steps go to `show`. Every wait in it fails once it is
 * closed, so nothing is played, recorded or sent afterwards.
 */
export function beginConversation(vc: boolean, show: (step?: Step) => void) {
  const controller = new AbortController();
  const { signal } = controller;
  const uuid = uuidv4();
  let command: string | undefined;

  async function wait<Result>(work: Promise<Result>) {
    const result = await unlessCancelled(work, signal);
    if (signal.aborted) throw CANCELLED;
    return result;
  }

  const enter = (step: Step) => {
    if (signal.aborted) throw CANCELLED;
    show(step);
  };

  function close() {
    if (signal.aborted) return;
    controller.abort();
    closeRecorder();
    show(undefined);
  }
  closeLatest();
  closeLatest = close;

  async function say(text: string) {
    enter({ status: command === undefined ? 'prepare' : 'process' });
    if (!(await wait(checkPermissions()))) {
      close();
      throw CANCELLED;
    }
    const sound = await wait(convertTextToVoice(vc, text.replace(/[\r\n]/g, '')));
    command = text;
    enter({ status: 'play', command });
    await wait(play(sound, signal));
  }

  /** Until the customer sends it or the time is up. */
  async function record() {
    if (signal.aborted) throw CANCELLED;
    await wait(WavRecorder.startRecording());
    let clock: ReturnType<typeof setInterval> | undefined;
    const ended = new Promise<void>((send) => {
      let elapsed = 0;
      const tick = () => {
        if (elapsed > LAST_SECOND || signal.aborted) send();
        else show({ status: 'record', command: command ?? '', elapsed: elapsed++, send });
      };
      tick();
      clock = setInterval(tick, 1000);
    });
    await wait(ended).finally(() => clearInterval(clock));
  }

  /** `extraText` is asked for when the recording has ended: the form may have changed meanwhile. */
  async function listen(extraText = () => '') {
    await record();
    enter({ status: 'process' });
    const recording = await wait(takeRecording());
    const userID = `${await wait(secureStorage.getItem('nationalCode'))}-${uuid}`;
    return wait(convertVoiceToText(vc, userID, recording, extraText(), { signal }));
  }

  return { say, listen, wait, close, isClosed: () => signal.aborted };
}
