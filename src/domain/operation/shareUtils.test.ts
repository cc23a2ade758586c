/*
 * Checks how receipt rows become lines of text, and that an empty message never reaches the
 * platform's share call, which is mocked here.
 */
import { shareText } from '@/platform/share';
import { buildReceiptShareMessage, shareTextMessage } from './shareUtils';

jest.mock('@/platform/share', () => ({ shareText: jest.fn(async () => {}) }));

test('a receipt has a line for each row that says something', () => {
  // Zeros stay, while a row without any content leaves no blank line.
  const rows = [
    { label: 'Fee', value: 0 },
    { label: 'Paid', value: '' },
    { key: 'Amount', value: '5000' },
    { value: 0 },
    { value: '' },
    {},
  ];
  expect(buildReceiptShareMessage(rows, { description: 'Done', footer: 'Olvana' })).toBe(
    'Done\nFee: 0\nPaid\nAmount: 5000\n0\nOlvana',
  );
  expect(buildReceiptShareMessage()).toBe('');
});

test('nothing is shared of nothing', async () => {
  // Has to precede the call with text, since the mock's calls aren't cleared in between.
  await shareTextMessage('');
  expect(shareText).not.toHaveBeenCalled();
  await shareTextMessage('Done');
  expect(shareText).toHaveBeenCalledWith('Done');
});
