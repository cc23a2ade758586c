import { digitalChequeReducer } from '../../domain/cheques/digitalChequeSlice';
import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';
import { cheque } from './chequeSlice';

export const slices = {
  cheque,
  customerType: placeholderSlice,
  chequeSerieList: placeholderSlice,
  chequeHistory: placeholderSlice,
  blockCheque: placeholderSlice,
  confirmCheque: placeholderSlice,
  requestChequeBook: placeholderSlice,
  chequeInquiry: placeholderSlice,
  digitalCheque: digitalChequeReducer,
  digitalSign: placeholderSlice,
};

export const workers = {
  cheque: placeholderWorker,
} satisfies Workers;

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
  chequeScreen: placeholderScreen,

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
