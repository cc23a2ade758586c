/*
 * Gathers what the two cartable tabs need: stored items and states, paging, and handlers for the
 * presses on an item. Pages are fetched through `useItemPages`, which also watches the bank's
 * total for changes between pages. Signing, cancelling and opening a receipt first fetch data
 * through one shared `open`, then navigate with the answer. The `dialog` belonging to it is
 * returned as well, for the caller to render.
 */
import { useRef } from 'react';
import type { WorkflowItem } from '@/api/answers/cartable';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { usePaging } from '@/commons/helpers/usePaging';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { DecisionParams } from '../decision/decide';
import { loadItemAccount } from '../decision/useItemAccount';
import { getCartableDetail, isChequeItem, serviceOf } from '../helpers';
import { getPichakReceipt, getReceipt } from '../receipt/receiptActions';
import { getCartableStates, getCartables, getCartablesHistory, getHistoryStates } from './cartableActions';

const PAGE_SIZE = 10;

/** The list loads anew if another signer has settled an item between two pages: the later one has skipped one. */
function useItemPages(getPage: typeof getCartables) {
  const dispatch = useAppDispatch();
  const total = useRef<number>(undefined);
  // The total that last caused a reload, kept so that the same mismatch can't cause reloads
  // without end.
  const formerTotal = useRef<number>(undefined);
  const paging = usePaging(PAGE_SIZE, async (offset, isWanted) => {
    const page = await dispatch(getPage(PAGE_SIZE, offset, isWanted));
    if (typeof page !== 'object') return page;
    if (!isWanted()) return undefined;
    // The first page sets the total that later pages are held against. Say it is 25 and the second
    // page says 24: the list reloads and 25 is remembered. If the new first page says 24 too,
    // paging goes on. If it says 25 again and the second page 24, the totals still differ, but 25
    // was already tried, so nothing reloads.
    if (!offset) total.current = page.total;
    // The same total once more means that the bank counts in another way.
    else if (page.total !== total.current && total.current !== formerTotal.current) {
      // Noted before the reload, so that the new round of pages finds it.
      formerTotal.current = total.current;
      paging.reload();
    }
    return page.count;
  });
  return paging;
}

/** Both lists, as their pages take them, and the ways on from an item. */
export function useCartable() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const stored = useAppSelector(({ cartable }) => cartable);
  const current = useItemPages(getCartables);
  const history = useItemPages(getCartablesHistory);
  const { run: open, dialog } = useLookUp();

  // Renews both lists and both sets of states together. The decision pages get this function in
  // their params too, so they can refresh the lists from there.
  function reloadLists() {
    current.reload();
    dispatch(getCartableStates());
    dispatch(getHistoryStates());
    history.reload();
  }
  useOnOpen(reloadLists);

  // Takes the kind of decision and gives a press handler for an item. The first function collects
  // the data, and the second navigates with what the first returned.
  const decide = (type: DecisionParams['type']) => (item: WorkflowItem) =>
    open(
      async () => {
        const detail = await getCartableDetail(item.workflowRunId, serviceOf(item));
        // `||` and not `??`, so an empty number in the detail also gives way to the one on the
        // list item.
        const accountNumber = detail.accountNumber || item.accountNumber;
        // Awaited, so the next page isn't opened while the account is still loading.
        await dispatch(loadItemAccount(accountNumber));
        // Puts the number whose account was loaded into the detail, so the next page works with
        // the same one.
        return { ...detail, accountNumber };
      },
      (detail) => {
        const params = { type, item, detail, reloadLists };
        if (isChequeItem(item)) navigation.navigate('chequeSign', params);
        else navigation.navigate('cartableConfirm', params);
      },
    );

  const signCartable = decide('Sign');
  const cancelCartable = decide('Cancel');

  function showDetail(item: WorkflowItem) {
    if (isChequeItem(item)) navigation.navigate('chequeCartableDetail', { item });
    else navigation.navigate('cartableDetail', { item });
  }

  // The two branches differ in the shape of their rows: a cheque's are its receivers, others are
  // batch rows. Either thunk stores the receipt itself, so the params carry just what goes with
  // it.
  function showReceipt(item: WorkflowItem) {
    const { workflowRunId: workflowId, transactionId, isBatch, batchId, serviceName } = item;
    // The key takes the service from `serviceOf`, while the receipt page gets the item's own
    // `serviceName`.
    const key = { transactionTypeString: serviceOf(item), workflowId, transactionId, isBatch, batchId };
    if (isChequeItem(item))
      return open(
        () => dispatch(getPichakReceipt(key)),
        (batchDetails) => navigation.navigate('chequeCartableReceipt', { isBatch, batchDetails }),
      );
    return open(
      () => dispatch(getReceipt(key)),
      (batchDetails) => navigation.navigate('cartableReceipt', { isBatch, batchDetails, serviceName }),
    );
  }

  const presses = {
    onSignPress: signCartable,
    onCancelPress: cancelCartable,
    onWorkflowPress: (item: WorkflowItem) => navigation.navigate('workflow', { item }),
  };

  // The tabs share all presses but one: a current item opens its detail page at once, while a
  // history item has its receipt fetched first.
  return {
    current: {
      data: stored.workflows,
      states: stored.cartableStates,
      paging: current,
      presses: { ...presses, onDetailPress: showDetail },
    },
    history: {
      data: stored.history,
      states: stored.historyStates,
      paging: history,
      presses: { ...presses, onDetailPress: showReceipt },
    },
    dialog,
  };
}
