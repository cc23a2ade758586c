import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import type { AppThunk } from '@/store';

/** Forgets what the bank has said about the last transfer. */
export const resetData = (): AppThunk<void> => (dispatch) => {
  dispatch(transferMoneyActions.setInquiry({ data: {} }));
  dispatch(transferMoneyActions.setConfirmTransaction({}));
  dispatch(transferMoneyActions.transactionReceipt({ data: {} }));
  dispatch(transferMoneyActions.setTransactionReceiptStatus(false));
};
