/*
 * Logs in with a code, pays an instalment of the customer's own loan with another code, then turns
 * to the loans of others, where it filters by owner and deletes an entry. The login is done step
 * by step here, as the phone has to answer during it.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { answerPhone, logIn, number, openLogin, press, pressEscape, screenshot, see } from './browser';

const words = {
  fa: { allow: 'اجازه می‌دهم', filter: /^فیلتر/, reason: 'پرداخت بدهی', paid: 'با موفقیت انجام شد' },
  en: { allow: 'Allow', filter: /^filter/i, reason: 'Paying a debt', paid: 'was successful' },
};

test.each(['fa', 'en'] as const)(
  'in %s a customer pays an own loan with a code, then filters and shortens the list of others',
  async (language) => {
    const { main, Loan, TransferScreen } = { fa, en }[language];
    const word = words[language];
    const page = await openLogin(language);
    await page.evaluate(() => localStorage.setItem('noSensor', '1'));
    await logIn(page, 'demo');
    await answerPhone(page, word.allow);
    await press(page, /^(تایید|confirm|ok|submit)$/i);

    await press(page, Loan.loan);
    await see(page, number('24800000'));
    await screenshot(page, `own loans ${language}`);
    await press(page, Loan.pay);
    await press(page, Loan.source);
    // The space and the end mark make the account number the last whole word of the name.
    await press(page, / 3050091264$/);
    await press(page, TransferScreen.reason);
    await press(page, word.reason);
    await press(page, main.passwordRequest);
    await answerPhone(page, word.allow);
    await press(page, main.confirm);
    // The confirmation has the same button as the form, so its own text is awaited before the
    // second press.
    await see(page, Loan.addToLoanList);
    await press(page, main.confirm);
    await see(page, word.paid);
    await pressEscape(page);

    await press(page, Loan.othersLoan, 'tab');
    await press(page, word.filter);
    await press(page, Loan.loanOwner);
    await press(page, 'مریم-رضایی');
    await press(page, Loan.applyFilter);
    // The filter has worked once the other owner's loan has left the page; deleting earlier could
    // hit the wrong entry.
    await page.getByText(number('7700071559')).waitFor({ state: 'detached' });
    await press(page, Loan.delete);
    await press(page, main.yes);
    await see(page, Loan.emptyWarningListFirst);
  },
);
