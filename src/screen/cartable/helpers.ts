import type { CartableDetail } from '../../api/answers/cartable';
import { bankApi } from '../../api/bankApi';
import type { Id } from '../../api/rows';

/** The columns of a batch have a fixed order; the bank names them. */
function batchRows({ batchDetails }: CartableDetail) {
  const { headers, rows } = batchDetails ?? { headers: [], rows: [] };
  const titles = headers.map(({ header, type }) => ({ label: `${header} : `, type }));
  return rows.map(([dest, amount, transactionId, reason]) => ({
    dest: { value: dest, ...titles[0] },
    amount: { value: amount, ...titles[1] },
    transactionId: { value: transactionId, ...titles[2] },
    reason: { value: reason || null, ...(titles[3] ?? { label: null, type: null }) },
  }));
}

/** What somebody is asked to sign. */
export async function getCartableDetail(workflowRunId: Id, serviceKey: string) {
  const { data } = await bankApi.getDashboardDetail(workflowRunId, serviceKey);
  if (!data.isSuccessful) throw data.message;
  const { serviceName, accountNumber, keyValues, tbs } = data;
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

/** Signs or rejects an item. `shouldExecute`: that was the last signature, and the transaction can follow. */
export async function doCartableAction(action: Parameters<typeof bankApi.doDashboardAction>[0]) {
  const { shouldExecute, message, isSuccessful } = (await bankApi.doDashboardAction(action)).data;
  if (!isSuccessful) throw message;
  return { shouldExecute, message };
}
