/*
 * Walks through a transfer, a bill payment, a link and a cheque with keys alone, and fails as soon
 * as a checked step leaves the focus lost, covered or without a ring. atKeyboard wraps a page in
 * helpers that build on one another: press and type go through tabTo, which goes through step,
 * which runs focusFault in the page until it finds no fault. logIn hands out the page with these
 * helpers, already past the login. Sheets open and close with a delay, so the journeys wait for
 * sheetOpened and sheetClosed where the next key depends on it.
 */
import type { Locator, Page } from 'playwright-core';
import older from '@/i18n/texts/first/fa.json';
import newer from '@/i18n/texts/second/fa.json';
import { number, openLogin, pressEscape, screenshot, see } from './browser';

const { Bill, main, LoginScreen, TransferScreen } = older;
const { common, dashboard, transferMoney } = newer;
const { cheque, pageTitles } = dashboard;

type Name = string | RegExp;
/**
 * Taken from the driver's own signature, so that a role it doesn't know fails the type check.
 */
type Role = Parameters<Page['getByRole']>[0];

/** More than any page here has. */
const MOST_STOPS = 60;

/** What is wrong with the place of the focus, if anything. Runs in the page. */
function focusFault() {
  const focused = document.activeElement;
  // Between the last stop and the first, the focus is the browser's.
  if (!focused || focused === document.body) return document.querySelector('[aria-modal]') ? 'is lost' : '';
  // Only for the error message: the markup without its classes and styles, cut at 200 characters.
  const name = focused.outerHTML.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);
  const { x, y, width, height } = focused.getBoundingClientRect();
  // Asks what is drawn at the middle of the focused element. Outside the window the answer is
  // null, which no parent contains, so an element scrolled away counts as out of sight as well.
  // Testing against the parent lets a sibling lie on top, such as a decoration in the same frame.
  const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
  if (focused.closest('[aria-hidden=true]') || !focused.parentElement?.contains(onTop))
    return `is out of sight: ${name}`;
  // Reads the computed outline of an element or of one of its pseudo-elements. An outline counts
  // from 2 pixels on: "2px" parses to 2 and passes, "1px" doesn't.
  const isRing = (element: Element, part?: string) => {
    const { outlineStyle, outlineWidth } = getComputedStyle(element, part);
    return outlineStyle !== 'none' && Number.parseFloat(outlineWidth) >= 2;
  };
  // A button's own outline lies under its content; a field's is on its frame.
  const hasRing = focused.matches('input, textarea')
    ? isRing(focused.parentElement)
    : isRing(focused, focused.role === 'button' ? '::after' : undefined);
  // The empty string means no fault, and step relies on its being falsy.
  return hasRing ? '' : `has no ring: ${name}`;
}

/** A customer without a mouse or a finger. */
function atKeyboard(page: Page) {
  const { keyboard } = page;
  const named = (name: Name, role: Role) => page.getByRole(role, { name, exact: true });
  // An element has to match both: the wanted name and role, and the focus.
  const focused = (wanted: Locator) => wanted.and(page.locator(':focus'));

  async function step(key: string) {
    // The function goes to the page as source text, so it can use nothing from this module. The
    // wait asks again until the fault is an empty string; after 5 seconds the fault is read once
    // more, to say in the error what was wrong.
    await keyboard.press(key);
    // A sheet may still be on its way.
    await page
      .waitForFunction(`!(${focusFault})()`, undefined, { timeout: 5000 })
      .catch(async () => Promise.reject(new Error(`The focus ${await page.evaluate(focusFault)}`)));
  }

  /** Every stop on the way has to be seen, with a ring around it. */
  async function tabTo(name: Name, role: Role = 'button', key = 'Tab') {
    const wanted = named(name, role);
    // Without this wait, the stops could be used up on a page that hasn't drawn the wanted element
    // yet.
    await wanted.first().waitFor();
    for (let stops = 0; stops < MOST_STOPS; stops++) {
      // Looks before it moves, so an element that already has the focus costs no key. Otherwise
      // the walk goes on for at most MOST_STOPS keys, which keeps it from circling without end.
      if (await focused(wanted).count()) return;
      await step(key);
    }
    throw new Error(`${key} never comes to the ${role} ${name}.`);
  }

  return {
    tabTo,
    step,
    // Moves nothing: it waits for the focus to arrive by itself, as it should when a sheet gives
    // it back.
    hasFocus: (name: Name, role: Role = 'button') => focused(named(name, role)).waitFor(),
    async press(name: Name, role: Role = 'button', key = 'Enter') {
      await tabTo(name, role);
      // Sent straight to the keyboard and not through step, because the key may close or replace
      // what has the focus; the next step or wait checks what follows.
      await keyboard.press(key);
    },
    async type(label: Name, text: string) {
      // The keys go to whatever has the focus, so the field must be reached first. Text already in
      // it isn't cleared.
      await tabTo(label, 'textbox');
      await keyboard.type(text);
    },
    // Waits for the focus to be inside the dialog, not just for the dialog: a key pressed earlier
    // would still go to the form.
    sheetOpened: () => page.getByRole('dialog').locator(':focus').waitFor(),
    sheetClosed: () => page.locator('[aria-modal]').waitFor({ state: 'detached' }),
  };
}

