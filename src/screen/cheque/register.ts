import { digitalChequeReducer } from '../../state/digitalCheque';
import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';
import { cheque } from './cheque';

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
  inquiryDetailsModal: placeholderScreen('inquiryDetailsModal'),
  confirmCheque: placeholderScreen('confirmCheque'),
  blockChequeScreen: placeholderScreen('blockChequeScreen'),
  requestChequebook: placeholderScreen('requestChequebook'),
  branchesList: placeholderScreen('branchesList'),
  chequeBookConfirm: placeholderScreen('chequeBookConfirm'),
  chequeBook: placeholderScreen('chequeBook'),
  newCheque: placeholderScreen('newCheque'),
  chequeAddReciever: placeholderScreen('chequeAddReciever'),
  receiverInformation: placeholderScreen('receiverInformation'),
  inquiry: placeholderScreen('inquiry'),
  inquiryDetails: placeholderScreen('inquiryDetails'),
  confirmTransferCheque: placeholderScreen('confirmTransferCheque'),
  receiptCheque: placeholderScreen('receiptCheque'),
  confirmNewCheque: placeholderScreen('confirmNewCheque'),
  chequeSerieList: placeholderScreen('chequeSerieList'),
  chequeHistoryScreen: placeholderScreen('chequeHistoryScreen'),
  chequeScreen: placeholderScreen('chequeScreen'),
} satisfies Screens;
