import type { Entity } from '@/api/answers/speech';
import { bankApi } from '@/api/bankApi';
import type { HttpResponse } from '@/api/http';
import type { Envelope } from '@/api/rows';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { resourcesI18n } from '@/i18n';
import { answerOrThrow, wordsOf } from '@/state/askBank';

// `vc` is the counter, before the login. Whatever fails here, fails with a text to show.

export const CANCELLED = 'در صورت تمایل برای استفاده از دستیار صوتی می توانید دوباره آن را انتخاب کنید';

export type VoiceCommandResult = {
  entities: Entity[];
  /** How many entities are still missing. */
  count: number;
  /** What to say next: the answer at the counter, the question for what is missing after the login. */
  text: string;
  subIntent: string;
  /** A yes or a no, if it was one. */
  confirm?: boolean;
};

const confirmations: Record<string, boolean | undefined> = { 1104: true, 1105: false };

const serviceOf = (vc: boolean) => (vc ? virtualCounterApi : bankApi);

async function resultOf<Result>(request: Promise<HttpResponse<Envelope & { result: Result }>>) {
  const { result } = await answerOrThrow(() => request, wordsOf);
  if (!result) throw resourcesI18n.t('main.connectionError');
  return result;
}

/** Waits for the work, but no longer than until the signal fires. */
export const unlessCancelled = <Result>(work: Promise<Result>, signal?: AbortSignal) =>
  new Promise<Result>((resolve, reject) => {
    const cancel = () => reject(CANCELLED);
    if (signal?.aborted) cancel();
    signal?.addEventListener('abort', cancel);
    work.then(resolve, reject).finally(() => signal?.removeEventListener('abort', cancel));
  });

/** Has the bank read a text aloud; gives AAC sound as Base64 text. */
export const convertTextToVoice = async (vc: boolean, text: string): Promise<string | undefined> =>
  (await resultOf(serviceOf(vc).convertTextToVoice(text))).data?.soundBase64;

/** Has the bank understand a WAV recording, together with `extraText` and the earlier turns of `userID`. */
export async function convertVoiceToText(
  vc: boolean,
  userID: string,
  base64Sound: string,
  extraText: string,
  { signal }: { signal?: AbortSignal } = {},
): Promise<VoiceCommandResult> {
  const { recognizeSpeech, understandCommand } = serviceOf(vc);
  const heard = await unlessCancelled(resultOf(recognizeSpeech(base64Sound)), signal);
  const command = `${heard.data?.text ?? ''} ${extraText}`;
  const understood = await unlessCancelled(resultOf(understandCommand(command, userID)), signal);
  const meaning = understood.response?.responses?.[0];
  if (!meaning) throw resourcesI18n.t('main.connectionError');
  return {
    entities: meaning.entities ?? [],
    count: meaning.nullEntitysCount ?? 0,
    text: (vc ? meaning.response : meaning.nullEntitysMessage) ?? '',
    subIntent: meaning.subIntent ?? '',
    confirm: confirmations[understood.statusMessage ?? ''],
  };
}
