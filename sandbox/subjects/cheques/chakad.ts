/*
 * Activates customers for digital cheques and carries out what an activated customer does with a
 * cheque. For an activation the customer gets a challenge and a text to sign, and sends the
 * challenge code back with the signature. Each act then runs the same way: the activation is
 * checked, the leaf is found, a Step is built from the request, and `operate` applies it. Checks,
 * signatures and PINs that belong to one act sit in the building of its Step, so a refusal there
 * keeps the cheque from being changed.
 */
import type { Acknowledged, Challenge, CmsData, Relayed } from '@/api/answers/chakad';
import type { Operation } from '@/api/answers/transfers';
import { book, newId } from '../../books/book';
import type { Step } from '../../books/cheques/changes';
import { isAmong, jalaliDigits, type Leaf } from '../../books/cheques/leaf';
import { actorOf, partiesIn } from '../../books/cheques/parties';
import { allowedLeaf, CASHING, namedLeaf } from '../../books/cheques/registry';
import {
  activated,
  checkActivated,
  isFunctionCode,
  takeSignature,
  textToSign,
} from '../../books/cheques/signatures';
import { ibanRecipient } from '../../books/recipients';
import { type CustomerQuestion, refuse, subject } from '../../subject';
import { blockReasons, relayed } from './chakadInquiries';
import { checkDrawersPin, ibanIn, type Kind, kind, operate, transferIn, writingIn } from './operate';

/** The latest one of each customer. */
const challenges = book('chakadChallenges', (): Record<number, Challenge> => ({}));

/**
 * Names the signature for an activation in two places that must agree: where its text is given out
 * and where the signature is taken.
 */
const ACTIVATION = 271;

export const chakadActivation = subject((on) => {
  on.post<CmsData>('Chakad/GetCmsData', (question) => {
    const { bank, sent } = question;
    const code = sent.number('functionCode');
    if (!isFunctionCode(code)) return refuse('نوع امضا مشخص نیست.', 'There is no such kind of signature.');
    const tbsBase64 = textToSign(question, code, sent.part('model'));
    const at = jalaliDigits(bank.now(), true);
    // The same moment is sent under another name for an activation: `requestDateTime` instead of
    // `assignDate`.
    return code === ACTIVATION ? { tbsBase64, requestDateTime: at } : { tbsBase64, assignDate: at };
  });

  on.post<Relayed<Challenge>>('Chakad/SendChallengeCode', ({ bank, holder }) => {
    // Replaces any earlier challenge of this holder, so asking twice makes the first code useless.
    challenges(bank)[holder] = {
      challengeCode: String(newId(bank)),
      activationTicketId: String(newId(bank)),
    };
    return relayed(challenges(bank)[holder]);
  });

  on.post<Acknowledged>('Chakad/CustomerActivation', (question) => {
    const { bank, holder, sent } = question;
    // Without a challenge the left side is undefined, which equals no text, so an activation that
    // skipped the challenge is refused too.
    if (challenges(bank)[holder]?.challengeCode !== sent.text('challengeCode'))
      refuse('کد فعال‌سازی معتبر نیست.', "The challenge isn't valid.");
    takeSignature(question, ACTIVATION);
    // Deleted after the signature is taken: a refused signature leaves the challenge in place for
    // another try, while a successful activation uses it up.
    delete challenges(bank)[holder];
    return setActivated(question, true);
  });

  on.post<Acknowledged>('Chakad/CustomerDeactivation', (question) => {
    checkActivated(question);
    return setActivated(question, false);
  });
});

/**
 * The state is kept by holder, so it covers all of a customer's cheques. The transaction id is
 * freshly made for the answer and not stored here.
 */
function setActivated({ bank, holder }: CustomerQuestion, isActivated: boolean) {
  activated(bank)[holder] = isActivated;
  return { result: { meta: { transactionId: String(newId(bank)) } } };
}

