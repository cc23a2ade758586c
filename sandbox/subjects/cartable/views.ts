/*
 * Turns a run into the shapes the app shows: a line in a list, a detail page and the progress of
 * its signers. Nothing here changes a run. The keys that detailOf gives its rows serve more than
 * display, since the PIN check in the cartable finds the amount and destination by them. tbsOf
 * derives the text to sign from the run's id and row values, so a changed row changes that text as
 * well.
 */
import type { CartableDetail, WorkflowDetail, WorkflowItem, WorkflowUser } from '@/api/answers/cartable';
import type { Bank } from '../../bank';
import { batchToSign } from '../../books/batches';
import { personOf, users } from '../../books/people';
import { hasSigned, type Run, signersOf, waitsFor } from '../../books/runs';
import { dateText } from '../../dates';
import type { CustomerQuestion, Language } from '../../subject';

const [EXECUTED, FAILED] = [1, 2];
/**
 * The value 2 stands for FAILED in the history and for SIGNED in the current list, so a state can
 * be read only together with its list.
 */
const [SIGNED, WITH_OTHERS, WITH_YOU] = [2, 4, 5];

export const states = {
  current: [
    { key: WITH_YOU, title: { fa: 'منتظر امضای شما', en: 'Waits for you' } },
    { key: SIGNED, title: { fa: 'امضا شده توسط شما', en: 'Signed by you' } },
    { key: WITH_OTHERS, title: { fa: 'منتظر امضای دیگران', en: 'Waits for others' } },
  ],
  history: [
    { key: EXECUTED, title: { fa: 'موفق', en: 'Successful' } },
    { key: FAILED, title: { fa: 'ناموفق', en: 'Failed' } },
  ],
};

/**
 * Gives undefined for an unknown username; callers then fall back to the username or to empty
 * names.
 */
function personNamed(bank: Bank, username: string) {
  const user = users(bank).find((one) => one.username === username);
  return user && personOf(bank, user.person);
}

/** The run as the user who asks sees it in either list. */
export function itemOf({ bank, user, lang }: CustomerQuestion, run: Run): WorkflowItem {
  const { id, account, initiator, receipt, progress } = run;
  const isSign = waitsFor(run, user.username);
  const item = {
    workflowRunId: id,
    serviceName: receipt.title[lang],
    accountNumber: account,
    initiatorUser: personNamed(bank, initiator)?.fullName ?? initiator,
    initiateDateTimeCultured: dateText(progress.startedAt, lang),
    isSign,
  };
  if (receipt.isWaiting) {
    // The order matters: a run that waits for this user is shown as such first, and only then does
    // an earlier signature count. Whoever has neither to sign nor signed sees it as waiting for
    // others.
    const state = isSign ? WITH_YOU : hasSigned(run, user.username) ? SIGNED : WITH_OTHERS;
    return { ...item, serviceKey: receipt.service, state };
  }
  // An ended run has no separate transaction, so its own id serves as the transaction id and, for
  // a batch, as the batch id. A recorded failure alone decides between the two states.
  return {
    ...item,
    serviceDBName: receipt.service,
    state: receipt.failure ? FAILED : EXECUTED,
    endDateTimeCultured: dateText(receipt.at, lang),
    transactionId: id,
    isBatch: Boolean(receipt.table || receipt.batch?.[0].id),
    batchId: receipt.batch ? id : null,
  };
}

/** The names by which the app finds a row, by the English label that all receipts give it. */
const keys: Record<string, string | undefined> = {
  To: 'DestinationAccountNumber',
  'To card': 'DestinationCardPan',
  'Bill ID': 'BillId',
  'Payment ID': 'PaymentId',
  'Sayad id': 'SayyadId',
};

/** What a digital cheque's further signers sign. */
export const tbsOf = ({ id, receipt }: Run) =>
  receipt.service.includes('ChequeIssue')
    ? Buffer.from(JSON.stringify([id, receipt.rows.map(({ value }) => value)])).toString('base64')
    : undefined;

export function detailOf(run: Run, lang: Language): CartableDetail {
  const { title, rows, table, batch } = run.receipt;
  // Stays undefined for a receipt without a table. Cells that are plain strings are shown as they
  // are, the others in the asked language.
  const receivers = table && {
    headers: table.headers.map((header) => ({ header: header[lang], type: 'Text' })),
    rows: table.rows.map((cells) => cells.map((cell) => (typeof cell === 'string' ? cell : cell[lang]))),
  };
  // The From row is dropped when it repeats the run's account, which accountNumber already shows.
  // A To value of 24 characters or more counts as an IBAN, so the 26 characters of an Iranian one
  // give DestinationIBan, while a ten-digit number gives DestinationAccountNumber. Labels missing
  // from keys stand as their own key. A batch takes precedence over a table.
  return {
    serviceName: title[lang],
    accountNumber: run.account,
    keyValues: rows
      .filter(({ label, value }) => label.en !== 'From' || value !== run.account)
      .map(({ label, value, type }) => ({
        key:
          label.en === 'To' && String(value).length >= 24 ? 'DestinationIBan' : (keys[label.en] ?? label.en),
        label: label[lang],
        value: value ?? '',
        type,
      })),
    batchDetails: batch ? batchToSign(batch, lang) : receivers,
    tbs: tbsOf(run),
  };
}

export function workflowOf({ bank, holder, lang }: CustomerQuestion, run: Run): WorkflowDetail {
  const { startedAt, levels, decisions } = run.progress;
  function userOf(username: string): WorkflowUser {
    // The defaults keep the answer complete for a username that has no person.
    const { name = '', family = '' } = personNamed(bank, username) ?? {};
    const decision = decisions.find((one) => one.username === username);
    const hasBegun = username === run.initiator;
    const at = hasBegun ? startedAt : decision?.at;
    // The initiator gets 2 and the start time, whatever they have decided. Others get 1 after
    // accepting, 0 after rejecting and -1 with an empty date while no decision exists.
    return {
      ...{ username, imageUrl: '', firstName: name, lastName: family, canSeeProgress: true },
      state: hasBegun ? 2 : decision ? Number(decision.isAccepted) : -1,
      logDateCultured: at ? dateText(at, lang) : '',
    };
  }
  // The levels come from the run itself, while the signatories are those the holder has when
  // asked, so the two may differ.
  return {
    initiators: [userOf(run.initiator)],
    levels: levels.map((level) => ({ users: level.map(userOf) })),
    signatories: signersOf(bank, holder).map(userOf),
  };
}
