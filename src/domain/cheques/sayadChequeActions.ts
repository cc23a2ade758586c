import type { SayadInquiry } from '@/api/answers/cheques';
import { bankApi } from '@/api/bankApi';
import type { Answer } from '@/api/rows';
import {
  CHEQUE_CLOSE_MODAL,
  CHEQUE_HOLDER_INQUIRY_FAILURE,
  CHEQUE_HOLDER_INQUIRY_LOADING,
  CHEQUE_HOLDER_INQUIRY_SUCCESSFUL,
  CHEQUE_IN_DOUBT,
  CHEQUE_TRANSFER_INQUIRY_FAILURE,
  CHEQUE_TRANSFER_INQUIRY_SUCCESSFUL,
  CLEAR_CHEQUE_FORM,
} from '@/state/actionTypes';
import { askBank, reasonOf, shortReasonOf } from '@/state/askBank';
import type { AppThunk } from '@/store';

/**
 * Asks the Sayad registry about a paper cheque, and tells whether `chequeInquiry` now holds it. It never fails; what
 * the app asks by itself is `quiet`, and opens no dialog.
 */
const inquiry =
  (
    ask: (sayyadId: string) => Promise<{ data: Answer<SayadInquiry> }>,
    answered: string = CHEQUE_TRANSFER_INQUIRY_SUCCESSFUL,
    failed: string = CHEQUE_TRANSFER_INQUIRY_FAILURE,
  ) =>
  (sayyadId: string, { quiet = false } = {}): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch({ type: CHEQUE_HOLDER_INQUIRY_LOADING, payload: sayyadId });
    const { said, failure } = await askBank(() => ask(sayyadId), shortReasonOf);
    const cheque = said?.response;
    if (cheque) dispatch({ type: answered, payload: { ...cheque, sayyadId } });
    else dispatch({ type: failed, payload: quiet ? '' : said ? reasonOf(said) : failure });
    return Boolean(cheque);
  };

export const holderInquiry = inquiry(
  (sayyadId) => bankApi.pichakHolderInquiry(sayyadId),
  CHEQUE_HOLDER_INQUIRY_SUCCESSFUL,
  CHEQUE_HOLDER_INQUIRY_FAILURE,
);

export const transferInquiry = inquiry((sayyadId) => bankApi.pichakTransferInquiry(sayyadId));

export const issuerInquiry = inquiry((sayyadId) => bankApi.pichakIssuerInquiry(sayyadId));

/** No answer came to an operation on this cheque. It counts until the registry has told of the cheque. */
export const doubtCheque = (sayyadId: string) => ({ type: CHEQUE_IN_DOUBT, payload: sayyadId });

export const closeModal = () => ({ type: CHEQUE_CLOSE_MODAL });

export const clearForm = () => ({ type: CLEAR_CHEQUE_FORM });
