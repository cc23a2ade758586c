import type { Route } from 'playwright-core';
import { mainRoutes, modalRoutes, type RouteName, tabRoutes } from '@/state/routes';
import { logIn, number, openLogin, openRoute, press, screenshot, see } from './browser';
import { newer, open, type PictureName, type Step, tap } from './pictures/steps';
import { visitors } from './pictures/visitors';
import { ways } from './pictures/ways';

/** What the phone's owner uses without a login, which is meant to outlast one, and what only holds other pages. */
const outside =
  /^(login|register|home|mainScreen|dash|addNewDashboardCard|virtualCounter|eCounter|webViewScreen|openAcco|provinceList|barcodeScanner)/;
const pages = [...new Set([...tabRoutes, ...mainRoutes, ...modalRoutes])].filter(
  (page) => !outside.test(page),
);

/** Pages that ask the bank as they open. */
// biome-ignore format: a list
const lists: RouteName[] = [
  'AccountsListScreen', 'CardListScreen', 'selectSourceAccount', 'destinationTransferPicker', 'standingOrderList',
  'peopleList', 'loanDest', 'savedBills', 'cardLessCash', 'etcList', 'reprint', 'eventReportList', 'conversations',
  'management', 'cartableScreen', 'digitalChequeCartable', 'profilePage',
];

// Each visits all pages, which takes a busy machine minutes.
jest.setTimeout(480_000);

const WAITING = ':is([role=progressbar], [aria-busy=true], [aria-modal] [role=status]):visible';

/** Runs in the page: all that it holds, on the pages beneath too. */
const contents = () =>
  [
    document.body.textContent,
    ...Array.from(document.querySelectorAll('input, textarea'), (field) => (field as HTMLInputElement).value),
    ...Array.from(document.querySelectorAll('[aria-label]'), ({ ariaLabel }) => ariaLabel),
  ].join('\n');

/** Runs in the page: its storages, with the keychain unsealed, and its address. */
async function stored() {
  const ready = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
  const database = await ready(indexedDB.open('keychain'));
  const from = (name: string) => database.transaction(name).objectStore(name);
  const key = await ready(from('key').get('key'));
  const keychain: string[] = [];
  for (const name of await ready(from('values').getAllKeys())) {
    // The latest login's own password belongs here, for the fingerprint.
    if (name === 'password') continue;
    const { iv, data } = await ready(from('values').get(name));
    const additionalData = new TextEncoder().encode(String(name));
    const value = await crypto.subtle.decrypt({ name: 'AES-GCM', iv, additionalData }, key, data);
    keychain.push(`${name}=${new TextDecoder().decode(value)}`);
  }
  return JSON.stringify([
    keychain,
    localStorage,
    sessionStorage,
    document.cookie,
    location.href,
    history.state,
  ]);
}

