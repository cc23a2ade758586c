import type { Bank } from '../bank';
import { type CustomerQuestion, refuse, type Text } from '../subject';
import { book } from './book';
import { type Waiting, waiting } from './deeds';
import { demoRuns } from './demoRuns';
import { users } from './people';
import { type Receipt, receipts } from './receipts';

type Decision = { username: string; at: string; isAccepted: boolean; reason?: string };

/** How far the signatures of a waiting operation have come. */
export type Progress = {
  startedAt: string;
  /** Usernames. One signature of each level is needed, in this order; whoever began it has signed by that. */
  levels: string[][];
  decisions: Decision[];
  /** The sealed PIN of the last signature. A code is spent by then, and the execution brings it once more. */
  lastPin?: string;
};

/** An operation in the cartable. It has ended when its receipt waits no longer. */
export type Run = Waiting & { receipt: Receipt; progress: Progress };

const progresses = book('workflowRuns', demoRuns);

export const signersOf = (bank: Bank, holder: number) =>
  users(bank)
    .filter(({ person, companies }) => person === holder || companies.includes(holder))
    .map(({ username }) => username);

/** The latest first. Whatever any subject has let wait is among them. */
export function runsOf({ bank, holder }: CustomerQuestion): Run[] {
  const all = progresses(bank);
  const own = receipts(bank).filter((receipt) => receipt.holder === holder);
  return waiting(bank)
    .flatMap((entry) => {
      const receipt = own.find(({ id }) => id === entry.id);
      if (!receipt) return [];
      const others = signersOf(bank, holder).filter((username) => username !== entry.initiator);
      all[entry.id] ??= { startedAt: receipt.at, levels: [others], decisions: [] };
      return { ...entry, receipt, progress: all[entry.id] };
    })
    .sort((a, b) => b.receipt.at.localeCompare(a.receipt.at) || b.id - a.id);
}

/** The run that a request names; where a service is given, only one of that service. */
export function namedRun(question: CustomerQuestion, service?: string) {
  const id = question.sent.number('workflowRunId');
  const run = runsOf(question).find((one) => one.id === id && (!service || one.receipt.service === service));
  return run ?? refuse('این مورد در کارپوشه نیست.', "This item isn't in the cartable.");
}

export const hasSigned = ({ initiator, progress }: Run, username: string) =>
  initiator === username || progress.decisions.some((one) => one.username === username);

export const isFullySigned = ({ progress: { levels, decisions } }: Run) =>
  decisions.filter(({ isAccepted }) => isAccepted).length === levels.length;

export const waitsFor = (run: Run, username: string) =>
  run.receipt.isWaiting &&
  !hasSigned(run, username) &&
  Boolean(run.progress.levels[run.progress.decisions.length]?.includes(username));

export function endRun(bank: Bank, { receipt }: Run, failure?: Text) {
  Object.assign(receipt, { isWaiting: false, at: bank.now().toISOString(), failure });
}
