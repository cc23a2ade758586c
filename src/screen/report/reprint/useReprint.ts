/*
 * Connects the reprint page to the store: it empties and reloads the list when the page opens, and
 * fetches the receipt of a chosen entry before going to the receipt page. A ref remembers the
 * entry asked for last, and late answers are checked against it.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { firstOfEach } from '@/state/firstOfEach';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { useReportList } from '../list/useReportList';
import { getReceipts, getTransactionTypes, hideModal, rePrintReceipt } from './reprintActions';
import { CLEAR_RECEIPTS, type ListedReceipt } from './reprintSlice';

export function useReprint() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { list: receipts, transactionTypes, getListError } = useAppSelector(({ reprint }) => reprint);
  const list = useReportList({
    loadPage: (query, isWanted) => dispatch(getReceipts(query, isWanted)),
    loadTypes: () => dispatch(getTransactionTypes()),
  });

  /** The receipt that was asked for last: only that one opens. */
  const wanted = useRef<ListedReceipt>(undefined);
  // Drives the spinner, while the ref above is what running requests read, since a state value
  // captured before an await would be stale.
  const [openingId, setOpeningId] = useState<number>();

  const begin = useEffectEvent(() => {
    dispatch({ type: CLEAR_RECEIPTS });
    list.refresh();
  });
  // Clears before the first paint, so rows of an earlier visit don't flash up. The cleanup makes
  // isWanted false for a request still running, so its answer can't navigate after the page is
  // gone.
  useLayoutEffect(() => {
    begin();
    return () => {
      wanted.current = undefined;
    };
  }, []);

  // If A is opened and then B, A's answer finds B in the ref: rePrintReceipt gives false, nothing
  // opens, and the spinner stays on B.
  async function open(entry: ListedReceipt) {
    const isWanted = () => wanted.current === entry;
    wanted.current = entry;
    setOpeningId(entry.id);
    const isStored = await dispatch(rePrintReceipt(entry, isWanted));
    if (isWanted()) setOpeningId(undefined);
    if (isStored) navigation.navigate('receiptScreen');
  }

  return {
    list,
    receipts,
    types: firstOfEach(transactionTypes, 'name'),
    openingId,
    open,
    failure: getListError,
    dismiss: () => dispatch(hideModal()),
  };
}
