/*
 * Runs the list of operations that need several signatures. A run waits while signers accept or
 * reject it through decide; once isFullySigned holds, execute carries out its deed and ends it. A
 * rejection or a refused deed also ends the run, with a reason on its receipt. Both steps check
 * the PIN through checkPin, and the progress record keeps the last PIN in sealed form so that
 * execute can recognise it.
 */
import type {
  CartableAction,
  CartableDetail,
  CartablePage,
  CartableStates,
  WorkflowDetail,
} from '@/api/answers/cartable';
import type { NotificationCount } from '@/api/answers/profile';
import { checkAccountPin } from '../../books/accounts';
import { signedText } from '../../books/cheques/signatures';
import { billOf, type PinUse } from '../../books/codes';
import { carryOut } from '../../books/deeds';
import { personOf } from '../../books/people';
import { errorRow } from '../../books/receipts';
import { accountAt } from '../../books/recipients';
import { endRun, isFullySigned, namedRun, type Run, runsOf, waitsFor } from '../../books/runs';
import type { Fields } from '../../fields';
import { sealed } from '../../secrets';
import { type CustomerQuestion, Refusal, refuse, subject } from '../../subject';
import { detailOf, itemOf, states, tbsOf, workflowOf } from './views';

export const cartable = subject((on) => {
  // Registers an items route and a states route for each list: 'current' gives
  // Dashboard/GetDashboardItems, 'history' gives Dashboard/GetDashboardHistoryItems.
  for (const [list, name] of [
    ['current', 'Dashboard'],
    ['history', 'DashboardHistory'],
  ] as const) {
    on.post<CartablePage>(`Dashboard/Get${name}Items`, (question) => {
      const [offset, pageSize] = ['offset', 'pageSize'].map(question.sent.number);
      // Waiting runs belong to the current list and ended ones to the history, so a run is in
      // exactly one of them.
      const runs = runsOf(question).filter(({ receipt }) => receipt.isWaiting === (list === 'current'));
      // With 25 runs, offset 10 and page size 10, this gives the eleventh to the twentieth, while
      // totalCount stays 25.
      const workflows = runs.slice(offset, offset + pageSize).map((run) => itemOf(question, run));
      return { workflows, totalCount: runs.length };
    });
    on.get<CartableStates>(`Dashboard/Get${name}States`, ({ lang }) => ({
      states: states[list].map(({ key, title }) => ({ key, title: title[lang] })),
    }));
  }

  // Counts the runs that wait for this very user, not all those that are still waiting.
  on.get<NotificationCount>('Menu/GetNotificationCount', (question) => ({
    result: runsOf(question).filter((run) => waitsFor(run, question.user.username)).length,
  }));
  on.get<WorkflowDetail>('Dashboard/GetWorkflowDetails', (question) =>
    workflowOf(question, namedRun(question)),
  );
  on.get<CartableDetail>(':service/GetDashboardDetails', (question) =>
    detailOf(namedRun(question, question.service), question.lang),
  );
  on.post<CartableAction>('Workflow/DashboardAction', decide);
  on.post(':service/DoDashboardTransaction', execute);
});

/**
 * Services for which checkPin asks for no PIN at all.
 */
const WITHOUT_PIN = ['PichakConfirmCheque', 'PichakTransferCheque'];

/** The services whose code isn't asked for under their own name or as "TransferMoney". */
const codeServices: Record<string, string | undefined> = {
  PayaTransferMoney: 'AccountSatnaOrCardShetabTransfer',
  SatnaTransferMoney: 'AccountSatnaOrCardShetabTransfer',
  BatchTransferMoney: 'AccountBatchTransferMoney',
  AccountBillPayment: 'BillPayment',
  RequestChequeBook: 'ChequeBookRequest',
  RequestGiftCard: 'NewGiftCard',
};

