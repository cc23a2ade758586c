/*
 * Issues tokens to customers who have logged in and ties them to accounts. `Otp/Register` is the
 * last of three steps: a code is sent to the customer's mobile, its return marks the holder as
 * verified, and the registration uses up that mark. `Customer/AssignToken` makes a token for
 * accounts in a single request. Both ways end in `issue`, which stores the token and sends its
 * activation code by SMS, while the answer carries only the serial. A token for accounts can then
 * be tied to an account by that serial.
 */
import { randomInt } from 'node:crypto';
import type { Operation } from '@/api/answers/transfers';
import { ownAccount } from '../books/accounts';
import { book, newId } from '../books/book';
import { ownCard } from '../books/cards';
import { sendCode, takeCode } from '../books/codes';
import { mobileOf } from '../books/people';
import { done } from '../books/receipts';
import { senders, sendSms } from '../books/sms';
import { tokenOf, tokens } from '../books/tokens';
import { type CustomerQuestion, refuse, subject } from '../subject';

const CARD_ENTITY = '5909';
/**
 * There are 32 characters; I, O, 0 and 1, which are easily confused, don't occur.
 */
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** The holders who have proved their mobile number: good for one token. */
const verified = book('verifiedForToken', (): Record<number, true> => ({}));

/**
 * Sending and checking must build the same purpose. As it contains the holder, a code that was
 * sent to one customer doesn't verify another.
 */
const purposeOf = (holder: number) => `new token for ${holder}`;

/** New tokens for a customer who has logged in, and the accounts that they serve. */
export const tokenIssue = subject((on) => {
  on.post('Otp/SendOtpActivationCode', (question) =>
    sendCode(question.bank, {
      purpose: purposeOf(question.holder),
      sender: 'account',
      to: ownMobile(question, 'phoneNumber'),
      text: (code) => `بانک اولوانا\nکد تأیید: ${code}`,
    }),
  );

  on.post('Otp/VerifyOtpActivationCode', (question) => {
    const { bank, holder, sent } = question;
    // The returned number isn't needed here; the call is made because it refuses a number other
    // than the holder's own.
    ownMobile(question, 'mobileNumber');
    if (!takeCode(bank, purposeOf(holder), sent.text('password')))
      refuse('کد تأیید نادرست است.', "The code isn't right.");
    verified(bank)[holder] = true;
  });

  on.post<Operation>('Otp/Register', (question) => {
    const { bank, holder, sent } = question;
    const mobile = ownMobile(question, 'phoneNumber');
    // Without a card the token is one for accounts, and `tie` accepts only such tokens.
    const card =
      sent.text('entityType') === CARD_ENTITY
        ? ownCard(question, ({ number }) => number === sent.text('entityNumber')).number
        : undefined;
    if (!verified(bank)[holder]) refuse('شماره همراه تأیید نشده است.', "The mobile number isn't verified.");
    // The mark is removed before the token is made, so the next registration needs a new code.
    delete verified(bank)[holder];
    // Only tokens for the same purpose are replaced: those of this very card or, if `card` is
    // undefined, those for accounts. This must run before `issue`, or the new token would match as
    // well and be marked as replaced at once.
    for (const old of tokens(bank)) if (old.holder === holder && old.card === card) old.isReplaced = true;
    const label = { fa: 'سریال توکن', en: 'Token serial' };
    return done(question, {
      service: 'OtpRegister',
      type: 0,
      title: { fa: 'صدور توکن', en: 'Issuing the token' },
      rows: [{ key: '{TOKENSERIAL}', label, value: issue(question, mobile, card) }],
    });
  });

  on.post('Customer/AssignToken', (question) => ({
    tokenSerial: issue(question, ownMobile(question, 'phoneId')),
  }));

  // Only the value SFT ties the account to the token; with another value this request unties it,
  // just as the removal below does.
  on.post('Customer/SetUserAccountToken', (question) =>
    tie(question, question.sent.text('NewUserAccountPasswordType') === 'SFT'),
  );
  on.post('Customer/RemoveUserAccountToken', (question) => tie(question, false));
});

function ownMobile({ bank, holder, sent }: CustomerQuestion, field: string) {
  const mobile = mobileOf(bank, holder);
  if (sent.text(field) !== mobile)
    refuse('این شماره همراه به نام شما ثبت نشده است.', "The bank doesn't know this mobile number as yours.");
  return mobile;
}

/** Makes a token, sends its activation code and gives its serial. */
function issue({ bank, holder }: CustomerQuestion, to: string, card?: string) {
  // The base keeps serials at ten digits: the ID 57 gives 2000000057.
  const serial = String(2_000_000_000 + newId(bank));
  // The upper bound of `randomInt` is exclusive, so the index runs from 0 to 31 and stays within
  // the letters.
  const activationCode = Array.from({ length: 20 }, () => LETTERS[randomInt(LETTERS.length)]).join('');
  tokens(bank).push({ serial, activationCode, holder, card, accounts: [] });
  const lines = [activationCode, 'کد فعال‌سازی توکن', `سریال: ${serial}`, 'بانک اولوانا'];
  sendSms(bank, { from: senders.card, to, text: lines.join('\n') });
  return serial;
}

/** From now on the account takes one-time codes: the token's, or those sent by SMS. */
function tie(question: CustomerQuestion, isTied: boolean) {
  const { bank, holder, sent } = question;
  const account = ownAccount(question, ({ number }) => number === sent.text('accountNumber'));
  // The serial alone isn't enough: the token must belong to this holder, serve accounts rather
  // than a card, and not have been replaced.
  const token =
    tokens(bank).find(
      (one) =>
        one.serial === sent.text('tokenSerial') && one.holder === holder && !one.card && !one.isReplaced,
    ) ?? refuse('توکنی با این سریال یافت نشد.', 'No token has this serial.');
  // An account without a token falls back to the chosen one and passes. Only a different token
  // that is already tied leads to a refusal, for tying and untying alike.
  if ((tokenOf(bank, account.number) ?? token) !== token)
    refuse('این حساب به توکن دیگری متصل است.', 'This account is tied to another token.');
  // Removing the number first keeps it from being listed twice when an account is tied again, and
  // is all that untying has to do to the token.
  token.accounts = token.accounts.filter((number) => number !== account.number);
  if (isTied) token.accounts.push(account.number);
  account.passwordType = 1;
}
