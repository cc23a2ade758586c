import type { Screens } from '../../state/register';
import { placeholderScreen } from '../placeholders';
import { digitalChequeReducer } from './digitalChequeSlice';
import { digitalSign } from './digitalSignSlice';
import { cheque, chequeHistory, chequeSerieList, requestChequeBook } from './paper/chequeSlice';

export const slices = {
  cheque,
  chequeSerieList,
  chequeHistory,
  requestChequeBook,
  digitalCheque: digitalChequeReducer,
  digitalSign,
};

export const screens = {
  inquiryDetailsModal: placeholderScreen,
  confirmCheque: placeholderScreen,
  blockChequeScreen: placeholderScreen,
  requestChequebook: placeholderScreen,
  chequeBookConfirm: placeholderScreen,
  chequeBook: placeholderScreen,
  newCheque: placeholderScreen,
  chequeAddReciever: placeholderScreen,
  receiverInformation: placeholderScreen,
  inquiry: placeholderScreen,
  inquiryDetails: placeholderScreen,
  confirmTransferCheque: placeholderScreen,
  receiptCheque: placeholderScreen,
  confirmNewCheque: placeholderScreen,
  chequeSerieList: placeholderScreen,
  chequeHistoryScreen: placeholderScreen,
  chequeScreen: () => import('./tab/Cheque'),

  digitalChequeBook: placeholderScreen,
  registerDigitalCheque: placeholderScreen,
  transferDigitalCheque: placeholderScreen,
  digitalChequeCartable: placeholderScreen,
  digitalChequeMyProfile: placeholderScreen,
  chequeBookSheet: placeholderScreen,
  confirmDigitalCheque: placeholderScreen,
  operationCheque: placeholderScreen,
  branchSelectorSheet: placeholderScreen,
  allChequeBooks: placeholderScreen,
  digitalChequeBookStatus: placeholderScreen,
  digitalChequeBookRequests: placeholderScreen,

  digitalChequeInquiryService: placeholderScreen,
  digitalChequeGuaranteeService: placeholderScreen,
  chequeCashing: placeholderScreen,
  chequeLocking: placeholderScreen,
  chequeUnLocking: placeholderScreen,
  chequeRejectChakad: placeholderScreen,
  chequeManagement: placeholderScreen,
  chequeInquiryManagement: placeholderScreen,
  chequeHistoryManagement: placeholderScreen,
  chequeGuarantorDetermination: placeholderScreen,
  chequeBlocking: placeholderScreen,
  chequeUnBlocking: placeholderScreen,
} satisfies Screens;
