/*
 * Turns a command into a Meaning: what is wanted, the values found, how many are missing and what
 * to ask next. understand normalises the text, tries it as a PIN request, then settles the topic
 * and fills its fields. It writes into the wish it is given, so passing the same wish again
 * continues the conversation. statusOf and answerQuestion keep no state.
 */
import type { Meaning } from '@/api/answers/speech';
import { operators } from './books/charges';
import type { Wish } from './books/speech';

// The sandbox's stand-in for language understanding: keywords, and numbers by their shape or their label.
// A form in English adds what it knows in English.

const questions = {
  MOBILENUMBER: 'شماره موبایل را بگو',
  AMOUNT: 'مبلغ را بگو',
  Operatorname: 'نام اپراتور را بگو',
  BILLID: 'شناسه قبض را بگو',
  PAYID: 'شناسه پرداخت را بگو',
  ORIGINACCOUNT: 'شماره کارت یا حساب را بگو',
};
type Name = keyof typeof questions;

/**
 * The order of needs matters twice: the first missing name is asked for next, and unlabelled
 * numbers fill the gaps in this order.
 */
const topics: Record<NonNullable<Wish['topic']>, { subIntent: string; needs: Name[] }> = {
  charge: { subIntent: 'PhoneCharge', needs: ['MOBILENUMBER', 'AMOUNT', 'Operatorname', 'ORIGINACCOUNT'] },
  bill: { subIntent: 'BillPayment', needs: ['ORIGINACCOUNT', 'BILLID', 'PAYID'] },
};

/**
 * Order counts, as each match is cut from the text before the next pattern runs: a labelled bill
 * id like 09123456789 is gone before the mobile pattern could take it. Each pattern needs the g
 * flag and its value in the first group.
 */
const patterns: [Name, RegExp][] = [
  ['BILLID', /شناسه قبض\s*(\d+)/g],
  ['PAYID', /شناسه پرداخت\s*(\d+)/g],
  ['MOBILENUMBER', /\b(09\d{9})\b/g],
  ['ORIGINACCOUNT', /(?:(?:کارت|حساب|card)\s*|\b(?=\d{16}\b))(\d{10,})/g],
  ['AMOUNT', /(\d+)\s*(?:ریال|rial)/g],
  ['Operatorname', new RegExp(`(${operators.flatMap(({ name }) => [name.fa, name.en]).join('|')})`, 'gi')],
];

const pinWishes = { پیامک: 'OlvanaCard1', دالویرا: 'OlvanaCard2', ایستا: 'OlvanaCard3' };

const answers: [RegExp, string][] = [
  [/ساعت|شعب/, 'شعبه‌ها شنبه تا چهارشنبه از ساعت هفت و نیم تا چهارده باز هستند.'],
  [/رمز/, 'برای گرفتن رمز تازه، پیوند زیر دکمه ورود را بزنید.'],
  [/مسدود|گم/, 'پس از ورود، کارت را انتخاب کنید و مسدودی کارت را بزنید.'],
];

/**
 * Digits are converted first, because \d matches only Latin ones: ۱۰,۰۰۰ becomes 10,000 and then
 * 10000. Separators elsewhere stay.
 */
const plain = (command: string) =>
  command
    .replace(/[۰-۹]/g, (digit) => String('۰۱۲۳۴۵۶۷۸۹'.indexOf(digit)))
    .replace(/(?<=\d)[,٬-](?=\d)/g, '');

export function statusOf(command: string) {
  const words = command.split(/[\s،.]+/);
  // A no outweighs a yes in the same command. Whole words are compared, so these letters inside a
  // longer word don't count.
  if (words.some((word) => ['نه', 'خیر'].includes(word))) return '1105';
  return words.some((word) => ['بله', 'آره', 'تایید'].includes(word)) ? '1104' : '1100';
}

/** Before the login it answers a few questions, and asks again where it knows no answer. */
export function answerQuestion(command: string): Meaning {
  const response = answers.find(([about]) => about.test(command))?.[1];
  return response
    ? { entities: [], nullEntitysCount: 0, response }
    : { entities: [], nullEntitysCount: 1, response: 'درباره ساعت کار شعبه‌ها، رمز یا مسدودی کارت بپرسید.' };
}

function understandPin(text: string): Meaning | undefined {
  const subIntent = Object.entries(pinWishes).find(([word]) => text.includes(word))?.[1];
  if (!subIntent && !text.includes('رمز')) return undefined;
  const value = text.match(/\b\d{4,12}\b/)?.[0];
  const name = subIntent ? 'PASS' : 'PASSWORD';
  // A number is passed on for a plain password or the static kind only; with the other two words
  // it is dropped.
  const isSpoken = value && (!subIntent || subIntent === pinWishes.ایستا);
  return { entities: isSpoken ? [{ name, value }] : [], nullEntitysCount: 0, subIntent };
}

/** Adds what a command says to the wish, and tells what that still lacks. */
export function understand(command: string, wish: Wish): Meaning {
  let text = plain(command);
  const pin = understandPin(text);
  if (pin) return pin;

  // A topic once set stays, and a first command naming both becomes a bill.
  if (/قبض|bill/i.test(text)) wish.topic ??= 'bill';
  if (/شارژ|charge/i.test(text)) wish.topic ??= 'charge';
  if (!wish.topic) return { entities: [], nullEntitysCount: 0 };
  const { subIntent, needs } = topics[wish.topic];

  // What was spoken stands before what the form adds, and wins.
  const said: Wish['values'] = {};
  for (const [name, pattern] of patterns)
    text = text.replace(pattern, (_, value: string) => {
      said[name] ??= value;
      return ' ';
    });
  const values = Object.assign(wish.values, said);
  const missing = () => needs.filter((name) => !values[name]);
  // With the account known, "123 456" gives BILLID 123 and PAYID 456, since missing() is worked
  // out anew each time.
  for (const number of text.match(/\d+/g) ?? []) {
    const name = missing().find((one) => one !== 'Operatorname' && one !== 'MOBILENUMBER');
    if (name) values[name] = number;
  }

  return {
    subIntent,
    entities: needs.filter((name) => values[name]).map((name) => ({ name, value: values[name] })),
    nullEntitysCount: missing().length,
    nullEntitysMessage: questions[missing()[0]],
  };
}
