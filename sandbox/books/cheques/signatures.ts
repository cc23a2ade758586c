import type { Fields } from '../../fields';
import { type CustomerQuestion, refuse } from '../../subject';
import { book, newId } from '../book';

/** The customers who may use digital cheques. */
export const activated = book(
  'chakadCustomers',
  (): Record<number, boolean> => ({ 1: true, 2: true, 6: true, 41: true }),
);

export function checkActivated({ bank, holder }: CustomerQuestion) {
  if (!activated(bank)[holder])
    refuse('چک دیجیتال برای شما فعال نشده است.', "Digital cheques aren't activated for you.");
}

const persons = (list: Fields[]) => list.map(({ text }) => ['idType', 'idCode', 'name'].map(text));

/** What a signature covers, by its function code. A PIN is never among it. */
const covered = {
  271: ({ text }) => ['challengeCode', 'activationTicketId', 'requestType'].map(text),
  273: ({ text, part, list }) => [
    ['sayyadId', 'amount', 'dueDate', 'toIban', 'description', 'reasonCode'].map(text),
    part('sourceAccountInfo').text('accountNumber'),
    persons(list('receivers')),
  ],
  276: ({ text }) => text('sayyadId'),
  279: ({ text, list }) => [text('sayyadId'), persons(list('guarantors'))],
} satisfies Record<number, (model: Fields) => unknown>;

type FunctionCode = keyof typeof covered;

export const isFunctionCode = (code: number): code is FunctionCode => code in covered;

const contentOf = (code: FunctionCode, model: Fields) => JSON.stringify([code, covered[code](model)]);

/** The texts that were handed out and haven't come back yet. */
const unsigned = book('textsToSign', (): { holder: number; content: string; tbs: string }[] => []);

export function textToSign({ bank, holder }: CustomerQuestion, code: FunctionCode, model: Fields) {
  const content = contentOf(code, model);
  const tbs = Buffer.from(`${newId(bank)} ${content}`).toString('base64');
  unsigned(bank).push({ holder, content, tbs });
  return tbs;
}

/** The test certificate's signature is the text itself. */
export const signedText = (cms: string) => cms.replace(/-----(BEGIN|END) PKCS7-----|\s/g, '');

/** A signature passes once, with the request that it was made for. */
export function takeSignature({ bank, holder, sent }: CustomerQuestion, code: FunctionCode) {
  const tbs = signedText(sent.part('signData').text('cms'));
  const content = contentOf(code, sent);
  const place = unsigned(bank).findIndex(
    (one) => one.holder === holder && one.tbs === tbs && one.content === content,
  );
  if (place < 0) refuse('امضای دیجیتال معتبر نیست.', "The digital signature isn't valid.");
  unsigned(bank).splice(place, 1);
  return tbs;
}
