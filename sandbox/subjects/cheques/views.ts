/*
 * Turns a leaf into the two shapes in which the app reads cheques. chakadView puts the leaf's
 * codes into words of the customer's language through the tables below, while sayadView sends the
 * bare codes as texts. They also differ before the first acceptance, when the chain is empty:
 * chakadView then shows the receivers as holders, sayadView the payees. While a leaf is in
 * transfer, sayadView dates it by the last entry of its history, so such a leaf needs at least one
 * entry.
 */
import type { ChakadCheque } from '@/api/answers/chakad';
import type { SayadCheque } from '@/api/answers/cheques';
import { holdersOf, jalaliDigits, type Leaf, status } from '../../books/cheques/leaf';
import { actorOf } from '../../books/cheques/parties';
import { may } from '../../books/cheques/rules';
import { namesOf } from '../../books/people';
import { dateText } from '../../dates';
import { ibanOf } from '../../numbers';
import type { CustomerQuestion } from '../../subject';

/** The branch that keeps all demo accounts, and what stands before a branch's code in the registry. */
export const BRANCH = { code: '1001', name: { fa: 'شعبه مرکزی', en: 'Central branch' } };
/**
 * Only chakadView puts this before the branch's code: it sends "1401001" where sayadView sends
 * "1001".
 */
export const BRANCH_PREFIX = '140';
const BANK_CODE = '99';

/**
 * The order within a pair matters: say takes index 0 for Persian and index 1 for any other
 * language.
 */
type Words = Record<number, [fa: string, en: string]>;

/**
 * The keys are the numbers that leaf.status holds, which sayadView sends as they are; renumbering
 * here would make the two views disagree.
 */
const statuses: Words = {
  1: ['ثبت شده با تایید گیرنده', 'Accepted by its receiver'],
  2: ['نقد شده', 'Cashed'],
  3: ['باطل شده', 'Voided'],
  4: ['برگشت خورده', 'Bounced'],
  5: ['بخشی برگشت خورده', 'Partly bounced'],
  6: ['در انتظار امضای ضامن', 'Waiting for its guarantors'],
  7: ['در انتظار تایید گیرنده', 'Waiting for its receiver'],
  8: ['در انتظار تایید انتقال', 'In transfer'],
};
const guarantees: Words = {
  1: ['فاقد ضمانت', 'No guarantee'],
  2: ['ضمانت در جریان است', 'Guarantee under way'],
  3: ['ضمانت متوقف شده است', 'Guarantee stopped'],
  4: ['همه ضامن‌ها پذیرفته‌اند', 'All guarantors signed'],
  5: ['برخی ضامن‌ها نپذیرفته‌اند', 'Some guarantors refused'],
};
const blocks: Words = {
  0: ['مسدود نشده', 'Not blocked'],
  1: ['مسدود موقت', 'Temporarily blocked'],
  2: ['مسدود دائم', 'Permanently blocked'],
  3: ['رفع مسدودی شده', 'Unblocked'],
};
/**
 * Keyed by the 0 or 1 that chakadView derives from lockedAt.
 */
const locks: Words = { 0: ['قفل نشده', 'Unlocked'], 1: ['قفل شده', 'Locked'] };
const media: Words = { 1: ['کاغذی', 'Paper'], 2: ['دیجیتال', 'Digital'] };
const types: Words = { 1: ['عادی', 'Ordinary'] };
/**
 * 0 and 1 are what Number makes of false and true. 2 is put in where hasAccepted is null or
 * undefined, so a refusal and a missing answer stay apart.
 */
const answers: Words = {
  0: ['رد کرده', 'Refused'],
  1: ['پذیرفته', 'Accepted'],
  2: ['بدون پاسخ', 'No answer yet'],
};

/**
 * Both views take the code from here, and it must stay a key of media.
 */
const mediaOf = (leaf: Leaf) => (leaf.isDigital ? 2 : 1);

