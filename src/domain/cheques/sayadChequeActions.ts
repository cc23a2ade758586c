import type { SayadInquiry } from '../../api/answers/cheques';
import { bankApi } from '../../api/bankApi';
import type { Answer } from '../../api/rows';
import {
  CHEQUE_CLOSE_MODAL,
  CHEQUE_HOLDER_INQUIRY_LOADING,
  CHEQUE_TRANSFER_INQUIRY_FAILURE,
  CHEQUE_TRANSFER_INQUIRY_SUCCESSFUL,
} from '../../state/actionTypes';
import type { AppThunk } from '../../store';
import { askBank, reasonOf } from './askBank';

/** Asks the Sayad registry about a paper cheque, and tells whether `chequeInquiry` now holds it. It never fails. */
const inquiry =
  (ask: (sayyadId: string) => Promise<{ data: Answer<SayadInquiry> }>) =>
  (sayyadId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch({ type: CHEQUE_HOLDER_INQUIRY_LOADING });
    const { said, failure } = await askBank(
      () => ask(sayyadId),
      (refusal) => refusal.message || reasonOf(refusal),
    );
    const cheque = said?.response;
    if (cheque) dispatch({ type: CHEQUE_TRANSFER_INQUIRY_SUCCESSFUL, payload: cheque });
    else dispatch({ type: CHEQUE_TRANSFER_INQUIRY_FAILURE, payload: said ? reasonOf(said) : failure });
    return Boolean(cheque);
  };

export const issuerInquiry = inquiry((sayyadId) => bankApi.pichakIssuerInquiry(sayyadId));

export const closeModal = () => ({ type: CHEQUE_CLOSE_MODAL });
