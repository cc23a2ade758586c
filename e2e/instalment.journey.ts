/*
 * Pays the arrears of another person's loan from a card, then opens the form afresh and looks at
 * what is left of that loan. chooseLoan serves both halves, and leaves the form with the loan
 * picked. The second half relies on the payment of the first.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, openAccounts, openRoute, press, screenshot, see } from './browser';

const words = {
  fa: { sms: 'پیامک', allow: 'اجازه می‌دهم', paid: 'پرداخت قسط با موفقیت انجام شد.', left: '۲۲,۵۰۰,۰۰۰' },
  en: { sms: 'SMS', allow: 'Allow', paid: 'Instalment payment was successful.', left: '22,500,000' },
};

test.each(['fa', 'en'] as const)("in %s a card pays the arrears of a friend's loan", async (language) => {
  const { main, Loan, listItem } = { fa, en }[language];
  const word = words[language];
  const page = await openAccounts('direct', language);
  const shot = (name: string) => screenshot(page, `instalment ${language} ${name}`);

  // Needs the payLoan form open. It waits for the loan's last four digits before the picture is
  // taken, then presses the entry whose name ends in the full number after a dash.
  async function chooseLoan() {
    await press(page, Loan.dest);
    await press(page, Loan.loanCard, 'tab');
    await see(page, /9268|۹۲۶۸/);
    await shot('loans');
    await press(page, / - .*9900117071559268$/);
  }

  await openRoute(page, 'payLoan');
  await press(page, Loan.source);
  await press(page, Loan.card, 'tab');
  await see(page, listItem.showBalance);
  await shot('sources');
  await press(page, /9900113109277460$/);
  await chooseLoan();
  // Nothing here types the amount: the field has to fill itself once the loan is chosen, with
  // Latin digits in both languages. The code is asked for after that.
  await page.locator('input[value="9,150,000"]').waitFor();
  await press(page, main.passwordRequest);
  await press(page, word.sms, 'menuitem');
  await answerPhone(page, word.allow);
  await shot('form');
  await press(page, main.confirm);
  await press(page, Loan.addToLoanList, 'switch');
  await shot('confirmation');
  await press(page, main.confirm);
  await see(page, word.paid);

  await openRoute(page, 'payLoan');
  await chooseLoan();
  await press(page, Loan.showLoanStatus);
  await see(page, word.left);
  await shot('status');
});
