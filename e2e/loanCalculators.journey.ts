/*
 * Works through three loan calculators in one session per language and checks the figures that
 * they show. The first is filled in by choices and submitted; the other two show their results
 * without a button to calculate. Results are expected in Persian digits under both languages.
 */
import en from '@/i18n/texts/second/en.json';
import fa from '@/i18n/texts/second/fa.json';
import { fill, openAccounts, openRoute, press, screenshot, see } from './browser';

test.each(['fa', 'en'] as const)('in %s a customer works out which loan is to be had', async (language) => {
  const { common, loan } = { fa, en }[language];
  const page = await openAccounts('direct', language);

  await openRoute(page, 'loanCreditCalculate', { accountNumber: '1204418530' });
  await press(page, loan.loanProfitRateLabel);
  // The option's name is the text's own template with the number put in, in Persian digits in
  // English too.
  await press(page, loan.loanProfitRateFormat.replace('{{rate}}', '۴'));
  await press(page, loan.loanDurationLabel);
  await press(page, loan.loanDurationMonthsFormat.replace('{{duration}}', '۱۲'));
  await press(page, loan.endDate);
  await press(page, common.submit);
  await press(page, loan.calculate);
  await see(page, loan.belongedLoanAmount);
  await screenshot(page, `loan credit ${language}`);

  await openRoute(page, 'facilityCalculators');
  await press(page, loan.morvakCalculatorTitle);
  await fill(page, loan.morvakDepositPlaceholder, '۱۰۰۰۰۰۰۰۰');
  await see(page, '۵,۲۳۶,۵۵۸');
  // One key moves the period by a step, and the new sum must follow by itself.
  await page.getByRole('slider', { name: loan.morvakDepositPeriod }).press('ArrowRight');
  await see(page, '۱۲۶,۰۰۰,۰۰۰');
  await screenshot(page, `morvak ${language}`);

  await openRoute(page, 'pelisaCalculator');
  await see(page, '۴۵۰,۰۰۰,۰۰۰');
  await press(page, loan.morvakLegalPerson, 'radio');
  await see(page, loan.pelisaLegalPersonAlert);
  await screenshot(page, `pelisa ${language}`);
});
