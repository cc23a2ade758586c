import type { WorkflowItem } from '@/api/answers/cartable';
import { bankApi } from '@/api/bankApi';
import type { Envelope } from '@/api/rows';
import type { CartableActionRequest, TransactionRequest } from '@/api/rows/cartable';
import { asText } from '@/bank/digits';
import { type Order, type Outcome, perform, type Verdict } from '@/domain/operation/perform';
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { commonActions } from '@/state/slices/common';
import { getCartableCount } from '@/state/slices/quietLoads';
import { untold } from '@/state/untold';
import type { AppThunk } from '@/store';
import { type CartableItemDetail, isChequeItem } from '../helpers';

/** What the list hands to a page on which an item is signed or rejected. */
export type DecisionParams = {
  type: 'Sign' | 'Cancel';
  item: WorkflowItem;
  detail: CartableItemDetail;
  reloadLists: () => void;
};

/**
 * Receipts are read in the history, so neither step has one. A lost answer can leave an item fully signed and
 * not executed, which only the bank can settle: `unknownText` says how far it has come.
 */
const step = <Said extends Verdict>(
  order: Pick<
    Order<Said>,
    'unknownText' | 'acceptedText' | 'refusedText' | 'send' | 'hasSucceeded' | 'refusalText'
  >,
) =>
  perform({
    type: 'transfer',
    name: 'Cartable.cartable',
    refusalText: ({ message }) => message || resourcesI18n.t('common.serverError'),
    ...order,
    refusalHasReceipt: () => false,
  });

/** A success has the code 0. One without any code may have been carried out or not. */
function isExecuted({ isSuccessful, errorCode }: Envelope) {
  if (!isSuccessful) return isSuccessful;
  return asText(errorCode) ? Number(errorCode) === 0 : undefined;
}

const decided = ({ isAccepted }: CartableActionRequest) =>
  isAccepted ? 'Cartable.successSign' : 'Cartable.successCancel';

const doCartableAction = (action: CartableActionRequest) =>
  step({
    unknownText: 'Cartable.decisionUnknown',
    acceptedText: decided(action),
    send: () => bankApi.doDashboardAction(action),
  });

const doTransaction = (serviceKey: string, body: TransactionRequest) =>
  step({
    unknownText: 'Cartable.executionUnknown',
    acceptedText: 'Cartable.executed',
    refusedText: 'Cartable.executionRefused',
    send: () => bankApi.doDashboardTransaction(serviceKey, body),
    hasSucceeded: isChequeItem({ serviceKey }) ? undefined : isExecuted,
    // The item keeps all its signatures, so nobody can start it again.
    refusalText: ({ message }) =>
      [message, resourcesI18n.t('Cartable.executionRefused')].filter(Boolean).join('\n'),
  });

async function decideAndExecute(serviceKey: string, action: CartableActionRequest, accountInfo: AccountInfo) {
  const decision = await doCartableAction(action);
  if (decision.end !== 'done') return decision;
  toastService.show(resourcesI18n.t(decided(action)), 1000, 'success');
  if (!decision.answer.shouldExecute) return decision;

  const execution = await doTransaction(serviceKey, { workflowRunId: action.workflowRunId, accountInfo });
  const news = [resourcesI18n.t('Cartable.successTransaction'), !action.cms && decision.answer.message];
  if (execution.end === 'done') toastService.show(news.filter(Boolean).join('\n'), 2000, 'success');
  return execution;
}

type AccountInfo = TransactionRequest['accountInfo'];

/**
 * Signs or rejects an item and, where the bank says that nothing else is missing, executes it: each once.
 * However that ends, the lists and the badge are read anew.
 */
export const decide =
  (
    { detail, reloadLists }: DecisionParams,
    action: CartableActionRequest,
    accountInfo?: AccountInfo,
  ): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const outcome = await decideAndExecute(detail.serviceKey, action, accountInfo);
    const notice = outcome.end === 'done' && untold.notice();
    reloadLists();
    dispatch(getCartableCount()).then((isLoaded) => {
      // The toast is soon gone, and the lists may not show it either.
      if (notice && !isLoaded) dispatch(commonActions.showNotice(notice));
    });
    return outcome;
  };
