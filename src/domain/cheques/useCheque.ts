import { useMemo } from 'react';
import { useAppDispatch } from '../../state/hooks';
import { dashboardChequeActions } from './digitalChequeSlice';

/** Asks for the cheque data of an account, or for the bank's branches; both then come through the store. */
export function useCheque() {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      /** Takes the account number as text: as a number, a long one would lose digits. */
      getChequeList: (accountNumber: string) => {
        dispatch(dashboardChequeActions.getChequeList(accountNumber, { sagas: true }));
      },
      getBranchList: () => {
        dispatch(dashboardChequeActions.getBranchList(null, { sagas: true }));
      },
    }),
    [dispatch],
  );
}
