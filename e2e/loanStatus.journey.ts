/*
 * Starts a transfer to a friend's saved loan, looks at the loan's status on the way, and pays the
 * instalment. Source and destination are picked on pages opened by route, after the smart transfer
 * tab is chosen, and the form that follows builds on both picks.
 */
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { fill, openAccounts, openRoute, press, screenshot, see } from './browser';

const words = {
  fa: {
    smart: 'انتقال هوشمند',
    reason: 'پرداخت بدهی',
    pin: /^رمز حساب/,
    paid: 'پرداخت قسط با موفقیت انجام شد.',
  },
  en: {
    smart: 'Smart Transfer',
    reason: 'Paying a debt',
    pin: /^Account password/,
    paid: 'Instalment payment was successful.',
  },
};

test.each(['fa', 'en'] as const)(
  "in %s a customer looks at a friend's loan and pays its instalment",
  async (language) => {
    const { common, dashboard, loan, transferMoney } = { fa, en }[language];
    const word = words[language];
    const page = await openAccounts('direct', language);
    // Takes the last visible element that holds the text, whatever its role, since the same words
    // can also stand earlier in the document.
    const tap = (text: string | RegExp) => page.getByText(text).locator('visible=true').last().click();

    await openRoute(page, 'transferScreen');
    await press(page, word.smart, 'tab');
    await openRoute(page, 'sourceTransferPicker');
    await tap(/1204418530|۱۲۰۴۴۱۸۵۳۰/);
    await openRoute(page, 'destinationTransferPicker');
    await tap(dashboard.smartTransfer.savedAccountDestination);
    await tap('وام مریم');

    await tap(transferMoney.displayLoan);
    await see(page, loan.loanStatusRows.settlementRemain);
    // This figure is in Persian digits in both languages.
    await see(page, '۱۵۳,۰۰۰,۰۰۰');
    await screenshot(page, `loan status ${language}`);
    await tap(common.goBack);

    // Only the beginning is compared, so a value after the label does no harm.
    await press(page, new RegExp(`^${transferMoney.paymentReason}`));
    await see(page, word.reason);
    await screenshot(page, `reasons ${language}`);
    await press(page, word.reason);
    await fill(page, word.pin, '123456');
    await press(page, common.ok);
    await see(page, transferMoney.addToLoanList);
    // Kept to the dialog, because the form's button has the same name.
    await page.getByRole('dialog').getByRole('button', { name: common.ok, exact: true }).click();
    await see(page, word.paid);
  },
);
