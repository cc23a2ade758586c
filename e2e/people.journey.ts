/*
 * Fills two address books, the bank's and the one at the counter, and checks that entries appear,
 * outlast an edit and can be deleted. Most labels are read from the app's own text files, so a
 * changed wording there needs no change here. The helpers share the texts picked for the language
 * and expect the right screen to be open: addPerson starts from the list of people, addDestination
 * from the page of one person.
 */
import type { Page } from 'playwright-core';
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { fill, number, openAccounts, openRoute, press, pressEscape, screenshot, see } from './browser';
import { openCounter } from './counter';

const words = {
  fa: { add: 'افزودن', options: 'گزینه‌ها' },
  en: { add: 'Add', options: 'Options' },
};

describe.each(['fa', 'en'] as const)('in %s', (language) => {
  const { PeopleInfo: book, addContactDestinationList: form, main } = { fa, en }[language];
  const word = words[language];
  const shot = (page: Page, name: string) => screenshot(page, `${language} ${name}`);

  async function addPerson(page: Page) {
    await press(page, word.add);
    await fill(page, form.firstName, 'سارا');
    await fill(page, form.lastName, 'نوری');
    await fill(page, form.mobileNumber, '09120000099');
    await fill(page, form.email, 'sara92@example.com');
    await shot(page, 'person form');
    await press(page, form.confirm);
  }

  // The kind is a key of the book's texts, and the one text serves twice: "iban" first names the
  // tab to press, then the field to fill. Waiting for the digits before the last picture makes
  // sure that the new entry is listed in it.
  async function addDestination(page: Page, kind: keyof typeof book, digits: string) {
    await press(page, book[kind], 'tab');
    await press(page, word.add);
    await fill(page, book[kind], digits);
    await fill(page, form.firstName, 'پس‌انداز');
    await shot(page, `${kind} form`);
    await press(page, main.confirm);
    await see(page, number(digits));
    await shot(page, `${kind} tab`);
  }

  async function choose(page: Page, action: 'edit' | 'delete') {
    await press(page, word.options);
    await press(page, book[action], 'menuitem');
  }

  test("a customer fills the bank's book, and an edit of a person loses nothing", async () => {
    const page = await openAccounts('direct', language);
    await openRoute(page, 'peopleList');
    await addPerson(page);
    await see(page, 'سارا نوری');
    await shot(page, 'people');
    await press(page, /مریم رضایی/);
    await addDestination(page, 'account', '3070715592');
    await addDestination(page, 'iban', '820540102680020817909002');
    await pressEscape(page);

    await see(page, 'سارا نوری');
    // The edit falls on the person who was just given two destinations, not on the one created by
    // addPerson. The name pressed after the update joins the old first name to the new last name.
    await choose(page, 'edit');
    await fill(page, form.lastName, 'رضوی');
    await press(page, form.confirm);
    await press(page, book.updateList);
    await press(page, /مریم رضوی/);
    // The account was added before the edit, so finding it under the new name shows that the edit
    // kept the person's destinations.
    await see(page, number('3070715592'));
    await press(page, book.iban, 'tab');
    await choose(page, 'delete');
    await shot(page, 'question');
    await press(page, main.yes);
    // The entry may stay for a moment after the answer, so the test waits for it to leave instead
    // of checking at once.
    await page.getByText('شبای مریم').first().waitFor({ state: 'detached' });
    // These nine digits are the end of the IBAN added above, 820540102680020817909002, which must
    // outlast the deletion of the other one.
    await see(page, number('817909002'));
  });

  test('a customer keeps a loan card and a toll tag at the counter', async () => {
    const page = await openCounter(language, []);
    await openRoute(page, 'dashboardPeopleList');
    // The book has to start empty, so that the later presses can only meet entries made by this
    // test.
    await see(page, book.thereIsNoRecordedPeople);
    await addPerson(page);
    await press(page, /سارا نوری/);
    await addDestination(page, 'card', '9900117012345678');
    // Nothing typed into the form says that this is a loan card; the mark has to follow from the
    // number.
    await see(page, `(${book.loan})`);
    await addDestination(page, 'etc', '1000000000061');
    await choose(page, 'delete');
    await press(page, main.yes);
    // One tag was added, so deleting it must bring back the message for an empty tab.
    await see(page, book.thereIsNoETC);
  });
});
