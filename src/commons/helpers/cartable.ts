import type { CartableDetail } from '../../api/answers/cartable';
import { bankApi } from '../../api/bankApi';
import type { Id } from '../../api/rows';
import { findTransactionName } from '../../bank/transactionTypes';
import { checkRtl } from '../../i18n/displayLanguage';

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

/** Says that an operation waits for signatures. The bank has it by then, so no type may fail here. */
export function workFlowDescriptionGen(transactionType: number) {
  const name = findTransactionName(transactionType);
  return checkRtl()
    ? `عملیات ${name ?? 'شما'} طبق جریان کاری به کارپوشه منتقل شد. وضعیت آن را در کارپوشه خود مشاهده نمایید.`
    : `${name ?? 'The'} transaction was added to dashboard according to workflow. You can view the details in your dashboard.`;
}
