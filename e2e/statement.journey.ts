/*
 * Asks for an account's statement, saves it as PDF and as Excel, filters it and opens one of its
 * rows, in both languages. The exports and the filter work on the statement that the first part
 * requested, and the filter is removed again before a row is opened, as it leaves none to press.
 */
import { readFile } from 'node:fs/promises';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { fill, openAccounts, openRoute, press, screenshot, see } from './browser';

const words = {
  fa: { total: 'صورت حساب کلی حساب', opening: /افتتاح حساب/, options: 'گزینه‌ها', filter: 'فیلتر' },
  en: { total: 'Account Total Statement', opening: /Opening deposit/, options: 'Options', filter: 'Filter' },
};

test.each(['fa', 'en'] as const)(
  'in %s a customer reads, exports and filters a statement',
  async (language) => {
    const { Statement: texts, FilterModal, TransferScreen } = { fa, en }[language];
    const word = words[language];
    const page = await openAccounts('direct', language);
    const look = (name: string) => screenshot(page, `${language} ${name}`);

    await openRoute(page, 'statement');
    await press(page, texts['account/card']);
    await look('sources');
    await press(page, /1204418530/);
    await press(page, texts.chooseStatementType);
    await press(page, word.total);
    await press(page, texts.last3Transaction, 'radio');
    await look('request');
    await press(page, texts.send);

    // Each entry holds the menu label, the expected file name and the first characters of the
    // file. An xlsx file is a zip archive, hence `PK`.
    for (const [entry, name, start] of [
      [texts.getPdf, 'Statement.pdf', '%PDF'],
      [texts.getExcel, 'Statement.xlsx', 'PK'],
    ]) {
      await press(page, word.options);
      // The wait for the download starts together with the press; started afterwards, it could
      // miss a quick one.
      const [file] = await Promise.all([page.waitForEvent('download'), press(page, entry, 'menuitem')]);
      expect(file.suggestedFilename()).toBe(name);
      // Latin-1 turns every byte into one character, so the start of a binary file can be compared
      // as text.
      expect((await readFile(await file.path(), 'latin1')).startsWith(start)).toBe(true);
    }

    await press(page, word.filter);
    // No transaction has the amount 1, so the filter must lead to the warning of an empty list.
    await fill(page, texts.amount, '1');
    await look('filter');
    await press(page, FilterModal.applyFilter);
    await see(page, TransferScreen.emptyFilterWarning);
    // The button now counts the filters in use, and this one makes it 1.
    await press(page, `${word.filter} 1`);
    await press(page, FilterModal.removeFilters);

    await page.getByTestId('statementRows').getByText(word.opening).last().click();
    await see(page, texts.transactionDetails);
    await look('row');
  },
);
