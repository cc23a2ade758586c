import type { LoanStatus } from '@/api/answers/loans';
import type { cleanLoanStatusResponse } from '@/bank/loanStatus';
import { transferMoneyTypes } from '@/domain/operation/transferMoney/transferMoneySlice';
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('LOAN');
const SET_LOAN_STATUS_PREVIEW = name('SET_LOAN_STATUS_PREVIEW');
const SET_PURE_LOAN_STATUS = name('SET_PURE_LOAN_STATUS');

type LoanStatusView = ReturnType<typeof cleanLoanStatusResponse>;

/** The empty record clears. */
export const loanStatusActions = {
  setLoanStatusPreview: actionCreator<Partial<LoanStatusView>>(SET_LOAN_STATUS_PREVIEW),
  setPureLoanStatus: actionCreator<Partial<LoanStatus>>(SET_PURE_LOAN_STATUS),
};

const initialState = {
  loanStatusPreview: {} as Partial<LoanStatusView>,
  pureLoanStatusPreview: {} as Partial<LoanStatus>,
};

/** How the loan stands that the transfer form is to pay. */
export const loan2 = sliceReducer(
  initialState,
  {
    [SET_LOAN_STATUS_PREVIEW]: 'loanStatusPreview',
    [SET_PURE_LOAN_STATUS]: 'pureLoanStatusPreview',
    // An instalment is sent to the numbers in the status: that of another loan must not stay for a moment.
    [transferMoneyTypes.DESTINATION_CHANGED]: () => initialState,
    [transferMoneyTypes.SAGAS_SET_LOAN_STATUS]: () => initialState,
  },
  { lasts: 'profile' },
);
