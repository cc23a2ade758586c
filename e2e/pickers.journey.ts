/*
 * Tries the two pickers of a transfer on one page per language, first the source and then the
 * destination. Each is opened by its route, the destination picker twice, because only a fresh
 * opening shows that the saved entry is listed. The labels come from a table by language, while
 * the names of accounts and owners are Persian in both runs.
 */
import { openAccounts, openRoute, press, screenshot, see } from './browser';

const texts = {
  fa: {
    balance: 'نمایش موجودی',
    rial: 'ریال',
    account: 'شماره حساب',
    inquiry: 'استعلام',
    save: 'ذخیره و ادامه',
    remove: 'حذف',
    yes: 'بله',
  },
  en: {
    balance: 'Show Balance',
    rial: 'IRR',
    account: 'Account number',
    inquiry: 'Inquiry',
    save: 'Save and continue',
    remove: 'Remove',
    yes: 'Yes',
  },
};

test.each(['fa', 'en'] as const)(
  'a customer picks a source, saves a destination and removes it: %s',
  async (language) => {
    const text = texts[language];
    const page = await openAccounts('direct', language);

    await openRoute(page, 'sourceTransferPicker');
    // A locator is looked up anew at each use, so it can be set here and clicked after the balance
    // has changed the list.
    const source = page.getByRole('tabpanel').getByRole('button', { name: 'حساب اصلی' });
    await page.getByRole('tabpanel').getByRole('button', { name: text.balance }).first().click();
    await page.getByRole('tabpanel').getByText(text.rial).waitFor();
    await screenshot(page, `source-${language}`);
    await source.click();

    await openRoute(page, 'destinationTransferPicker');
    // Without the exact match, a longer label that contains these words would fit too.
    await page.getByRole('textbox', { name: text.account, exact: true }).fill('2080834417');
    await press(page, text.inquiry);
    // The owner's name comes with the answer to the inquiry, and saving has to wait for it.
    await page.getByText('زهرا کاظمی - ').waitFor();
    await press(page, text.save);

    await openRoute(page, 'destinationTransferPicker');
    await see(page, 'زهرا کاظمی');
    await screenshot(page, `destinations-${language}`);
    await press(page, `${text.remove} زهرا کاظمی`);
    await press(page, text.yes);
    // The button carries the owner's name, so its going proves that this very entry was removed.
    await page.getByRole('button', { name: `${text.remove} زهرا کاظمی` }).waitFor({ state: 'detached' });
  },
);