/** Until it is first accepted, a cheque is shown as its receivers'. */
export const shownHolders = (leaf: Leaf) => (leaf.chain.length ? holdersOf(leaf) : leaf.receivers);

/** A cheque as the system for digital cheques tells it. */
export function chakadView(question: CustomerQuestion, leaf: Leaf): ChakadCheque {
  const { bank, lang } = question;
  // A code without an entry in its table makes words[code] undefined, and reading the pair then
  // throws. A new code on a leaf therefore needs its words first.
  const say = (words: Words, code: number) => words[code][lang === 'fa' ? 0 : 1];
  // A number and not a boolean, because it is both sent as it is and used as the key into locks.
  const locked = leaf.lockedAt ? 1 : 0;
  // The amount becomes a Number here, exact up to 2^53 − 1, whereas sayadView passes it on
  // unchanged. Empty values of toIban become undefined. The customer may act only while the leaf
  // is in transfer and the rules let this actor decide.
  return {
    sayadId: leaf.sayadId,
    seriesNo: leaf.series,
    serialNo: leaf.serial,
    amount: Number(leaf.amount),
    dueDate: leaf.dueDate,
    issueDate: leaf.issuedAt && jalaliDigits(leaf.issuedAt, true),
    description: leaf.description,
    fromIban: ibanOf(leaf.account),
    toIban: leaf.toIban || undefined,
    bankCode: BANK_CODE,
    branchCode: BRANCH_PREFIX + BRANCH.code,
    chequeType: 1,
    chequeTypeDescription: say(types, 1),
    chequeMedia: mediaOf(leaf),
    chequeMediaDescription: say(media, mediaOf(leaf)),
    chequeStatusDescription: say(statuses, leaf.status),
    guaranteeStatusDescription: say(guarantees, leaf.guarantee),
    blockStatusDescription: say(blocks, leaf.block),
    locked,
    lockedDescription: say(locks, locked),
    lockerBranchCode: leaf.lockedAt,
    holders: shownHolders(leaf),
    receivers: leaf.receivers,
    guarantors: leaf.guarantors.map(({ hasAccepted, answeredAt, ...party }) => ({
      ...party,
      guarantorAcceptStatusDescription: say(answers, Number(hasAccepted ?? 2)),
      guaranteeDate: answeredAt && dateText(answeredAt, lang, false),
    })),
    signers: [{ name: namesOf(bank, leaf.drawer).fullName }],
    canDoAction: leaf.status === status.inTransfer && may('decide', leaf, actorOf(question)),
  };
}

/**
 * Each receiver gets this same code, since sayadView lists receivers under transfer only while the
 * leaf is in transfer and sends null otherwise.
 */
const TRANSFER_IN_PROGRESS = 3;

/** The same as the registry of paper cheques tells it: its codes are texts. */
export const sayadView = (leaf: Leaf): SayadCheque => ({
  sayyadId: leaf.sayadId,
  seriNo: leaf.series,
  serialNo: leaf.serial,
  iban: ibanOf(leaf.account),
  amount: leaf.amount,
  dueDate: leaf.dueDate,
  bankCode: BANK_CODE,
  branchCode: BRANCH.code,
  currency: '1',
  description: leaf.description,
  chequeType: '1',
  chequeMedia: String(mediaOf(leaf)),
  chequeStatus: String(leaf.status),
  guaranteeStatus: String(leaf.guarantee),
  chequeBlock: String(leaf.block),
  lock: leaf.lockedAt ? '1' : '0',
  wsrecieverInquiryType: leaf.chain.length ? holdersOf(leaf) : leaf.payees,
  transferRecieverInquiryType:
    leaf.status === status.inTransfer
      ? leaf.receivers.map((party) => ({
          ...party,
          acceptTransfer: String(TRANSFER_IN_PROGRESS),
          lastActionDate: jalaliDigits(leaf.history[leaf.history.length - 1].at),
        }))
      : null,
});
