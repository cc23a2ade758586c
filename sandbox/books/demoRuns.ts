/*
 * Sets up the company's demo operations, some still waiting for signatures and some settled.
 * Makers such as `transfer`, `salaries` and `cheques` give a `Story`: what the receipt tells, and
 * a function that makes the deed. `demoRuns` hands the stories to `enter`, which writes a receipt,
 * a waiting deed and a `Progress` under one shared id; the settled ones are then marked and dated
 * as such. The cheque stories look up their leaves by serial, so the demo leaves must have them.
 * The progresses are returned, the rest goes into the books.
 */
import type { Bank } from '../bank';
import type { Text } from '../subject';
import { type BatchRow, batchPayment, keepRowReceipt } from './batches';
import { billPayment } from './bills';
import { newId } from './book';
import type { Step } from './cheques/changes';
import { jalaliDigits } from './cheques/leaf';
import { partyOf } from './cheques/parties';
import { chequeLines } from './cheques/receiptLines';
import { chequeAct, findLeaf } from './cheques/registry';
import { carryOut, type Deed, payment, waiting } from './deeds';
import { house } from './house';
import { errorRow, type Receipt, receipts } from './receipts';
import { accountRecipient, ibanRecipient } from './recipients';
import type { Progress } from './runs';

const HOUR = 3600_000;
const [COMPANY, SHARED, WITH_CODES] = [41, '1500410081', '1500410099'];
const IBAN = '770170000000208841730005';

type Story = Pick<Receipt, 'service' | 'type' | 'title' | 'rows' | 'table' | 'batch' | 'failure'> & {
  account: string;
  /**
   * Takes the receipt's id, which exists only once `enter` has made the receipt. `salaries` needs
   * it; the other makers ignore it.
   */
  deed: (id: number) => Deed;
  levels?: string[][];
};

const line = (fa: string, en: string, value: string) => ({ label: { fa, en }, value });
const amountLine = (amount: string) => ({ ...line('مبلغ', 'Amount', amount), type: 'Amount' as const });

const freeOfCharge = { ...amountLine('0'), label: { fa: 'کارمزد', en: 'Fee' } };

const transferKinds = {
  internal: {
    service: 'AccountTransferMoney',
    title: { fa: 'انتقال وجه حساب به حساب', en: 'Account transfer' },
  },
  paya: { service: 'PayaTransferMoney', title: { fa: 'انتقال وجه پایا', en: 'Paya transfer' } },
};

function transfer(bank: Bank, number: string, amount: string, note: string, from = SHARED): Story {
  // Only this one IBAN goes by Paya. Another would be looked up as an account number.
  const isPaya = number === IBAN;
  const kind = transferKinds[isPaya ? 'paya' : 'internal'];
  const { account: to, fullName: name } = (isPaya ? ibanRecipient : accountRecipient)(bank, number);
  return {
    ...kind,
    type: isPaya ? 21 : 20,
    account: from,
    // This makes plain data and moves no money until `carryOut` gets it. `to` is the account that
    // was looked up, while `party` and the receipt show the number as given.
    deed: () => payment({ ...kind, from, to, amount, note, party: { name, number } }),
    rows: [
      amountLine(amount),
      line('مبدا', 'From', from),
      line('مقصد', 'To', number),
      line('گیرنده', 'Receiver', name),
      line('شرح', 'Description', note),
    ],
  };
}

function electricityBill(): Story {
  const kind = { service: 'AccountBillPayment', title: { fa: 'پرداخت قبض', en: 'Bill payment' } };
  const [bill, amount] = [{ billId: '4100731204127', payId: '184050263' }, '1840000'];
  return {
    ...kind,
    type: 24,
    account: SHARED,
    deed: () => billPayment({ ...kind, from: SHARED, to: house.shops, amount, bill }),
    rows: [
      amountLine(amount),
      line('شناسه قبض', 'Bill ID', bill.billId),
      line('شناسه پرداخت', 'Payment ID', bill.payId),
    ],
  };
}

function salaries(failure?: Text): Story {
  // The total and the count further down are written by hand: 42, 38 and 35 million make
  // 115000000. Change them along with these rows.
  const batch: BatchRow[] = [
    { to: '1234567890', amount: '42000000', note: 'حقوق' },
    { to: '2080834417', amount: '38000000', note: 'حقوق' },
    { to: '3070715592', amount: '35000000', note: '', failure },
  ];
  return {
    service: 'BatchTransferMoney',
    title: { fa: 'انتقال وجه گروهی', en: 'Batch transfer' },
    type: 20,
    account: SHARED,
    // The deed carries no rows, just the id of the receipt that holds the batch.
    deed: (id) => batchPayment({ id, from: SHARED }),
    rows: [
      { ...amountLine('115000000'), label: { fa: 'جمع مبالغ', en: 'Total' } },
      line('تعداد', 'Count', '3'),
    ],
    batch,
  };
}