/** What an activated customer can do with a cheque. */
export const chakadOperations = subject((on) => {
  // Registers one act on a cheque. `stepOf` runs after the activation check and the search for the
  // leaf, but before `operate`, so it can refuse without any change being made. The service name
  // moves "Chakad" to the front: BlockChakad becomes ChakadBlock, and ChequeIssue becomes
  // ChakadChequeIssue.
  function operation(
    path: string,
    fa: string,
    en: string,
    stepOf: (question: CustomerQuestion, leaf: Leaf) => Step,
  ) {
    on.post<Operation>(`Chakad/${path}`, (question) => {
      checkActivated(question);
      const leaf = namedLeaf(question);
      return operate(
        question,
        leaf,
        stepOf(question, leaf),
        kind(`Chakad${path.replace('Chakad', '')}`, fa, en),
      );
    });
  }

  operation('ChequeIssue', 'صدور چک', 'Issuing the cheque', (question) => {
    const { sent } = question;
    // The rule is asked for here already, ahead of `operate`, so that a leaf that can't be issued
    // is refused before a signature is taken. The leaf also serves the PIN check below.
    const leaf = allowedLeaf(question, 'issue');
    const writing = writingIn(question, sent.text('dueDate'), sent.list('receivers'));
    const tbs = takeSignature(question, 273);
    // The PIN is checked under the same service name as an order for a cheque book, so the two
    // have to be changed together.
    checkDrawersPin(question, leaf, { service: 'ChequeBookRequest' });
    return { act: 'issue', data: { ...writing, tbs } };
  });

  on.post<Operation>('Chakad/ChakadTransfer', (question) => {
    checkActivated(question);
    const leaf = namedLeaf(question);
    // Registered without `operation`, whose title is fixed: here the title depends on the step.
    // `transferStep` returns both as a pair, which fills the last two arguments.
    return operate(question, leaf, ...transferStep(question, leaf));
  });

  operation('LockChequeForCashing', 'قفل کردن چک', 'Locking the cheque', (question, leaf) => {
    checkFullAmount(question, leaf);
    // Called for its check alone; the lock keeps the branch, not the IBAN.
    ibanIn(question, 'holderIban');
    const branchCode = question.sent.text('cashierBranchCode');
    return { act: 'lock', data: branchCode || refuse('شعبه مشخص نیست.', 'The request names no branch.') };
  });

  operation('UnlockChequeForCashing', 'باز کردن قفل چک', 'Unlocking the cheque', () => ({
    act: 'unlock',
    data: null,
  }));

  operation('ChequeClearing', CASHING.title.fa, CASHING.title.en, (question, leaf) => {
    const { bank, sent } = question;
    checkFullAmount(question, leaf);
    // The number comes back without its country letters, so IR is put in front again for the step.
    const { number, account } = ibanRecipient(bank, sent.text('holderIban'));
    return { act: 'cash', data: { toIban: `IR${number}`, to: account, note: sent.text('description') } };
  });

  operation('BlockChakad', 'مسدود کردن چک', 'Blocking the cheque', (question) => {
    checkLetter(question);
    // A reason must be in the list and enabled: key 4 is listed but not enabled, so it is refused
    // like an unknown one.
    if (!blockReasons.some(({ key, isEnable }) => isEnable && key === question.sent.number('reasonCode2')))
      refuse('این دلیل پذیرفته نیست.', "This reason isn't accepted.");
    return { act: 'block', data: null };
  });

  operation('UnblockChakad', 'رفع مسدودی چک', 'Unblocking the cheque', (question) => {
    checkLetter(question);
    return { act: 'unblock', data: null };
  });

  operation('RevokeCheque', 'ابطال چک', 'Revoking the cheque', () => ({ act: 'revoke', data: null }));

  operation('RequestForGuarantee', 'درخواست ضمانت', 'The request for a guarantee', (question) => {
    takeSignature(question, 276);
    return { act: 'requestGuarantee', data: null };
  });

  operation('GuarantorsDetermination', 'تعیین ضامن', 'Naming the guarantors', (question) => {
    takeSignature(question, 279);
    return { act: 'nameGuarantors', data: partiesIn(question.sent.list('guarantors')) };
  });

  operation('GuarantorSign', 'ثبت پاسخ ضامن', "Recording the guarantor's answer", (question) => {
    const accepts = question.sent.number('acceptGuarantee') === 1;
    // Just an acceptance needs a signature. A value other than 1 counts as a no and is recorded
    // without one.
    if (accepts) takeSignature(question, 276);
    return { act: 'guarantee', data: accepts };
  });

  operation('StopGuarantorSigning', 'توقف ضمانت', 'Stopping the guarantee', () => ({
    act: 'stopGuarantee',
    data: null,
  }));
});

/** One path serves three acts: who asks tells them apart. */
function transferStep(question: CustomerQuestion, leaf: Leaf): [Step, Kind] {
  const { sent } = question;
  const named = (fa: string, en: string) => kind('ChakadTransfer', fa, en);
  // Tested first, so a request to give the cheque back is treated as such whoever sends it.
  // Whether it is allowed isn't decided here.
  if (sent.number('giveBack'))
    return [{ act: 'giveBack', data: null }, named('عودت چک', 'Giving the cheque back')];
  // Somebody who isn't among the receivers wants to pass the cheque on, so the rule for a transfer
  // is checked and new receivers are read. A receiver goes on below, to answer a transfer.
  if (!isAmong(leaf.receivers, actorOf(question).idCode)) {
    allowedLeaf(question, 'transfer');
    return [transferIn(question, sent.list('receivers')), named('انتقال چک', 'Transferring the cheque')];
  }
  // With no link in the chain yet, there is no transfer to accept or reject, so the receiver is
  // sent to accept the cheque itself.
  if (!leaf.chain.length) refuse('نخست چک را تایید کنید.', 'Accept the cheque first.');
  return sent.flag('acceptTransfer')
    ? [{ act: 'decide', data: true }, named('تایید انتقال چک', 'Accepting the transfer')]
    : [{ act: 'decide', data: false }, named('رد انتقال چک', 'Rejecting the transfer')];
}

function checkFullAmount({ sent }: CustomerQuestion, { amount }: Leaf) {
  // Compared as text, so the amount must be written just as the leaf holds it: "5000.0" isn't
  // "5000". There is no cashing of a part.
  if (sent.text('cashingAmount') !== amount)
    refuse('مبلغ با مبلغ چک برابر نیست.', "The amount isn't the cheque's.");
}

function checkLetter({ sent }: CustomerQuestion) {
  // Either one missing is enough for a refusal; neither is looked at beyond being present.
  if (!sent.text('letterNumber') || !sent.text('letterDate'))
    refuse('شماره و تاریخ نامه لازم است.', "The letter's number and date are needed.");
}
