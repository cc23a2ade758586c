/*
 * Answers requests to read a text aloud, to recognise speech and to understand a command, without
 * processing any sound. Speaking returns a tone and stores the text as the bank's last prompt;
 * recognition for a logged-in customer then picks the stock sentence that fits that prompt, so the
 * speaking has to come first. Understanding can take several requests, with the unfinished wish
 * kept in the bank between them. The open variants use neither the last prompt nor a kept wish to
 * find their answers.
 */
import type { Meaning, Recognition, Speech, Understanding } from '@/api/answers/speech';
import { wavFile } from '@/platform/wav';
import { cards } from '../books/cards';
import { lastPrompt, queuedSentences, wishes } from '../books/speech';
import { type Question, refuse, subject } from '../subject';
import { answerQuestion, statusOf, understand } from '../understanding';

/** Half a second of a tone that fades. It is WAV, since not every browser can play AAC. */
function tone() {
  const [rate, length] = [8000, 4000];
  // The loudness falls in a straight line from 6000 to almost 0, well within the 16-bit limit of
  // 32767. At sample 2000, halfway, the peak is 3000.
  const samples = Int16Array.from({ length }, (_, at) => Math.sin(at / 2.5) * 6000 * (1 - at / length));
  return Buffer.from(wavFile([new Uint8Array(samples.buffer)], rate, 1)).toString('base64');
}

/** What a customer might answer to a prompt. */
const stockSentences = (card = ''): [prompt: RegExp, sentence: string][] => [
  [/تایید|تأیید|آیا/, 'بله'],
  [/نوع رمز/, 'رمز پیامکی'],
  [/رمز را/, 'رمز 123456'],
  [/شناسه قبض/, 'شناسه قبض 7721263140111'],
  [/شناسه پرداخت/, 'شناسه پرداخت 125040120'],
  [/اپراتور/, 'ایرانسل'],
  [/موبایل/, '09351234567'],
  [/مبلغ/, '50000 ریال'],
  [/کارت/, `کارت ${card}`],
  [/./, 'ایرانسل'],
];

function speak({ bank, sent }: Question): Speech {
  if (!sent.text('text')) refuse('متنی برای خواندن نیست.', 'There is no text to read.');
  lastPrompt(bank).text = sent.text('text');
  return { result: { data: { soundBase64: tone() } } };
}

function recognize({ bank, sent }: Question, stock = ''): Recognition {
  // "RIFF", with which every WAV file begins.
  if (!sent.text('base64Sound').startsWith('UklGR')) refuse('صدایی دریافت نشد.', 'No sound was received.');
  // A queued sentence goes before the stock one and is taken off the queue, so it is recognised
  // once.
  return { result: { data: { text: queuedSentences(bank).shift() ?? stock } } };
}

const understood = ({ sent }: Question, meaning: Meaning): Understanding => ({
  result: { statusMessage: statusOf(sent.text('command')), response: { responses: [meaning] } },
});

export const speech = subject((on) => {
  on.post('SpeechToText/TTS', speak);
  on.open.post('SpeechToText/VC_TTS', speak);

  on.post('SpeechToText/ASR', (question) => {
    const { bank, holder } = question;
    const card = cards(bank).find((one) => one.holder === holder)?.number;
    // The first pattern that matches wins, so the order of the list matters: a prompt that
    // contains both آیا and مبلغ is answered with بله. The last pattern catches other prompts, but
    // an empty one matches nothing and yields the default of `recognize`.
    const fitting = stockSentences(card).find(([prompt]) => prompt.test(lastPrompt(bank).text));
    return recognize(question, fitting?.[1]);
  });
  on.open.post('SpeechToText/VC_ASR', (question) => recognize(question, 'ساعت کار شعبه‌ها'));

  on.post('SpeechToText/NLU', (question) => {
    const { bank, sent, user } = question;
    // The key joins the person and the sent user ID, so two conversations don't fill in each
    // other's wishes.
    const key = `${user.person}:${sent.text('userID')}`;
    const wish = wishes(bank)[key] ?? { values: {} };
    const meaning = understand(sent.text('command'), wish);
    // While entities are still missing, the wish waits for the next command; once the count is 0
    // it is dropped, and the next command starts from empty values.
    if (meaning.nullEntitysCount) wishes(bank)[key] = wish;
    else delete wishes(bank)[key];
    return understood(question, meaning);
  });
  on.open.post('SpeechToText/VC_NLU', (question) =>
    understood(question, answerQuestion(question.sent.text('command'))),
  );
});
