/*
 * Runs the saved bills page: loading, searching, folding, choosing and deleting. The list itself
 * lives in the Bills slice, and the sections are derived from it on each render, so a deletion or
 * a reload shows without further steps. Choosing either opens a confirmation or hands the bill
 * back to the form.
 */
import { useState } from 'react';
import type { SavedBill } from '@/api/answers/bills';
import { billMatchesSearch, groupDataByBillType, isMobileBill, normalizeSearch } from '@/bank/bills';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { findMobileBill } from '@/domain/payees/bills/findMobileBill';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { deleteBill, findSaved, getSavedBillList } from './billActions';
import type { BillSource } from './useBillPin';

export type SavedBillsParams = {
  onSelect: (bill: SavedBill) => void;
  selectedAccount: BillSource;
  /** A bill has been paid from here: the form beneath empties itself. */
  onComplete: () => void;
};

export function useSavedBills({
  onSelect,
  selectedAccount: sourceAcc,
  onComplete,
}: Partial<SavedBillsParams>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { savedBills, deleteLoading } = useAppSelector((state) => state.Bills);
  const [search, setSearch] = useState('');
  // A type without an entry counts as open, so the sections start unfolded.
  const [collapsed, setCollapsed] = useState<Record<string, boolean>>({});
  const [pending, setBillToDelete] = useState<SavedBill>();
  // Looked up afresh by id in the present list. When a reload no longer brings the bill, this
  // becomes undefined and the question closes by itself.
  const billToDelete = pending && savedBills.find(({ id }) => id === pending.id);
  const [error, setError] = useState<string>();
  const lookup = useLookUp();

  const loading = useOpeningLoad(() => dispatch(getSavedBillList()));

  const term = normalizeSearch(search);
  const found = savedBills.filter((bill) => billMatchesSearch(bill, term));
  const sections = groupDataByBillType(found).map(({ billType, data }) => {
    // A search unfolds the sections without changing collapsed, so those that were closed are
    // closed again once the field is emptied.
    const isOpen = term !== '' || !collapsed[billType];
    return { key: billType, isOpen, data: isOpen ? data : [] };
  });

  /** The saved payment identifier of a mobile bill is of a past period: the bank tells the present one. */
  function choose(bill: SavedBill) {
    const { mobile, title: billTitle } = bill;
    if (isMobileBill(bill.billId) && mobile && sourceAcc) {
      lookup.run(
        async () => {
          // Has to come first, because the saved data is looked up by the billId that the bank
          // tells now.
          const due = await findMobileBill(mobile);
          return { ...due, ...(await dispatch(findSaved(due.billId))) };
        },
        (due) => navigation.navigate('billConfirm', { ...due, sourceAcc, billTitle, onComplete }),
      );
    } else {
      // Other bills go back to the form with their saved identifiers, as does a mobile one without
      // a number or a paying source.
      onSelect?.(bill);
      navigation.goBack();
    }
  }

  async function confirmDeletion() {
    if (!billToDelete) return;
    // Yields a failure to show, or nothing when the bill was deleted.
    const failure = await dispatch(deleteBill(billToDelete.id));
    if (!failure) return setBillToDelete(undefined);
    // The question stays, unless the list then shows that the bill is gone.
    setError(failure);
    void loading.reload();
  }

  return {
    deleteLoading,
    error,
    loading,
    search,
    setSearch,
    isSearching: term !== '',
    sections,
    toggle: (billType: string) => setCollapsed({ ...collapsed, [billType]: !collapsed[billType] }),
    choose,
    lookup,
    billToDelete,
    setBillToDelete,
    confirmDeletion,
    dismissError: () => setError(undefined),
  };
}