/** A code counts only if it was asked for the amount and destination that the signer sees. */
function pinUseOf(run: Run): PinUse {
  const { service } = run.receipt;
  // The language affects only titles and labels; the keys searched below are the same in both, so
  // English will do.
  const rows = detailOf(run, 'en').keyValues ?? [];
  // Matching by the start lets 'Destination' find an account number, a card or an IBAN, whichever
  // key detailOf has given the row.
  const valueAt = (start: string) => rows.find(({ key }) => key.startsWith(start))?.value.toString();
  const billId = valueAt('BillId');
  // A service outside codeServices accepts a code asked for under its own name or as
  // TransferMoney. For a bill the destination is made of both its ids, as it is when a bill is
  // paid directly.
  return {
    service: codeServices[service] ?? [service, 'TransferMoney'],
    amount: rows.find(({ type }) => type === 'Amount')?.value,
    destination: billId ? billOf(billId, valueAt('PaymentId') ?? '') : valueAt('Destination'),
  };
}

function checkPin({ bank }: CustomerQuestion, run: Run, info: Fields) {
  const { service } = run.receipt;
  if (WITHOUT_PIN.includes(service)) return;
  const account = accountAt(bank, run.account);
  // Registering a cheque needs no PIN check when the account has password type 2.
  if (service === 'PichakRegisterCheque' && account.passwordType === 2) return;
  checkAccountPin(bank, account, info, pinUseOf(run));
}

/**
 * Sealing under the username ties the value to the signer: the same PIN from another user isn't
 * meant to match. The comparison in execute relies on equal input giving an equal result.
 */
const sealedPin = ({ user }: CustomerQuestion, info: Fields) =>
  sealed(user.username, info.text('accountPin'));

function decide(question: CustomerQuestion): CartableAction {
  const { bank, sent, user } = question;
  const run = namedRun(question);
  const [isAccepted, reason] = [sent.flag('isAccepted'), sent.text('rejectReason')];
  // Ended runs, runs already decided by this user and other people's turns must all stop here,
  // before anything is recorded.
  if (!waitsFor(run, user.username))
    refuse('این مورد منتظر امضای شما نیست.', "This item isn't waiting for your signature.");
  if (!isAccepted && !reason) refuse('دلیل لغو را بنویسید.', 'Give the reason for the rejection.');
  // The signature matters only for accepting, and only where tbsOf gives a text to sign. The
  // signed text must equal the one built from the run's present rows.
  if (isAccepted && tbsOf(run) && signedText(sent.text('cms')) !== tbsOf(run))
    refuse('امضای دیجیتال معتبر نیست.', "The digital signature isn't valid.");
  checkPin(question, run, sent);

  // Recorded only after every check has passed, so a refused request leaves the run as it was. The
  // answer below depends on this entry, since it tells the app whether the signatures are now
  // complete.
  run.progress.decisions.push({ username: user.username, at: bank.now().toISOString(), isAccepted, reason });
  run.progress.lastPin = sealedPin(question, sent);
  if (!isAccepted) {
    const { fullName } = personOf(bank, user.person);
    run.receipt.rows.push(
      { label: { fa: 'ردکننده', en: 'Rejected by' }, value: fullName },
      { label: { fa: 'دلیل لغو', en: 'Reject reason' }, value: reason },
    );
    endRun(bank, run, { fa: 'یکی از صاحبان امضا آن را رد کرد.', en: 'A signer has rejected it.' });
  }
  return { shouldExecute: isFullySigned(run) };
}

function execute(question: CustomerQuestion) {
  const { bank, sent } = question;
  // The service from the route goes into the lookup too, unlike in decide, which looks the run up
  // without one.
  const run = namedRun(question, question.service);
  if (!run.receipt.isWaiting) refuse('کار این مورد پایان یافته است.', 'This item has ended already.');
  if (!isFullySigned(run)) refuse('امضاهای این مورد کامل نیست.', 'This item lacks a signature.');
  const info = sent.part('accountInfo');
  // A signer who has just decided and now sends the same PIN isn't checked again; any other user
  // or PIN goes through the full check.
  if (run.progress.lastPin !== sealedPin(question, info)) checkPin(question, run, info);

  try {
    carryOut(bank, run.deed);
    endRun(bank, run);
  } catch (refusal) {
    // A refusal from the deed ends the run as failed, with an error row and the reason, and still
    // reaches the caller. Any other error is passed on without ending the run here.
    if (refusal instanceof Refusal) {
      run.receipt.rows.push(errorRow);
      endRun(bank, run, refusal.reason);
    }
    throw refusal;
  }
}
