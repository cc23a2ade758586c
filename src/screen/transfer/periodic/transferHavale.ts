/*
 * Describes the registration of a standing order to `operate`: the request, the way to its
 * receipt, the rows known without the bank, and what follows success. Nothing is sent while the
 * description is built, since the steps are functions that `operate` gets. The result is meant to
 * be dispatched, as `usePeriodicTransfer` does.
 */
import { bankApi } from '@/api/bankApi';
import { isCard } from '@/bank/bankDirectory';
import { findServiceMessage } from '@/bank/serviceMessages';
import { operate } from '@/domain/operation/operate';
import { resourcesI18n } from '@/i18n';
import { HAVALE_TRANSFER_SUCCESS } from '@/state/actionTypes';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { type Draft, termRows } from './standingOrder';

/** Registers a draft without faults. Its receipt empties the slice: source, destination and tab. */
export function transferHavale(draft: Draft, accountPin: string) {
  const { t } = resourcesI18n;
  const { source, destination, amount } = draft;
  // The destination is partial by type, so each part gets a neutral value here. An empty number
  // doesn't come from `usePeriodicTransfer`, because `findFault` stops it first.
  const { type = 0, number = '', owner } = destination;
  return operate(
    {
      type: 'transfer',
      name: 'StandingOrder.registerStandingOrder',
      unknownText: 'common.standingOrderUnknown',
      // The arguments go by position and several neighbours are plain strings, so the compiler
      // won't notice two that are swapped. The date travels as ISO text in UTC.
      send: () =>
        bankApi.transferHavale(
          { AccountNumber: source.number, AccountPin: accountPin, PasswordType: source.passwordType },
          type,
          number,
          `${owner?.name ?? ''} ${owner?.family ?? ''}`,
          draft.startDate?.toISOString() ?? '',
          draft.description,
          draft.period,
          draft.periodTypeCode ?? 0,
          draft.periodCount,
          amount,
          draft.reasonCode,
        ),
      readReceipt: ({ hasWorkflow, transactionId, workflowId }) =>
        bankApi.getReceiptHavaleDetails(hasWorkflow, null, transactionId, workflowId),
      // Either sign is enough: a refusal that carries a transaction id or a transaction type is
      // treated as having a receipt.
      refusalHasReceipt: (answer) => Boolean(answer.transactionId || answer.transactionTypeString),
      ownRows: () => [
        { label: t('common.source'), value: source.number ?? '' },
        { label: t('common.destination'), value: number, type: isCard(number) ? 'CardPan' : undefined },
        { label: t('common.amount'), value: amount, type: 'Amount' },
        ...termRows(draft),
      ],
      // It is registered, and no money has moved.
      describe: () => findServiceMessage('RegisterStandingOrder/Register', true) ?? '',
    },
    {
      receiptAction: HAVALE_TRANSFER_SUCCESS,
      // Without an id there is no record whose balance could be updated, so the dispatch is
      // skipped.
      onDone: (dispatch) =>
        source.id &&
        dispatch(dashboard2Actions.updateBalance({ entityType: 'account', entityId: source.id })),
    },
  );
}