async function logIn() {
  const page = await openLogin();
  // Storage belongs to the page's origin, so this can be written once the login page is open, and
  // it is there before the form is sent.
  await page.evaluate(() => localStorage.setItem('noSensor', '1'));
  const keys = atKeyboard(page);
  await keys.type(LoginScreen.username, 'direct');
  await keys.type(LoginScreen.password, 'demo1234');
  // Enter in the password field sends the form, without a walk to the button.
  await page.keyboard.press('Enter');
  await see(page, number('1204418530'));
  return { page, keys };
}

describe('by keyboard alone a customer', () => {
  test('sends money from the second account to an IBAN', async () => {
    const { page, keys } = await logIn();
    await keys.tabTo('', 'group');
    await screenshot(page, 'carousel');
    await page.keyboard.press('ArrowLeft');
    // The focus stays on the carousel while the first account's number moves into an inert part,
    // which shows that the key has turned it to another account.
    await page.locator(':focus [inert]').getByText(number('1204418530')).waitFor();
    await keys.tabTo(dashboard.account.moneyTransfer);
    await screenshot(page, 'tile');
    await page.keyboard.press('Enter');
    await keys.press(transferMoney.iban, 'tab', 'Space');
    await keys.press(dashboard.smartTransfer.savedIbanDestination);
    await keys.tabTo(number('5519204471'));
    await screenshot(page, 'destination');
    await page.keyboard.press('Enter');
    await keys.type(common.amount, '20000');

    await keys.press(transferMoney.paymentReason);
    await keys.sheetOpened();
    // The sheet is first left by Escape, without a choice, to see that the focus returns to the
    // field that opened it. Then Space opens it again from there.
    await pressEscape(page);
    await keys.sheetClosed();
    await keys.hasFocus(transferMoney.paymentReason);
    await screenshot(page, 'field');
    await page.keyboard.press('Space');
    await keys.sheetOpened();
    await keys.tabTo('اجاره');
    await screenshot(page, 'reason');
    await page.keyboard.press('Enter');
    await keys.sheetClosed();

    await keys.type(`${common.description} (${common.optional})`, 'Rent');
    // The choice lies before the description field, so the walk goes backwards.
    await keys.tabTo(transferMoney.pol, 'radio', 'Shift+Tab');
    await page.keyboard.press('Space');
    await screenshot(page, 'kind');
    await keys.press(common.ok);
    await keys.sheetOpened();
    await see(page, transferMoney.polTransfer);
    // Round the sheet in both directions: the form behind it gets no turn.
    for (const key of ['Tab', 'Shift+Tab']) for (let stops = 0; stops < 5; stops++) await keys.step(key);
    await keys.press(transferMoney.addToRepetitive, 'checkbox', 'Space');
    // Waits for the tick to show before the order is confirmed.
    await page.getByRole('checkbox', { checked: true }).waitFor();
    await keys.tabTo(common.ok);
    await screenshot(page, 'confirmation');
    await page.keyboard.press('Enter');
    await see(page, 'با موفقیت انجام شد');
    await keys.sheetClosed();
    await see(page, number('2017703946'));
    await keys.press(common.mainPage);
    await keys.tabTo(common.source);
  });

  test('pays a saved bill with a card', async () => {
    const { page, keys } = await logIn();
    await keys.press(pageTitles.card);
    await see(page, number('9900113109277460'));
    await keys.press(/قبض/);
    await keys.press(Bill.cityServices, 'tab');
    await keys.press(Bill.goToSavedBills);
    await keys.press(/دفتر کار/);
    await keys.press(main.passwordRequest);
    await keys.press('اجازه می‌دهم');
    await keys.press(main.confirm);
    // Two confirmations with the same label follow each other; this text tells that the second
    // one's page has come.
    await see(page, Bill.billType);
    await keys.press(main.confirm);
    await see(page, TransferScreen.transferReceipt);
    // One stop is enough to check that the receipt too has something to focus, in sight and with a
    // ring.
    await keys.step('Tab');
    await screenshot(page, 'receipt');
  });

  test('follows a link', async () => {
    const page = await openLogin();
    // The pattern takes any link with a name, so Enter goes to the first one that Tab reaches.
    await atKeyboard(page).press(/./, 'link');
    // The way out of the login page is recognised by its button being gone, whatever page the link
    // leads to.
    await page.getByRole('button', { name: LoginScreen.login, exact: true }).waitFor({ state: 'hidden' });
  });

  test('registers a cheque', async () => {
    const { page, keys } = await logIn();
    await keys.press(pageTitles.cheque);
    await keys.press(cheque.paper, 'tab');
    await keys.press(cheque.chequeRegisterInSayad);
    await keys.type(cheque.sayyadId, '9900000000120111');
    await keys.type(cheque.chequeSerie, '1201');
    await keys.type(cheque.chequeSerial, '120111');
    await keys.type(common.amount, '2500000');

    await keys.press(cheque.chequeDueDate);
    await keys.sheetOpened();
    await keys.tabTo(TransferScreen.year, 'slider');
    // The year on the wheel isn't fixed, so it is read first and the next one expected: from 1404,
    // one press down has to give 1405.
    const year = Number(await page.locator(':focus').getAttribute('aria-valuenow'));
    await page.keyboard.press('ArrowDown');
    await page.locator(`:focus[aria-valuenow="${year + 1}"]`).waitFor();
    await screenshot(page, 'wheel');
    await keys.press(common.submit);
    await keys.sheetClosed();
    // A pattern, because the field's name may hold more than its label once a date is chosen.
    await keys.hasFocus(new RegExp(cheque.chequeDueDate));

    await keys.type(cheque.destinationIban, '470990000000001234567890');
    await keys.press(common.reason);
    await keys.press('حقوق و دستمزد');
    await keys.sheetClosed();
    await keys.type(common.description, 'Rent');
    await keys.tabTo(cheque.submitAndRegisterReceiver);
    await screenshot(page, 'cheque');
    await page.keyboard.press('Enter');

    await keys.press(cheque.customerType);
    await keys.press('مشتری حقیقی');
    await keys.sheetClosed();
    await keys.type('کد ملی', '1234567891');
    // The receiver's name has to be on show before the cheque is sent on.
    await see(page, cheque.fullName);
    await keys.press(cheque.submitAndRegisterCheque);
    // The button in the form and the one that confirms share a label; the title between them keeps
    // the second press from falling on the form.
    await see(page, cheque.registerChequeConfirmModalTitle);
    await keys.press(cheque.submitAndRegisterCheque);
    await keys.type(common.accountPassword, '123456');
    await keys.press(common.submit);
    await see(page, cheque.receiversDetail);
    await keys.sheetClosed();
    await keys.press(common.mainPage);
    // The journey ends where it began, with the cheque service in reach of the keys again.
    await keys.tabTo(cheque.chequeRegisterInSayad);
  });
});
