import { payingAccount } from '../../books/accounts';
import type { Step, Writing } from '../../books/cheques/changes';
import { isAmong, jalaliDigits, type Leaf } from '../../books/cheques/leaf';
import { actorOf, partiesIn } from '../../books/cheques/parties';
import { chequeLines } from '../../books/cheques/receiptLines';
import { chequeAct } from '../../books/cheques/registry';
import { demand } from '../../books/cheques/rules';
import type { PinUse } from '../../books/codes';
import { done } from '../../books/receipts';
import { accountAt, ibanRecipient } from '../../books/recipients';
import { amountIn } from '../../books/transactions';
import type { Fields } from '../../fields';
import { type CustomerQuestion, refuse, type Text } from '../../subject';

/** An operation as its receipt names it. */
export type Kind = { service: string; title: Text; type?: number };

export const kind = (service: string, fa: string, en: string, type?: number): Kind => ({
  service,
  title: { fa, en },
  type,
});

/** The registry's operations have no number of their own at the bank. */
const REGISTRY_TYPE = 90;

/** Does the step, or lets it wait where its actor has drawn the cheque on a shared account. */
export function operate(
  question: CustomerQuestion,
  leaf: Leaf,
  step: Step,
  { service, title, type = REGISTRY_TYPE }: Kind,
) {
  const { bank, holder } = question;
  demand(step.act, leaf, actorOf(question));
  return done(question, {
    service,
    title,
    type,
    ...chequeLines(leaf, step),
    deed: chequeAct({ serial: leaf.serial, holder, ...step }),
    accounts: leaf.drawer === holder ? [accountAt(bank, leaf.account)] : [],
  });
}

/** The customer's current account, once its PIN or code is right. Nothing is paid, so no funds are needed. */
export const chequeAccount = (question: CustomerQuestion, info: Fields, { service, amount }: PinUse) =>
  payingAccount(question, info, ['ChequeBookRequest'], 0n, { service, amount });

export function checkDrawersPin(question: CustomerQuestion, leaf: Leaf, use: PinUse) {
  const info = question.sent.part('sourceAccountInfo');
  if (info.text('accountNumber') !== leaf.account)
    refuse('این چک از این حساب نیست.', "This cheque isn't drawn on this account.");
  chequeAccount(question, info, use);
}

/** With its "IR", however it was sent; empty where none was. */
export function ibanIn({ bank, sent }: CustomerQuestion, name: string) {
  const iban = sent.text(name).replace(/^IR/i, '');
  return iban && `IR${ibanRecipient(bank, iban).number}`;
}

/** What a request writes on a leaf. */
export function writingIn(question: CustomerQuestion, dueDate: string, receivers: Fields[]): Writing {
  const { bank, sent } = question;
  if (!/^1[34]\d\d(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])$/.test(dueDate))
    refuse('تاریخ سررسید نادرست است.', "The due date isn't valid.");
  if (dueDate < jalaliDigits(bank.now())) refuse('تاریخ سررسید گذشته است.', 'The due date has passed.');
  return {
    amount: String(amountIn(sent)),
    dueDate,
    description: sent.text('description'),
    toIban: ibanIn(question, 'toIban'),
    receivers: partiesIn(receivers),
  };
}

export function transferIn(question: CustomerQuestion, list: Fields[]): Step {
  const receivers = partiesIn(list);
  if (isAmong(receivers, actorOf(question).idCode))
    refuse('چک را نمی‌توانید به خودتان منتقل کنید.', "You can't transfer a cheque to yourself.");
  return { act: 'transfer', data: { receivers, toIban: ibanIn(question, 'toIban') } };
}
