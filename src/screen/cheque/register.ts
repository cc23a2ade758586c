import type { Screens, Workers } from '../../state/register';
import { digitalChequeReducer } from '../../state/slices/digitalCheque';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';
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
  digitalSign: placeholderResetSlice,
};

export const workers = {
  cheque: placeholderWorker,
} satisfies Workers;

export const screens = {
  inquiryDetailsModal: placeholderScreen,
  confirmCheque: placeholderScreen,
  blockChequeScreen: placeholderScreen,
  requestChequebook: placeholderScreen,
  branchesList: placeholderScreen,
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
} satisfies Screens;
