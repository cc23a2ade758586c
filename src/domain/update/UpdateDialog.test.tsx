/*
 * Tries each way out of the update dialog, for an optional and for a forced update, and counts
 * what follows: closing, leaving the app or opening the download's address.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { exitApp } from '@/platform/exitApp';
import { openLink } from '@/platform/openLink';
import { UpdateDialog } from './UpdateDialog';

jest.mock('@/platform/exitApp', () => ({ exitApp: jest.fn() }));
// The download itself isn't mocked: with no installer at hand it opens the address, which is how
// the rows for "Update" recognise it.
jest.mock('@/platform/openLink', () => ({ openLink: jest.fn(async () => {}) }));

const details = {
  canUpgradeCurrenVersion: true,
  newDownloadUrl: 'https://bank.test/app',
  newVersionNo: '2.1',
  newChangeDetailFa: 'انتقال سریع‌تر',
  newChangeDetailEn: 'Faster transfers',
};

/**
 * What a row leaves out must not happen, so `{}` means that the press has no effect at all.
 */
type Outcome = { closes?: boolean; exits?: boolean; updates?: boolean };

/**
 * Looks for the button only when called, as the table is built before anything is rendered.
 */
const press = (name: string) => () => fireEvent.press(screen.getByRole('button', { name }));
const goBack = () => fireEvent(screen.getByText(details.newChangeDetailFa), 'accessibilityEscape');

test.each([
  ['an optional update, by the back key', false, goBack, { closes: true }],
  ['an optional update, by "Later"', false, press('انصراف'), { closes: true }],
  ['an optional update, by "Update"', false, press('بروزرسانی'), { closes: true, updates: true }],
  ['a forced update, by the back key', true, goBack, {}],
  ['a forced update, by "Later"', true, press('انصراف'), { exits: true }],
  ['a forced update, by "Update"', true, press('بروزرسانی'), { updates: true }],
])('%s', (_, currenVersionForceUpdate, act, { closes = false, exits = false, updates = false }: Outcome) => {
  jest.clearAllMocks();
  const close = jest.fn();
  render(<UpdateDialog details={{ ...details, currenVersionForceUpdate }} onClose={close} />);
  screen.getByText(details.newChangeDetailFa);
  act();
  // `Number(true)` is 1: one press must close the dialog exactly once.
  expect(close).toHaveBeenCalledTimes(Number(closes));
  expect(exitApp).toHaveBeenCalledTimes(Number(exits));
  expect(jest.mocked(openLink).mock.calls).toEqual(updates ? [[details.newDownloadUrl]] : []);
});
