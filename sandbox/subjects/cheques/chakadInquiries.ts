/*
 * Answers inquiries about single digital or paper cheques and lists those a customer holds, with
 * the operations open to them. An inquiry names a rule; `allowedLeaf` finds the leaf under that
 * rule, a function shapes the data, and `relayed` wraps it. The list applies the same kind of
 * rules through `may`, which filters where an inquiry would refuse. The reasons for blocking are
 * also kept here, for the list of them and for the check made when a cheque is blocked.
 */
import type {
  BlockReasons,
  ChakadCartableItem,
  ChakadCheque,
  ChequeHolders,
  OwnerChequeStatus,
  Relayed,
  TransfersChain,
} from '@/api/answers/chakad';
import { type Leaf, status } from '../../books/cheques/leaf';
import { actorOf, partyOf } from '../../books/cheques/parties';
import { allowedLeaf, leaves } from '../../books/cheques/registry';
import { may, type Rule } from '../../books/cheques/rules';
import { type CustomerQuestion, refuse, subject } from '../../subject';
import { chakadView, shownHolders } from './views';

/**
 * The data sits three levels deep in the answer. The request for a challenge code uses the same
 * wrapping.
 */
export const relayed = <Data>(data: Data): Relayed<Data> => ({ result: { result: { data } } });

/** What the list of a customer's cheques offers, and by which rule. */
const operations: [key: string, rule: Rule, fa: string, en: string][] = [
  ['ConfirmCheque', 'decide', 'تایید یا رد چک', 'Accept or reject'],
  ['ChakadTransfer', 'transfer', 'انتقال چک', 'Transfer'],
  ['ChakadOdatTransfer', 'giveBack', 'عودت چک', 'Give back'],
  ['ChequeClearing', 'cash', 'نقد کردن چک', 'Cash'],
  ['LockChequeForCashing', 'lock', 'قفل کردن برای نقد شدن', 'Lock for cashing'],
  ['UnlockChequeForCashing', 'unlock', 'باز کردن قفل', 'Unlock'],
  ['RequestForGuarantee', 'requestGuarantee', 'درخواست ضمانت', 'Request a guarantee'],
  ['StopGuarantorSigning', 'stopGuarantee', 'توقف ضمانت', 'Stop the guarantee'],
  ['GuaranteeInquiry', 'askAsParty', 'استعلام وضعیت ضمانت', 'Guarantee status'],
  ['HolderInquiry', 'askAsHolder', 'استعلام دارنده', 'Holder inquiry'],
  ['ChakadTransferInquiry', 'askAsParty', 'استعلام وضعیت انتقال', 'Transfer status'],
  ['ChakadTransfersChainInquiry', 'askAsParty', 'استعلام زنجیره انتقالات', 'Chain of transfers'],
  ['ChakadDynamicInfo', 'askAsAnybody', 'استعلام با اقلام چک', 'Inquiry by its items'],
  ['ChakadOwnerChequeStatus', 'askAsAnybody', 'استعلام وضعیت صادرکننده', "Drawer's status"],
];

/**
 * Switching `isEnable` off keeps a reason in the list sent to the app but makes the blocking
 * request refuse it.
 */
export const blockReasons = [
  { key: 1, fa: 'دستور صادرکننده', en: "The drawer's order", isEnable: true },
  { key: 2, fa: 'سرقت یا جعل', en: 'Theft or forgery', isEnable: true },
  { key: 3, fa: 'کلاهبرداری', en: 'Fraud', isEnable: true },
  { key: 4, fa: 'دستور مرجع قضایی', en: "A court's order", isEnable: false },
];

/** The holders of this account's cheques are told that they can act though no transfer waits for them. */
const TOLD_TO_ACT = '1300662116';

