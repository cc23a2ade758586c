/*
 * Tests the notice that tells the customer how an operation has ended. An operation is held before
 * it leaves, then settled with its end, and the notice stays until it counts as told. A mark in
 * the phone's storage carries the same knowledge over a restart, where `recall` reads it. All
 * tests work on one shared `untold`, so the order of held, settled and told matters between them
 * too.
 */
import { resourcesI18n, type TextKey } from '@/i18n';
import { moveApp } from '@/platform/appState.testing';
import { keyValueStore } from '@/platform/keyValueStore';
import { plainStorage } from '@/storage';
import { untold } from './untold';

// Puts the test version in place of the real module, so that `moveApp` decides whether the app is
// in front.
jest.mock('@/platform/appState', () => jest.requireActual('@/platform/appState.testing'));

const operation = { unknownText: 'common.outcomeUnknown' } as const;
/**
 * Has to equal the key that `untold` uses, since the tests read and write the mark directly.
 */
const MARK = 'untoldOperation';
const read = () => untold.notice()?.title;

beforeEach(async () => {
  jest.useFakeTimers();
  // Clears what the former test has left. After the two lines below, each test begins with an
  // accepted operation of which the customer hasn't been told.
  untold.told();
  await untold.hold(operation);
  untold.settle(operation, 'accepted');
});

test('a receipt is told once it has been in front for a moment', () => {
  untold.toldOnceSeen();
  jest.advanceTimersByTime(1900);
  expect(read()).toBe('درخواست پذیرفته شد');
  jest.advanceTimersByTime(100);
  expect(read()).toBeUndefined();
});

test('a receipt that came while the customer was away, or left at once, is not told', () => {
  moveApp('background');
  untold.toldOnceSeen();
  jest.advanceTimersByTime(10_000);
  moveApp('active');
  // 1900 ms fall short of the 2000 that are needed, and the time in the background isn't added to
  // them.
  jest.advanceTimersByTime(1900);
  moveApp('background');
  jest.advanceTimersByTime(10_000);
  expect(read()).toBe('درخواست پذیرفته شد');
  moveApp('active');
  jest.advanceTimersByTime(2000);
  expect(read()).toBeUndefined();
});

test("a receipt doesn't count for the operation after it", async () => {
  untold.toldOnceSeen();
  // The wait began for the first operation. If it went on for this one, the notice would be gone
  // after 10 seconds.
  await untold.hold(operation);
  jest.advanceTimersByTime(10_000);
  expect(read()).toBe('نتیجه نامشخص');
});

/** What the next start says if the app ends now, or with such a text in the phone's storage. */
async function afterRestart(text?: string) {
  // Read before `told` removes the mark. With nothing stored this is the text `null`, from which
  // no notice may come.
  const kept = text ?? JSON.stringify(await plainStorage.getItem(MARK));
  untold.told();
  expect(await plainStorage.getItem(MARK)).toBeNull();
  // Written as raw text, so that a test can also leave JSON that breaks off halfway.
  await keyValueStore.setItem(MARK, kept);
  await untold.recall();
  return untold.notice()?.text;
}

describe('the next start', () => {
  const order = {
    unknownText: 'common.standingOrderUnknown',
    acceptedText: 'Voucher.codeOnReceipt',
    refusedText: 'Cartable.executionRefused',
    // JSON can't hold a function, and the pin mustn't get into the storage: the first test below
    // searches the mark for it.
    send: () => {},
    pin: '13579',
  } as const;
  const { t } = resourcesI18n;

  test.each([
    ['unknown', order.unknownText],
    ['accepted', order.acceptedText],
    ['refused', order.refusedText],
  ] as const)('says how an operation has ended, as far as the phone knew: %s', async (end, text) => {
    await untold.hold(order);
    untold.settle(order, end);
    expect(JSON.stringify(await plainStorage.getItem(MARK))).not.toContain(order.pin);
    expect(await afterRestart()).toBe(t(text));
  });

  test('says what has come after the customer has read of an unknown outcome', async () => {
    await untold.hold(order);
    untold.told();
    // The notice has gone, but the operation is still the one held, so its end is marked for the
    // next start.
    untold.settle(order, 'accepted');
    expect(await afterRestart()).toBe(t(order.acceptedText));
  });

  test.each<[string, () => unknown]>([
    ['has been told', () => untold.told()],
    ['has never left the phone', () => untold.settleUnsent(order)],
    [
      'may be asked again, and went out without `hold`',
      () => {
        untold.told();
        // A copy has equal fields but isn't the object that was held. That is the only difference
        // from the test above, and here no mark may remain.
        untold.settle({ ...order }, 'accepted');
      },
    ],
  ])('says nothing of what %s', async (_, end) => {
    await untold.hold(order);
    end();
    expect(await afterRestart()).toBeUndefined();
  });

  test.each([
    ['"common.standingOrderUnknown"', 'common.standingOrderUnknown'],
    ['true', 'common.outcomeUnknown'],
    ['{"end":"accepted","acceptedText":"a text that has gone"}', 'common.acceptedUnseen'],
    ['{"end":"acc', 'common.outcomeUnknown'],
  ] as const)('makes the best of an older or damaged mark: %s', async (kept, text) => {
    // A mark that is a mere text names its own message; an unusable one falls back to the general
    // message, but an end that can still be read is kept.
    expect(await afterRestart(kept)).toBe(t(text));
    untold.told();
    expect(await plainStorage.getItem(MARK)).toBeNull();
  });
});

test('a phone that stores nothing keeps no operation from leaving', async () => {
  // Only the next write fails. `hold` must still resolve, and the notice must come from memory.
  jest.spyOn(plainStorage, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  await untold.hold(operation);
  expect(read()).toBe('نتیجه نامشخص');
});

test.each<[TextKey, TextKey[]]>([
  ['common.outcomeUnknown', ['Cartable.cartable']],
  ['common.receiptUnknown', ['common.reports', 'Reports.reprintReceipt', 'Cartable.cartable']],
  ['common.counterUnknown', ['LoginScreen.dashboard', 'Dashboard.balance']],
  ['CardsListScreen.blockUnknown', ['common.reports', 'Reports.eventsReport']],
  ['GiftCard.orderUnknown', ['Dashboard.giftCard']],
  ['Voucher.codeOnReceipt', ['common.reports', 'Reports.reprintReceipt']],
  ['Voucher.counterUnknown', ['LoginScreen.dashboard', 'Dashboard.balance']],
  ['Voucher.codeInHistory', ['LoginScreen.dashboard']],
])('%s calls the places that it names what the app calls them', async (text, places) => {
  // Persian comes last, the language in which the tests above expect their titles.
  for (const language of ['en', 'fa'] as const) {
    await resourcesI18n.changeLanguage(language);
    const { t } = resourcesI18n;
    for (const place of places) expect(t(text).toLowerCase()).toContain(t(place).toLowerCase());
  }
});
