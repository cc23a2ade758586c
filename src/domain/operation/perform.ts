import type { Operation, Receipt, ReceiptRow } from '@/api/answers/transfers';
import { HttpFailure } from '@/api/http';
// biome-ignore lint/style/noRestrictedImports: this is the road
import { isPrepared, type Prepared, release } from '@/api/prepared';
import type { Answer, Envelope } from '@/api/rows';
import { resourcesI18n, type TextKey } from '@/i18n';
import { logFault } from '@/platform/faultLog';
import { reasonOf } from '@/state/askBank';
import { type Telling, untold } from '@/state/untold';
import { findReceipt, hear, whyRefused } from './findReceipt';
import { workFlowDescriptionGen } from './workFlowDescription';

/** The record that the receipt page draws. */
export type ReceiptDetails = {
  type: string;
  hasWorkflow: boolean;
  isError: boolean;
  receipt: ReceiptRow[];
  description: string;
  workflowDescription: string;
};

/** The least that the bank says of an operation; the counter's answers say little more. */
export type Verdict = Envelope & Partial<Operation>;

/** What a row gives: those marked `once` go out from here alone, the others have gone already. */
type Sendable<Said> = Prepared<Said> | Promise<Prepared<Said> | { data: Said }>;

/** Something that the bank is to do once. */
export type Order<Said extends Verdict = Answer<Operation>> = Telling & {
  /** The kind of operation, by which the receipt page knows it. */
  type: string;
  /** What the customer calls it: the first row of a receipt that the phone makes. */
  name: TextKey;
  send: () => Sendable<Said>;
  /** For a service whose success takes more than `isSuccessful`. Nothing means that its answer leaves it open. */
  hasSucceeded?: (answer: Said) => boolean | undefined;
  /** Left out, the receipt is made on the phone. */
  readReceipt?: (answer: Said) => Promise<{ data: Answer<Receipt> }>;
  /** Unless given: a refusal has a receipt when the bank names the service that keeps it. */
  refusalHasReceipt?: (answer: Said) => boolean;
  /** Why the bank has refused; unless given, its `message`. */
  refusalText?: (answer: Said) => string | null | undefined;
  /** What the phone itself knows of the operation, for a receipt that the bank doesn't tell. Its name comes first. */
  ownRows?: (answer: Said) => ReceiptRow[];
  /** The status line of such a receipt; unless given, the bank's `message`. */
  describe?: (answer: Said) => string;
};

/** "done" is in force, "waiting" needs more signatures, "failed" is a refusal with a receipt. */
export type Receipted<Said = Verdict> = {
  end: 'done' | 'waiting' | 'failed';
  answer: Said;
  receiptDetails: ReceiptDetails;
  batchDetails?: Receipt['batchDetails'];
};

/** "refused" may be tried again. Of "unknown" nobody can say whether the bank has carried it out. */
export type Unreceipted<Said = Verdict> =
  { end: 'refused'; answer: Said; text: string } | { end: 'unknown'; text: string };

export type Outcome<Said = Verdict> = Receipted<Said> | Unreceipted<Said>;

export const hasReceipt = <Said>(outcome: Outcome<Said>): outcome is Receipted<Said> =>
  'receiptDetails' in outcome;

/** A `refusalHasReceipt` for operations of whose refusal the bank may tell no more than a number. */
export const leavesTrace = ({ transactionTypeString, transactionId }: Verdict) =>
  Boolean(transactionTypeString || transactionId);

const noVerdict: Verdict = { isSuccessful: false };

/** Nothing has been sent, so it may be tried again. */
export const unsent = (text = resourcesI18n.t('main.OPFailed')): Unreceipted<Verdict> => ({
  end: 'refused',
  answer: noVerdict,
  text,
});

/** Tells what the phone has given up from the bank's own refusal. */
export const isUnsent = (outcome: Outcome) => 'answer' in outcome && outcome.answer === noVerdict;

/** How many orders have left the phone. Whatever fails while this stands still has sent nothing. */
export const departures = { count: 0 };

async function sendOnce<Said extends Verdict>(order: Order<Said>) {
  const made = await order.send();
  if (!isPrepared(made)) return made;
  await untold.hold(order);
  return release(made, {
    onDeparture: () => departures.count++,
    onTurnedAway: () => untold.settle(order, 'refused'),
  });
}

/** Sends an order once, and tells how it has ended. It never fails, and knows no store. */
export async function perform<Said extends Verdict>(order: Order<Said>): Promise<Outcome<Said>> {
  const { count } = departures;
  let hasLeft = true;
  const said = await hear(
    () => sendOnce(order),
    (failure) => {
      hasLeft = count !== departures.count || failure instanceof HttpFailure;
    },
  );
  if (!hasLeft) {
    untold.settleUnsent(order);
    return unsent() as Unreceipted<Said>;
  }
  const { hasSucceeded = ({ isSuccessful }) => isSuccessful } = order;
  const isSuccessful = said && hasSucceeded(said);
  if (!said || typeof isSuccessful !== 'boolean') {
    untold.settle(order, 'unknown');
    return { end: 'unknown', text: resourcesI18n.t(order.unknownText) };
  }

  const answer = { ...said, isSuccessful };
  untold.settle(order, answer.isSuccessful ? 'accepted' : 'refused');
  try {
    return await outcomeOf(order, answer);
  } catch (fault) {
    // What the bank has decided stands, whatever the order fails to make of it.
    logFault(fault);
    const { type, name, send, unknownText } = order;
    return outcomeOf({ type, name, send, unknownText }, answer);
  }
}

async function outcomeOf<Said extends Verdict>(order: Order<Said>, answer: Said): Promise<Outcome<Said>> {
  const { type, refusalHasReceipt = (said) => Boolean(said.transactionTypeString) } = order;
  const { isSuccessful, hasWorkflow = false, transactionType } = answer;
  const receipt = isSuccessful || refusalHasReceipt(answer) ? await findReceipt(order, answer) : undefined;
  if (!receipt) {
    // The dialog has "Operation Failed" as its title.
    const text = whyRefused(order, answer) || reasonOf(answer);
    return { end: 'refused', answer, text };
  }

  const description = receipt.description ?? '';
  // Nothing waits for a signature after a refusal, so there only the bank's own words will do.
  const waitingText = () =>
    answer.workflowDescription || (isSuccessful ? workFlowDescriptionGen(transactionType ?? 0) : description);
  return {
    end: !isSuccessful ? 'failed' : hasWorkflow ? 'waiting' : 'done',
    answer,
    batchDetails: receipt.batchDetails,
    receiptDetails: {
      type,
      hasWorkflow,
      isError: !isSuccessful,
      receipt: receipt.keyValues,
      description,
      workflowDescription: receipt.workflowDescription || (hasWorkflow ? waitingText() : ''),
    },
  };
}
