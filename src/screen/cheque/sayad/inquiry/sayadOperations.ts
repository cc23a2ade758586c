/*
 * Describes the customer's answer to a Sayad cheque and its transfer as settings for operate, and
 * builds the rows shown before a transfer. The pages dispatch what operate returns. The two
 * operations differ in type, name, bank call and receipt; they share the text for an unknown
 * outcome, the rule for refusals and the rows made by ownChequeRows.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import { operate, receiptOf } from '@/domain/operation/operate';
import { leavesTrace } from '@/domain/operation/perform';
import { resourcesI18n } from '@/i18n';
import { ownChequeRows } from '../../ownChequeRows';

export type SayadTransfer = Parameters<typeof bankApi.transferCheque>[0];

/** A cheque as its inquiry gave it, and the customer's description. */
type SayadRequest = Omit<SayadTransfer, 'toIban' | 'persons'>;

/**
 * These numbers go to the bank as requestType, so they can't be swapped or renumbered freely.
 */
export const [REJECT, ACCEPT] = [0, 1];

/**
 * || also catches an empty string: no series and serial 110101 give "-/110101".
 */
export const seriesAndSerial = (series?: string, serial?: string) => `${series || '-'}/${serial || '-'}`;

/**
 * toIban is kept without its country prefix, which is added for display only; without an IBAN the
 * row's value is empty.
 */
export function requestRows(request: SayadRequest & { toIban?: string }): ReceiptRow[] {
  const { t } = resourcesI18n;
  const { seriesNo, serialNo, sayyadId, amount, description, toIban } = request;
  return [
    { label: t('ChequeScreen.serisSerial'), value: seriesAndSerial(seriesNo, serialNo) },
    { label: t('ChequeScreen.transferTitle'), value: sayyadId },
    { label: t('ChequeScreen.price'), value: amount, type: 'Amount' },
    { label: t('ChequeScreen.description'), value: description },
    { label: t('ChequeScreen.destinationIban'), value: toIban ? `IR${toIban}` : '' },
  ];
}

export const confirmCheque = (decision: SayadRequest & { requestType: number }) =>
  operate({
    type: 'pichakConfirmCheque',
    name: `dashboard.cheque.${decision.requestType === REJECT ? 'refuseCheque' : 'chequeConfirmInSayad'}`,
    unknownText: 'common.chequeUnknown',
    send: () => bankApi.confirmCheque(decision),
    readReceipt: receiptOf('pichakConfirmCheque'),
    refusalHasReceipt: leavesTrace,
    ownRows: () => ownChequeRows(decision),
  });

export const transferCheque = (transfer: SayadTransfer) =>
  operate({
    type: 'transferCheque',
    name: 'dashboard.cheque.chequeTransferInSayad',
    unknownText: 'common.chequeUnknown',
    send: () => bankApi.transferCheque(transfer),
    readReceipt: receiptOf('chequeTransfer'),
    refusalHasReceipt: leavesTrace,
    ownRows: () => ownChequeRows(transfer),
  });
