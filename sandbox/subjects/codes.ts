/*
 * Sends dynamic PINs by text message for a customer's card, for a card at the open counter, or for
 * a customer's account. Each route first settles which number the code belongs to; orderIn then
 * reads from the request what the code will be good for, and sendDynamicPin gets both along with
 * the phone and the wording.
 */
import type { Bank } from '../bank';
import { ownAccount } from '../books/accounts';
import { findCard, ownCard } from '../books/cards';
import { billOf, type PinOrder, sendDynamicPin } from '../books/codes';
import { mobileOf } from '../books/people';
import { cardRecipient } from '../books/recipients';
import type { Fields } from '../fields';
import { refuse, subject } from '../subject';

/** The dynamic PINs of cards and accounts. */
export const codes = subject((on) => {
  const pan = (sent: Fields) => sent.part('cardInfo').text('pan');

  on.post('Otp/Harim', (question) => {
    const { bank, sent } = question;
    sendCardCode(
      bank,
      ownCard(question, ({ number }) => number === pan(sent)),
      sent,
    );
  });

  on.open.post('Otp/VC_Harim', ({ bank, sent }) => {
    // A card that findCard doesn't know goes on without a holder, which sends its code to
    // OUTSIDERS_MOBILE.
    const { number } = cardRecipient(bank, pan(sent));
    sendCardCode(bank, findCard(bank, number) ?? { number }, sent);
  });

  on.post('Otp/Harim2', (question) => {
    const { bank, sent } = question;
    const accountNumber = sent.part('accountInfo').text('accountNumber');
    // Called for its check alone; the code is then tied to the number as sent.
    ownAccount(question, ({ number }) => number === accountNumber);
    // The code goes to the person who is logged in, whereas a card's code goes to the card's
    // holder.
    sendDynamicPin(bank, accountNumber, {
      order: orderIn(sent),
      sender: 'account',
      to: mobileOf(bank, question.user.person),
      text: (code) => `بانک اولوانا\nرمز یکبار مصرف: ${code}${amountLine(sent)}`,
    });
  });
});

/** Whoever holds a card of another bank. */
const OUTSIDERS_MOBILE = '09120000099';

export function sendCardCode(
  bank: Bank,
  { number, holder }: { number: string; holder?: number },
  sent: Fields,
) {
  sendDynamicPin(bank, number, {
    order: orderIn(sent),
    sender: 'card',
    to: holder === undefined ? OUTSIDERS_MOBILE : mobileOf(bank, holder),
    text: (code) => `بانک اولوانا${amountLine(sent)}\nرمز : ${code}`,
  });
}

/**
 * text is taken off its object and also handed to map, so it must work without "this" and ignore
 * map's further arguments.
 */
function orderIn({ text }: Fields): PinOrder {
  const service =
    text('serviceName') || refuse('نوع عملیات مشخص نیست.', "The request doesn't name its service.");
  const bill = text('billId') && billOf(text('billId'), text('paymentId'));
  // The first filled field wins, so targetPan goes before mobileNumber when both are sent. A bill
  // goes before them all.
  const named = ['targetPan', 'destination', 'mobileNumber', 'serialNumber'].map(text).find(Boolean);
  return { service, amount: text('amount'), destination: bill || named || '', operator: text('voucherId') };
}

/**
 * Brings its own line break, so a text without an amount has no blank line. 50000 gives "50,000";
 * zero, or an amount that isn't a number, gives nothing.
 */
const amountLine = (sent: Fields) => {
  const amount = sent.number('amount');
  return amount > 0 ? `\nمبلغ: ${amount.toLocaleString('en')} ریال` : '';
};
