import { resourcesI18n } from '@/i18n';
import { moveApp } from '@/platform/appState.testing';
import { plainStorage } from '@/storage';
import { untold } from './untold';

jest.mock('@/platform/appState', () => jest.requireActual('@/platform/appState.testing'));

const operation = { unknownText: 'common.outcomeUnknown' } as const;
const MARK = 'untoldOperation';
const read = () => untold.notice()?.title;

beforeEach(async () => {
  jest.useFakeTimers();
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
  await untold.hold(operation);
  jest.advanceTimersByTime(10_000);
  expect(read()).toBe('نتیجه نامشخص');
});

test('until it is told, the phone keeps what the next start has to say', async () => {
  await untold.hold({ unknownText: 'common.standingOrderUnknown' });
  const kept = await plainStorage.getItem(MARK);
  untold.told();
  expect(await plainStorage.getItem(MARK)).toBeNull();
  await untold.recall();
  expect(read()).toBeUndefined();

  for (const [mark, text] of [
    [kept, 'common.standingOrderUnknown'],
    [true, 'common.outcomeUnknown'],
  ] as const) {
    await plainStorage.setItem(MARK, mark);
    await untold.recall();
    expect(untold.notice()?.text).toBe(resourcesI18n.t(text));
    untold.told();
    expect(await plainStorage.getItem(MARK)).toBeNull();
  }
});

test('a phone that stores nothing keeps no operation from leaving', async () => {
  jest.spyOn(plainStorage, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  await untold.hold(operation);
  expect(read()).toBe('نتیجه نامشخص');
});
