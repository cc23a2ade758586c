import type { CartableDetail, WorkflowItem } from '@/api/answers/cartable';
import { bankApi } from '@/api/bankApi';
import type { Envelope, Id } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import { answerOrThrow } from '@/state/askBank';

const CHEQUE_KEYS = ['PichakRegisterCheque', 'PichakConfirmCheque', 'PichakTransferCheque'];

type Named = Pick<WorkflowItem, 'serviceKey' | 'serviceDBName'>;

/** The two lists name an item's service in different fields. */
export const serviceOf = ({ serviceKey, serviceDBName }: Named) => serviceKey || serviceDBName || '';

/** Sayad cheques have pages of their own. */
export const isChequeItem = (item: Named) => CHEQUE_KEYS.includes(serviceOf(item));

/** Why the bank has refused a read of the cartable. */
export const refusalText = (said?: Envelope) =>
  said && (said.message || resourcesI18n.t('common.serverError'));

/** The columns of a batch have a fixed order; the bank names them. */
function batchRows({ batchDetails }: CartableDetail) {
  const titles = (batchDetails?.headers ?? []).map(({ header, type }) => ({
    label: header && `${header} : `,
    type,
  }));
  return (batchDetails?.rows ?? []).map(([dest, amount, transactionId, reason]) => ({
    dest: { value: dest, ...titles[0] },
    amount: { value: amount, ...titles[1] },
    transactionId: { value: transactionId, ...titles[2] },
    reason: { value: reason || null, ...(titles[3] ?? { label: null, type: null }) },
  }));
}

/** What somebody is asked to sign. */
export async function getCartableDetail(workflowRunId: Id, serviceKey: string) {
  const data = await answerOrThrow(() => bankApi.getDashboardDetail(workflowRunId, serviceKey), refusalText);
  const { serviceName, accountNumber, tbs } = data;
  const keyValues = data.keyValues ?? [];
  return {
    serviceName,
    serviceKey,
    accountNumber,
    keyValues,
    isBatch: Boolean(data.batchDetails),
    batchDetails: batchRows(data),
    sayyadId: keyValues.find(({ key }) => key === 'SayyadId')?.value,
    tbs,
  };
}

export type CartableItemDetail = Awaited<ReturnType<typeof getCartableDetail>>;

/** Who takes part in a run, and how each has decided. */
export const getWorkflowDetail = (workflowRunId: Id) =>
  answerOrThrow(() => bankApi.getWorkflowDetail(workflowRunId), refusalText);
