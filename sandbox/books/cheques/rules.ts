/*
 * Decides whether an actor may do something to a cheque leaf, and words the refusal. `when` joins
 * a test to its refusal, and `rules` lists such conditions under the name of an act or a question.
 * `broken` walks a list in order and stops at the first that fails; `may` turns that into yes or
 * no, `demand` into a refusal or the leaf itself. Nothing here changes a leaf. `chequeAct` passes
 * a step's `act` as the rule, so the two must share their names.
 */
import { refuse, type Text } from '../../subject';
import { block, guarantee, holdersOf, isAmong, jalaliDigits, type Leaf, status, statusKeyOf } from './leaf';

/** Who acts, by customer number and by the code that cheques know them by, and when. */
export type Actor = { holder: number; idCode: string; at: string };

type Condition = { holds: (leaf: Leaf, actor: Actor) => boolean; otherwise: Text };

const when = (holds: Condition['holds'], fa: string, en: string): Condition => ({
  holds,
  otherwise: { fa, en },
});

const either = (first: Condition, ...others: Condition[]): Condition => ({
  ...first,
  // The refusal stays that of the first condition: a stranger who tries to stop a guarantee reads
  // that they don't hold the cheque.
  holds: (leaf, actor) => [first, ...others].some(({ holds }) => holds(leaf, actor)),
});

const drawer = when(
  (leaf, { holder }) => leaf.drawer === holder,
  'شما صادرکننده این چک نیستید.',
  "You aren't this cheque's drawer.",
);
/**
 * Only the last entry of the chain counts. An empty chain has no holder, so the test fails for
 * everybody.
 */
const holder = when(
  (leaf, { idCode }) => isAmong(holdersOf(leaf), idCode),
  'شما دارنده این چک نیستید.',
  "You don't hold this cheque.",
);
const receiver = when(
  (leaf, { idCode }) => isAmong(leaf.receivers, idCode),
  'این چک در انتظار تایید شما نیست.',
  "This cheque isn't waiting for your answer.",
);
const guarantor = when(
  (leaf, { idCode }) => isAmong(leaf.guarantors, idCode),
  'شما ضامن این چک نیستید.',
  "You aren't a guarantor of this cheque.",
);
/**
 * The drawer is known by customer number, the others by `idCode`. The whole chain is searched, so
 * earlier holders may still ask.
 */
const party = when(
  (leaf, actor) =>
    drawer.holds(leaf, actor) ||
    isAmong([leaf.payees, leaf.receivers, leaf.guarantors, ...leaf.chain].flat(), actor.idCode),
  'نام شما در این چک نیامده است.',
  "You aren't named on this cheque.",
);
/**
 * Must come after `guarantor` in a list: a stranger fails this test too, and would read that they
 * have answered already.
 */
const undecided = when(
  (leaf, { idCode }) => leaf.guarantors.some((one) => one.idCode === idCode && !one.answeredAt),
  'شما پیش‌تر پاسخ داده‌اید.',
  'You have answered already.',
);

const being = (...statuses: number[]) =>
  when(
    (leaf) => statuses.includes(leaf.status),
    'وضعیت چک اجازه این کار را نمی‌دهد.',
    "The cheque's status doesn't allow this.",
  );
/**
 * Leaves out the statuses that end a cheque: cashed, voided, bounced and partly bounced.
 */
const alive = being(status.blank, status.held, status.withGuarantors, status.waiting, status.inTransfer);
const blank = when(
  (leaf) => leaf.status === status.blank,
  'این برگ پیش‌تر ثبت شده است.',
  'This leaf has been used already.',
);
const written = when(
  (leaf) => leaf.status !== status.blank,
  'این چک هنوز ثبت نشده است.',
  "This cheque hasn't been registered.",
);
const listed = when((leaf) => leaf.sayadId !== '', 'این برگ شناسه صیاد ندارد.', 'This leaf has no Sayad id.');
const paper = when((leaf) => !leaf.isDigital, 'این چک کاغذی نیست.', "This isn't a paper cheque.");
const digital = when((leaf) => leaf.isDigital, 'این چک دیجیتال نیست.', "This isn't a digital cheque.");
/**
 * A lifted block counts as free, as `statusKeyOf` reports only the temporary and the permanent
 * one.
 */
const free = when(
  (leaf) => !['TB', 'DB'].includes(statusKeyOf(leaf)),
  'این چک مسدود است.',
  'This cheque is blocked.',
);
/**
 * A permanent block fails here, so `unblock` can't undo it.
 */
const blocked = when(
  (leaf) => leaf.block === block.temporary,
  'این چک مسدود موقت نیست.',
  "This cheque isn't temporarily blocked.",
);
const locked = when((leaf) => Boolean(leaf.lockedAt), 'این چک قفل نیست.', "This cheque isn't locked.");
const unlocked = when(
  (leaf) => !leaf.lockedAt,
  'این چک برای نقد شدن قفل شده است.',
  'This cheque is locked for cashing.',
);
/**
 * Eight digits with the year first compare as dates do: 14030215 is before 14030301. The due day
 * itself passes. So would an empty date, but in `cash` a blank leaf has already failed on its
 * status.
 */
const due = when(
  (leaf, { at }) => leaf.dueDate <= jalaliDigits(at),
  'سررسید این چک نرسیده است.',
  "This cheque isn't due yet.",
);
const guaranteeRuns = when(
  (leaf) => leaf.guarantee === guarantee.running,
  'ضمانتی در جریان نیست.',
  'No guarantee is under way.',
);
const noGuaranteeRuns = when(
  (leaf) => leaf.guarantee !== guarantee.running,
  'ضمانت این چک در جریان است.',
  'A guarantee is under way already.',
);

/**
 * A cheque that is with its guarantors has another status than held, so it can't be passed on or
 * cashed meanwhile.
 */
const inHand = [holder, free, being(status.held)];

/** Who may do what, and when. The first condition that fails gives the refusal. */
const rules = {
  register: [drawer, paper, listed, free, blank],
  issue: [drawer, digital, free, blank],
  confirmAmount: [drawer, paper, free, alive],
  block: [drawer, free, alive],
  unblock: [drawer, blocked],
  revoke: [drawer, free, being(status.blank, status.waiting)],
  decide: [receiver, free, being(status.waiting, status.inTransfer)],
  transfer: [...inHand, unlocked],
  giveBack: [...inHand, unlocked],
  lock: [...inHand, unlocked],
  unlock: [...inHand, locked],
  cash: [...inHand, due],
  requestGuarantee: [...inHand, noGuaranteeRuns],
  nameGuarantors: [drawer, free, being(status.waiting, status.held)],
  guarantee: [guarantor, undecided, free, guaranteeRuns, being(status.withGuarantors)],
  stopGuarantee: [either(holder, drawer, receiver), free, alive, guaranteeRuns],

  readLeaf: [drawer],
  askAsDrawer: [drawer, written],
  askAsHolder: [written, either(holder, receiver)],
  askAsGuarantor: [written, guarantor],
  askAsParty: [written, party],
  askAsAnybody: [written],
} satisfies Record<string, Condition[]>;

export type Rule = keyof typeof rules;

const broken = (rule: Rule, leaf: Leaf, actor: Actor) => rules[rule].find(({ holds }) => !holds(leaf, actor));

export const may = (rule: Rule, leaf: Leaf, actor: Actor) => !broken(rule, leaf, actor);

export function demand(rule: Rule, leaf: Leaf, actor: Actor) {
  const reason = broken(rule, leaf, actor)?.otherwise;
  if (reason) refuse(reason.fa, reason.en);
  return leaf;
}
