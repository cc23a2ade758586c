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
  confirmCheque: () => import('./paper/series/ConfirmCheque'),
  blockChequeScreen: () => import('./paper/series/BlockCheque'),
  requestChequebook: () => import('./paper/request/RequestChequebook'),
  chequeBookConfirm: () => import('./paper/request/ChequeBookConfirmScreen'),
  chequeBook: () => import('./paper/books/ChequeScreen'),
  newCheque: placeholderScreen,
  chequeAddReciever: placeholderScreen,
  receiverInformation: placeholderScreen,
  inquiry: placeholderScreen,
  inquiryDetails: placeholderScreen,
  confirmTransferCheque: placeholderScreen,
  receiptCheque: placeholderScreen,
  confirmNewCheque: placeholderScreen,
  chequeSerieList: () => import('./paper/series/ChequeSerieList'),
  chequeHistoryScreen: () => import('./paper/series/ChequeHistory'),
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