function cheques(bank: Bank) {
  const story = (service: string, fa: string, en: string, serial: string, step: Step): Story => {
    // A serial that no leaf has is refused here, which stops the whole set-up.
    const leaf = findLeaf(bank, (one) => one.serial === serial);
    // The account stays empty when somebody other than the company has drawn the cheque.
    return {
      ...{ service, title: { fa, en }, type: 90, ...chequeLines(leaf, step) },
      account: leaf.drawer === COMPANY ? leaf.account : '',
      deed: () => chequeAct({ serial, holder: COMPANY, ...step }),
    };
  };
  const receivers = [partyOf(bank, 7), partyOf(bank, 42)];
  const dueDate = jalaliDigits(new Date(bank.now().getTime() + 45 * 24 * HOUR));
  const data = { amount: '85000000', dueDate, description: 'بابت خرید کالا', toIban: '', receivers };
  const register = (serial: string) =>
    story('PichakRegisterCheque', 'ثبت چک', 'Registering the cheque', serial, { act: 'register', data });
  // `registered` stands apart because it is carried out later. The leaves to be registered or
  // issued come from books that name no payee, so they are still blank.
  return {
    registered: register('140110'),
    open: [
      story('ChakadChequeIssue', 'صدور چک', 'Issuing the cheque', '240109', { act: 'issue', data }),
      register('140109'),
      story('PichakConfirmCheque', 'تایید چک', 'Accepting the cheque', '170101', {
        act: 'decide',
        data: true,
      }),
      story('PichakTransferCheque', 'انتقال چک', 'Transferring the cheque', '170102', {
        act: 'transfer',
        data: { receivers, toIban: '' },
      }),
    ],
  };
}

/** Enters what `partner` has begun for the company into the books of receipts and of waiting deeds. */
export function demoRuns(bank: Bank) {
  const progresses: Record<number, Progress> = {};
  const ago = (hours: number) => new Date(bank.now().getTime() - hours * HOUR).toISOString();

  // What is picked out here stays off the receipt; `told` is the rest. A story without `levels`
  // gets a single level that names both signers.
  function enter({ account, deed, levels = [['company', 'director']], ...told }: Story, hours: number) {
    const receipt: Receipt = { ...told, id: newId(bank), holder: COMPANY, at: ago(hours), isWaiting: true };
    receipts(bank).push(receipt);
    waiting(bank).push({ id: receipt.id, account, initiator: 'partner', deed: deed(receipt.id) });
    progresses[receipt.id] = { startedAt: receipt.at, levels, decisions: [] };
    return receipt;
  }

  const { open, registered } = cheques(bank);
  const trip = transfer(bank, '3070715592', '7500000', 'هزینه سفر', WITH_CODES);
  const current = [
    transfer(bank, '1204418530', '25000000', 'اجاره دفتر'),
    transfer(bank, IBAN, '64000000', 'خرید کاغذ'),
    electricityBill(),
    salaries(),
    ...open,
    { ...transfer(bank, '2400420019', '900000000', 'خرید تجهیزات'), levels: [['company'], ['director']] },
    { ...trip, rows: [...trip.rows, line('کارت مقصد', 'To card', ''), freeOfCharge] },
    transfer(bank, '2080834417', '9900000000', 'خرید انبار'),
    transfer(bank, '1300662108', '12000000', 'مشاوره'),
    transfer(bank, '1234567890', '3200000', 'پاداش'),
  ];
  // The times run 2, 9, 16 and so on to 86 hours ago, so the latest is entered first.
  for (const [place, story] of current.entries()) enter(story, 2 + place * 7);

  const paya = transfer(bank, IBAN, '410000000', 'پیش‌پرداخت');
  const past = [
    transfer(bank, '1204418530', '25000000', 'اجاره دفتر'),
    {
      ...paya,
      rows: [...paya.rows, errorRow],
      failure: { fa: 'موجودی کافی نیست.', en: 'The balance is too low.' },
    },
    salaries({ fa: 'حساب مقصد بسته است.', en: "The receiver's account is closed." }),
    registered,
  ];
  // These are older than the statements, whose first balances hold what they have moved.
  for (const [place, story] of past.entries()) {
    // The first is 140 days or 3360 hours old and settled three hours after it began.
    // `Object.assign` changes the very receipt that `enter` has stored; `startedAt` was copied
    // before and keeps the beginning.
    const hours = (140 + place) * 24;
    const receipt = Object.assign(enter(story, hours), { isWaiting: false, at: ago(hours - 3) });
    progresses[receipt.id].decisions.push({ username: 'company', at: receipt.at, isAccepted: true });
    for (const row of receipt.batch ?? []) keepRowReceipt(bank, receipt, row, receipt.at);
    // Of the settled runs only this one is carried out, so that leaf 140110 is registered in fact.
    // It passes through `demand`, so the leaf must still be blank, and its actor has the bank's
    // present time, not the receipt's.
    if (story === registered) carryOut(bank, story.deed(receipt.id));
  }
  return progresses;
}
