import { findTransactionName } from '@/bank/transactionTypes';
import { resourcesI18n } from '@/i18n';

/** Says that an operation waits for signatures. The bank has it by then, so no type may fail here. */
export function workFlowDescriptionGen(transactionType: number) {
  const name = findTransactionName(transactionType);
  return resourcesI18n.byLanguage(
    `عملیات ${name ?? 'شما'} طبق جریان کاری به کارپوشه منتقل شد. وضعیت آن را در کارپوشه خود مشاهده نمایید.`,
    `${name ?? 'The'} transaction was added to dashboard according to workflow. You can view the details in your dashboard.`,
  );
}
