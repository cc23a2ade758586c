/*
 * Sets a card's PIN and finds a receipt for it. The exported action gives operate a send step,
 * which enciphers the PIN and calls the card service, and a receipt step, which asks two receipt
 * services in turn. If neither gives any rows, the receipt is built from the answer itself, so a
 * change that went through still has something to show.
 */
import type { Operation, Receipt, ReceiptRow } from '@/api/answers/transfers';
import type { CardInfo } from '@/api/requests';
import type { Answer } from '@/api/rows';
import { readMoment } from '@/bank/dates';
import { findErrorText } from '@/bank/errorCodes';
import { dayAndTimeText } from '@/bank/periods';
import { hear, ownReceiptRows } from '@/domain/operation/findReceipt';
import { operate } from '@/domain/operation/operate';
import { CardServiceProvider } from '@/domain/records/services';
import { resourcesI18n } from '@/i18n';
import { wordsOf } from '@/state/askBank';
import { encipher } from './encipher';

type Said = Answer<Operation>;

const NAME = 'dashboard.card.changeCardPin';

/** A moment that the bank has written out already stays as it is. */
function momentText(moment?: string | null) {
  // Only text that starts like "2024-" is parsed. Null, empty text and a date that gives nothing
  // when read come back unchanged.
  const date = /^\d{4}-/.test(moment ?? '') && readMoment(moment);
  return date ? dayAndTimeText(date, resourcesI18n.language) : moment;
}

function ownReceipt(pan: string, answer: Said): Answer<Receipt> {
  const { t } = resourcesI18n;
  const { isSuccessful, errorCode } = answer;
  const rows: ReceiptRow[] = [
    { label: t('CardsListScreen.numberCard'), value: pan, type: 'CardPan' },
    { label: t('OpenAccount.dateAndTime'), value: momentText(answer.executionDate) },
    { label: t('dashboard.card.referenceNumber'), value: answer.transactionId },
  ];
  // The row prefers the text found for the error code, while the description below prefers the
  // bank's own words.
  if (!isSuccessful)
    rows.push(
      { label: t('dashboard.card.errorCode'), value: errorCode },
      { label: t('dashboard.card.errorDescription'), value: findErrorText(errorCode) || wordsOf(answer) },
    );
  return {
    isSuccessful,
    keyValues: ownReceiptRows(NAME, rows),
    description: isSuccessful
      ? t('dashboard.card.changeCardPinSuccess')
      : wordsOf(answer) || t('dashboard.card.changeCardPinError'),
    workflowDescription: '',
  };
}

/** The bank keeps this receipt in one of two places. */
async function readReceipt(pan: string, answer: Said) {
  const { transactionTypeString, batchId, workflowId } = answer;
  const key = { hasWorkflow: Boolean(answer.hasWorkflow), batchId, txId: answer.transactionId, workflowId };
  // The second service is asked only when the first gives null or undefined. A receipt that came
  // without rows doesn't lead to the second; it is replaced by the own receipt below.
  const told =
    (await hear(() => CardServiceProvider.fetchChangeCardPINReceipt({ ...key, transactionTypeString }))) ??
    (await hear(() => CardServiceProvider.fetchChangeCardPinReceipt(key)));
  return { data: told?.keyValues?.length ? told : ownReceipt(pan, answer) };
}

export const changeCardPIN = (card: CardInfo, newPin: string) =>
  operate({
    type: 'changeCardPIN',
    name: NAME,
    unknownText: 'common.pinUnknown',
    send() {
      // Ticket and cipher text must come from the same call, since the key is made from that
      // ticket.
      const { ticket, enciphered } = encipher(newPin);
      return CardServiceProvider.changeCardPIN({
        cardInfo: { ...card, otpPassword: '', issuer: '' },
        ticket: ticket.toUpperCase(),
        newPIN: enciphered,
      });
    },
    readReceipt: (answer) => readReceipt(card.pan, answer),
    refusalText: (answer) => wordsOf(answer) || resourcesI18n.t('common.noInternet'),
  });
