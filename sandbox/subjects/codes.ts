import type { Bank } from '../bank';
import { codePurpose, ownAccount } from '../books/accounts';
import { cards, ownCard } from '../books/cards';
import { sendCode } from '../books/codes';
import { mobileOf } from '../books/people';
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
    const card = cards(bank).find(({ number }) => number === pan(sent));
    sendCardCode(bank, card ?? refuse('کارتی با این شماره یافت نشد.', 'No card has this number.'), sent);
  });

  on.post('Otp/Harim2', (question) => {
    const { bank, sent } = question;
    const accountNumber = sent.part('accountInfo').text('accountNumber');
    const { holder } = ownAccount(question, ({ number }) => number === accountNumber);
    sendCode(bank, {
      purpose: codePurpose(accountNumber),
      sender: 'account',
      to: mobileOf(bank, holder),
      text: (code) => `بانک اولوانا\nرمز یکبار مصرف: ${code}${amountLine(sent)}`,
    });
  });
});

function sendCardCode(bank: Bank, { number, holder }: { number: string; holder: number }, sent: Fields) {
  sendCode(bank, {
    purpose: codePurpose(number),
    sender: 'card',
    to: mobileOf(bank, holder),
    text: (code) => `بانک اولوانا${amountLine(sent)}\nرمز : ${code}`,
  });
}

const amountLine = (sent: Fields) => {
  const amount = sent.number('amount');
  return amount > 0 ? `\nمبلغ: ${amount.toLocaleString('en')} ریال` : '';
};
