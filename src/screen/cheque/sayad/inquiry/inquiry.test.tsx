/*
 * Drives the inquiry pages against the bank of the test helpers, and checks what was sent, what is
 * shown and which page is in front. Each test starts from a direct login in English, since the
 * labels are looked up in that language. bank.upsets queues failures, which have to be pushed
 * before the press that should meet them. The last three tests follow a decision or a transfer
 * whose answer is lost, up to the inquiry made afterwards.
 */
import { screen } from '@testing-library/react-native';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { bank, bodiesOf, hold, login, store } from '@/screen/testing';

const DECISION = 'Pichak/ConfirmCheque';
const [AWAITED, HELD] = ['9900000000110101', '9900000000110102'];
/**
 * Not empty, because ConfirmTransferCheque is ready only with at least one person.
 */
const persons = [{ idType: '1', idCode: '4510278365', name: 'Somebody' }];

async function inquire(sayyadId: string) {
  await openPage('inquiry', { type: 'confirm' });
  await fill('Sayyad Identification', sayyadId);
  await press('Cheque Inquiry');
}

beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  await login('direct');
});

test('a short id is not asked about; a whole one is, in ASCII digits, and is forgotten on leaving', async () => {
  await inquire(HELD.slice(1));
  expect(bodiesOf('Pichak/HolderInquiry')).toEqual([]);
  // Persian digits and hyphens mixed with ASCII: digitsIn has to leave the sixteen digits of HELD.
  await fill('Sayyad Identification', '۹۹۰۰-0000-0011-0102');
  await press('Cheque Inquiry');
  expect(bodiesOf('Pichak/HolderInquiry')).toEqual([{ sayyadId: HELD }]);
  expect(screen.getByText(/now it can possible to transfer/)).toBeTruthy();
  // Leaving unmounts the details page, whose cleanup clears the inquiry.
  await goBack();
  expect(store.getState().chequeInquiry.cheque).toBeNull();
});

test.each([
  ['Confirm', 1],
  ['Reject', 0],
])(
  '"%s" sends the inquired cheque, with an explanation that was folded away',
  async (button, requestType) => {
    await inquire(AWAITED);
    // Read before the answer is given: the receipt replaces the details page, and its cleanup
    // empties the cheque.
    const dueDate = store.getState().chequeInquiry.cheque?.dueDate;
    await press('more details');
    await fill('Explanation', 'Why');
    await press('Close Details');
    await press(button);
    expect(bodiesOf(DECISION)).toEqual([
      {
        sayyadId: AWAITED,
        requestType,
        description: 'Why',
        seriesNo: '1101',
        serialNo: '110101',
        dueDate,
        amount: '2500000',
      },
    ]);
    expect(pageInFront()).toBe('receiptCheque');
  },
);

test("a rejection's receipt says so, also when the phone has to make it, and has no empty rows", async () => {
  await inquire(AWAITED);
  // With this answer lost, the rows have to come from ownRows.
  bank.upsets.push({ kind: 'lost', path: 'PichakConfirmCheque/GetReceiptDetails' });
  await press('Reject');
  const { receipt } = store.getState().receipt.receiptDetails;
  expect(receipt[0]).toEqual({ label: 'Operation type', value: 'Refuse Cheque' });
  expect(receipt.filter(({ value }) => !value)).toEqual([]);
});

test('a refresh that fails keeps the cheque, under one dialog', async () => {
  await inquire(AWAITED);
  bank.upsets.push({ kind: 'refusal' });
  await press('Refresh Inquiry');
  // Hidden elements count too, so a second dialog behind the first would fail the test.
  expect(screen.getAllByText('Operation Failed', { includeHiddenElements: true })).toHaveLength(1);
  expect(store.getState().chequeInquiry.cheque?.sayyadId).toBe(AWAITED);
});

test('after a lost answer the registry is asked what became of the decision', async () => {
  await inquire(AWAITED);
  const answer = hold(DECISION);
  await press('Confirm');
  await answer.lose();
  await press(resourcesI18n.t('main.ok'));
  expect(screen.getByText('Registered with reciever confirm')).toBeTruthy();
});

test("after a transfer's lost answer its filled form is gone, and the cheque isn't offered again", async () => {
  await inquire(HELD);
  // This page has to lie under the confirmation, because an unknown outcome pops two pages and
  // should land on inquiryDetails.
  await openPage('chequeAddReciever', { type: 'transfer', sayyadId: HELD });
  await openPage('confirmTransferCheque', { sayyadId: HELD, persons });
  bank.upsets.push({ kind: 'lost', path: 'Pichak/TransferCheque' });
  await press(resourcesI18n.t('ChequeScreen.confirm'));
  await press(resourcesI18n.t('main.ok'));
  expect(pageInFront()).toBe('inquiryDetails');
  expect(screen.queryByLabelText('Transfer')).toBeNull();
});

test('until the registry has answered, the outcome stays unknown and nothing more is offered', async () => {
  await inquire(HELD);
  await openPage('chequeAddReciever', { type: 'transfer', sayyadId: HELD });
  await openPage('confirmTransferCheque', {
    sayyadId: HELD,
    persons,
  });
  // The second loss meets the quiet inquiry that runs by itself on return to the details, so the
  // doubt remains and no failure dialog is shown for it.
  bank.upsets.push(
    { kind: 'lost', path: 'Pichak/TransferCheque' },
    { kind: 'lost', path: 'Pichak/TransferInquiry' },
  );
  await press(resourcesI18n.t('ChequeScreen.confirm'));
  await press(resourcesI18n.t('main.ok'));
  const isOnShow = (text: string) => screen.queryAllByText(text).length > 0;
  const unknown = resourcesI18n.t('common.chequeUnknown');
  expect(['Operation Failed', unknown, 'Transfer'].filter(isOnShow)).toEqual([unknown]);
  await press('Refresh Inquiry');
  expect([unknown, 'Transfer'].filter(isOnShow)).toEqual([]);
});
