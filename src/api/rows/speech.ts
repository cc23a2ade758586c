import type { Recognition, Speech, Understanding } from '../answers/speech';
import { post } from '../rows';

/** The speech service is the same before and after the login, but for the "VC_" in its paths. */
const rowsWith = (prefix: '' | 'VC_') => ({
  convertTextToVoice: (text: string) => post<Speech>(`SpeechToText/${prefix}TTS`, { text }),
  recognizeSpeech: (base64Sound: string) =>
    post<Recognition>(`SpeechToText/${prefix}ASR`, { base64Sound, extension: 'x-wav' }),
  understandCommand: (command: string, userID: string) =>
    post<Understanding>(`SpeechToText/${prefix}NLU`, { command, userID }),
});

export const speechRows = rowsWith('');
export const speechAtCounter = rowsWith('VC_');
