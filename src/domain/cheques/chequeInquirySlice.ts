import type { SayadCheque } from '@/api/answers/cheques';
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
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  inquiryLoading: false,
  serverError: '',
  /** One record, so that nothing of one cheque stays under the next. */
  cheque: null as SayadCheque | null,
  /** The Sayad id of a cheque of which the registry may know more by now: nobody has heard how an operation ended. */
  doubted: '',
};

const answered = (_: typeof initialState, cheque: SayadCheque) => ({ ...initialState, cheque });
const failed = (_: typeof initialState, serverError: string) => ({ inquiryLoading: false, serverError });

/** What the Sayad registry has told of a paper cheque. */
export const chequeInquiry = sliceReducer(
  initialState,
  {
    // A cheque that is asked about again stays, in case no answer comes.
    [CHEQUE_HOLDER_INQUIRY_LOADING]: ({ cheque }, sayyadId: string) => ({
      inquiryLoading: true,
      serverError: '',
      cheque: cheque?.sayyadId === sayyadId ? cheque : null,
    }),
    [CHEQUE_HOLDER_INQUIRY_SUCCESSFUL]: answered,
    [CHEQUE_TRANSFER_INQUIRY_SUCCESSFUL]: answered,
    [CHEQUE_HOLDER_INQUIRY_FAILURE]: failed,
    [CHEQUE_TRANSFER_INQUIRY_FAILURE]: failed,
    [CHEQUE_IN_DOUBT]: 'doubted',
    [CHEQUE_CLOSE_MODAL]: () => ({ serverError: '' }),
    [CLEAR_CHEQUE_FORM]: () => initialState,
  },
  { lasts: 'profile' },
);