/** A phone whose requests can be kept waiting, and which notes each secret that it sends and each mark that it shows. */
async function watchedPhone(marks: RegExp[]) {
  const page = await openLogin();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.evaluate(() => localStorage.setItem('noSensor', '1'));
  const secrets = new Set<string>();
  const seen = new Set<RegExp>();
  const underWay = new Set<Promise<unknown>>();
  const held: (() => Promise<void>)[] = [];
  let isHolding = false;

  async function pass(route: Route) {
    const body = route.request().postData() ?? '';
    for (const [, secret] of body.matchAll(/"\w*(?:pin2?|cvv2|password)":"([^"]+)"/gi)) secrets.add(secret);
    const shallWait = isHolding;
    const response = await route.fetch();
    if (shallWait) held.push(() => route.fulfill({ response }));
    else await route.fulfill({ response });
  }
  await page.route(/\/api\/|\.js$/, (route) => {
    const isCode = route.request().resourceType() === 'script';
    // The journey's end closes the page under its last requests.
    const passing = (isCode ? route.fetch().then((response) => route.fulfill({ response })) : pass(route))
      .catch(() => {})
      .finally(() => underWay.delete(passing));
    underWay.add(passing);
  });

  /** Until the page has drawn itself without asking anything more. Gives the marks that it holds then. */
  async function look() {
    do {
      await Promise.all(underWay);
      await page.evaluate(
        () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
      );
    } while (underWay.size > 0);
    const text = await page.evaluate(contents);
    const found = marks.filter((mark) => mark.test(text));
    for (const mark of found) seen.add(mark);
    return found;
  }

  async function walk(...steps: Step[]) {
    for (const step of steps) {
      await step(page);
      await look();
    }
  }

  return {
    page,
    walk,

    async use(...names: PictureName[]) {
      for (const name of names) await walk(...(ways[name] ?? [open(name as RouteName)]), open('accountList'));
    },

    /** The bank does what these steps ask, but its answers wait for `release`. */
    async leaveUnderWay(...steps: Step[]) {
      isHolding = true;
      await walk(...steps);
      isHolding = false;
    },

    async release() {
      expect(held.length).toBeGreaterThan(10);
      await walk(() => Promise.all(held.splice(0).map((answer) => answer())));
    },

    async expectNothingLeft() {
      // A mark that was never on show would prove nothing.
      expect(marks.filter((mark) => !seen.has(mark))).toEqual([]);
      const found = new Set<string>();
      for (const name of pages) {
        const search = async () => {
          for (const mark of await look()) found.add(`${name} holds ${mark}`);
        };
        await openRoute(page, name);
        await search();
        for (const tab of await page.getByRole('tab', { selected: false }).elementHandles()) {
          // Also under a page's own dialog.
          await tab.dispatchEvent('click');
          await search();
        }
        // Opened without an operation, this one has no result to wait for.
        if (name !== 'TransactionResultModal')
          await page
            .locator(WAITING)
            .first()
            .waitFor({ state: 'detached' })
            .catch(() => found.add(`${name} waits for ever`));
        await openRoute(page, 'accountList');
      }
      expect([...found]).toEqual([]);

      const storage = await page.evaluate(stored);
      expect(storage).toContain('activationTicket');
      expect(secrets.size).toBeGreaterThan(0);
      const isStored = (secret: string) => storage.match(`(?<![\\w+/-])${secret}(?![\\w+/-])`);
      expect([...secrets].filter(isStored)).toEqual([]);
    },
  };
}

const openLists = lists.flatMap((name) => [open(name), open('accountList')]);
const atHome: Step = (page) => page.getByRole('button', { name: 'سپرده', exact: true }).waitFor();
const logOut = [tap('منو'), tap(/^خروج/)];

test('the next customer finds nothing of the one whose login ended in the middle of a transfer', async () => {
  const numbers = [
    '1234567890',
    '2010045873',
    '9900111234567896',
    '7700012345',
    '1000000000011',
    '9900000000110112',
  ];
  const phone = await watchedPhone([...numbers.map(number), /نگار احمدی/, /مریم رضایی/, /کارت در خودپرداز/]);
  const { page, walk } = phone;
  await walk(...visitors.customer.arrival);
  // biome-ignore format: a list
  await phone.use(
    'statementDetails', 'accountToCardList', 'loanConfirmScreen', 'giftCardConfirm', 'cardLessCashReceipt',
    'etcList', 'historyOfStandigOrder', 'peopleInformationList', 'chatePage', 'receiptScreen', 'chequeBookConfirm',
    'receiverInformation', 'inquiryDetails', 'registerDigitalCheque.summary', 'profilePage',
  );
  await phone.leaveUnderWay(...openLists);

  const transfer = ways.TransactionResultModal ?? [];
  await page.route('**/GetReceiptDetails?*', (route) => route.fulfill({ status: 401 }), { times: 1 });
  await walk(...transfer.slice(0, -1));
  await see(page, newer.common.acceptedUnseen);
  await screenshot(page, 'accepted before the logout');
  await press(page, newer.common.understood);

  await walk((page) => logIn(page, 'empty'), atHome);
  await phone.release();
  await phone.expectNothingLeft();

  // No lock has stayed shut.
  await walk(...logOut, ...visitors.customer.arrival, ...transfer);
});

test("a company's things stay behind at a switch of profile", async () => {
  const phone = await watchedPhone(
    ['1500410073', '1500410081', '9900116182039475', '1000000000411'].map(number),
  );
  await phone.walk(...visitors.signer.arrival);
  await phone.use('cardListScreen', 'cartableConfirm', 'cartableReceipt', 'chequeSign', ...lists);
  await phone.leaveUnderWay(...openLists);

  await phone.walk(tap(newer.common.profile), tap('فروشگاه برگ سبز', 'radio'));
  await phone.release();
  await phone.expectNothingLeft();
});