/** What may be asked about a cheque. None of it needs an activation. */
export const chakadInquiries = subject((on) => {
  // The rule is applied before `tell` runs, so the functions below can take it that the asker
  // passed it. They return bare data and leave the wrapping to this helper.
  const inquiry = <Data>(
    service: string,
    rule: Rule,
    tell: (question: CustomerQuestion, leaf: Leaf) => Data,
  ) => on.post(`Chakad/${service}`, (question) => relayed(tell(question, allowedLeaf(question, rule))));

  // The receivers come after the spread, so the first payees replace those that `chakadView`
  // gives.
  const withPayees = (question: CustomerQuestion, leaf: Leaf): ChakadCheque => ({
    ...chakadView(question, leaf),
    receivers: leaf.payees,
  });

  inquiry('HolderInquiry', 'askAsHolder', (question, leaf) => {
    const told = chakadView(question, leaf);
    // This can turn `canDoAction` on but not off, and just for a customer whom the rule for a
    // transfer allows.
    const isTold = leaf.account === TOLD_TO_ACT && may('transfer', leaf, actorOf(question));
    return { ...told, canDoAction: told.canDoAction || isTold };
  });
  inquiry('IssuerInquiry', 'askAsDrawer', withPayees);
  inquiry('GuarantorInquiry', 'askAsGuarantor', withPayees);
  inquiry('GuaranteeInquiry', 'askAsParty', withPayees);
  // Uses the plain view, so its receivers stay as `chakadView` gives them, unlike in the three
  // inquiries above.
  inquiry('ChakadTransferInquiry', 'askAsParty', chakadView);

  inquiry<TransfersChain>('ChakadTransfersChainInquiry', 'askAsParty', ({ lang }, leaf) => {
    // The position in this array sets the role's number, so the order must stay. The chain is a
    // list of groups, flattened here into one list of holders. Receivers of a transfer are given
    // just while one is under way.
    const roles = [
      { fa: 'گیرندگان نخست', en: 'First receivers', customers: leaf.payees },
      { fa: 'دارندگان', en: 'Holders', customers: leaf.chain.flat() },
      {
        fa: 'گیرندگان انتقال',
        en: 'Receivers of the transfer',
        customers: leaf.status === status.inTransfer ? leaf.receivers : [],
      },
    ];
    // Roles are numbered before the empty ones are dropped, so the numbers keep their meaning:
    // with no holders but a transfer under way, roles 1 and 3 remain.
    return {
      chain: roles
        .map((role, index) => ({
          roleType: index + 1,
          roleTypeDescription: role[lang],
          customers: role.customers,
        }))
        .filter(({ customers }) => customers.length),
    };
  });

  inquiry<ChequeHolders>('ChakadDynamicInfo', 'askAsAnybody', ({ sent: { text } }, leaf) => {
    const holders = shownHolders(leaf);
    // All three items must fit, and the person named must be one of the holders. Just then is the
    // whole list of holders told, and the refusal doesn't say which item was wrong.
    const isMatch =
      text('amount') === leaf.amount &&
      text('dueDate') === leaf.dueDate &&
      holders.some(({ idType, idCode }) => idType === text('idType') && idCode === text('idCode'));
    return isMatch
      ? { holders }
      : refuse('اقلام واردشده با چک همخوانی ندارد.', "These items don't match the cheque.");
  });

  inquiry<OwnerChequeStatus>('ChakadOwnerChequeStatus', 'askAsAnybody', ({ bank }, { drawer }) => {
    // Adds up the amounts of all leaves by the same drawer that are in one of the given statuses,
    // not just the leaf asked about. Bounced leaves of 2000 and 3000 give 5000; no match gives 0.
    const sum = (...statuses: number[]) =>
      leaves(bank)
        .filter((leaf) => leaf.drawer === drawer && statuses.includes(leaf.status))
        .reduce((total, { amount }) => total + Number(amount), 0);
    const { idType, idCode } = partyOf(bank, drawer);
    return {
      onGoing: sum(status.held, status.withGuarantors, status.waiting, status.inTransfer),
      ownersInfo: [{ idType, idCode, bounced: sum(status.bounced, status.partlyBounced), cleared: 0 }],
    };
  });

  on.post<Relayed<ChakadCartableItem[]>>('Chakad/ChakadCartable', (question) => {
    const actor = actorOf(question);
    const say = (fa: string, en: string) => ({ fa, en })[question.lang];
    // The operations are tested for this actor and this leaf, and keep the order of the table
    // above. A cheque counts as shared as soon as it has more than one holder.
    const item = (leaf: Leaf): ChakadCartableItem => ({
      ...chakadView(question, leaf),
      sharedDescription: shownHolders(leaf).length > 1 ? say('دارد', 'Yes') : say('ندارد', 'No'),
      operations: operations
        .filter(([, rule]) => may(rule, leaf, actor))
        .map(([key, , fa, en]) => ({ key, title: say(fa, en) })),
    });
    const mine = leaves(question.bank).filter((leaf) => may('askAsHolder', leaf, actor));
    // Digital cheques come first: a digital `other` against a paper `one` gives 1 - 0, which moves
    // it ahead. Within each kind the stored order stays. The filter above made a new array, so
    // sorting in place doesn't reorder the bank's leaves.
    return relayed(mine.sort((one, other) => Number(other.isDigital) - Number(one.isDigital)).map(item));
  });

  // Reasons that aren't enabled are sent as well, with their flag, so the app can show them as
  // closed.
  on.get<BlockReasons>('Chakad/BlockReasons', ({ lang }) => ({
    result: blockReasons.map((reason) => ({
      key: reason.key,
      value: reason[lang],
      isEnable: reason.isEnable,
    })),
  }));
});
