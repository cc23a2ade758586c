/*
 * Lists what the cheque pages add to the app: one object of state slices and one that maps route
 * names to screens. Nothing here builds a store or shows a page; both objects are only exported. A
 * screen is given as a function around import(), so its module is loaded when that function is
 * called and not when this list is read. The pages reach each other by these route names, so a key
 * and the string passed to navigate or replace have to stay the same.
 */
import type { Screens } from '@/state/register';
import { digitalChequeReducer } from './digitalChequeSlice';
import { digitalSign } from './digitalSignSlice';
import { cheque, chequeHistory, chequeSerieList, requestChequeBook } from './paper/chequeSlice';

/**
 * All but digitalCheque use the shorthand form, so renaming one of those imports would also rename
 * its key in the exported object.
 */
export const slices = {
  cheque,
  chequeSerieList,
  chequeHistory,
  requestChequeBook,
  digitalCheque: digitalChequeReducer,
  digitalSign,
};

/**
 * satisfies checks the list against Screens but keeps the exact keys in its type.
 */
export const screens = {
  // The same page as inquiryDetails under a second route name; a change to TransferCheque shows in
  // both.
  inquiryDetailsModal: () => import('./sayad/inquiry/TransferCheque'),
  confirmCheque: () => import('./paper/series/ConfirmCheque'),
  blockChequeScreen: () => import('./paper/series/BlockCheque'),
  requestChequebook: () => import('./paper/request/RequestChequebook'),
  chequeBookConfirm: () => import('./paper/request/ChequeBookConfirmScreen'),
  chequeBook: () => import('./paper/books/ChequeScreen'),
  newCheque: () => import('./sayad/register/RegisterCheque'),
  chequeAddReciever: () => import('./sayad/register/ChequeAddReciever'),
  receiverInformation: () => import('./sayad/register/ReceiverInformation'),
  inquiry: () => import('./sayad/inquiry/InquryCheque'),
  inquiryDetails: () => import('./sayad/inquiry/TransferCheque'),
  confirmTransferCheque: () => import('./sayad/inquiry/ConfirmTransferCheque'),
  receiptCheque: () => import('./sayad/register/SayadReceiptScreen'),
  confirmNewCheque: () => import('./sayad/register/ConfirmNewCheque'),
  chequeSerieList: () => import('./paper/series/ChequeSerieList'),
  chequeHistoryScreen: () => import('./paper/series/ChequeHistory'),
  chequeScreen: () => import('./tab/Cheque'),

  digitalChequeBook: () => import('./digital/books/home/DigitalChequeBook'),
  registerDigitalCheque: () => import('./digital/issue/RegisterDigitalCheque'),
  transferDigitalCheque: () => import('./digital/transfer/TransferDigitalCheque'),
  digitalChequeCartable: () => import('./digital/cartable/DigitalChequeCartable'),
  digitalChequeMyProfile: () => import('./digital/books/MyProfile'),
  chequeBookSheet: () => import('./digital/books/leaves/ChequeBookSheet'),
  // Another ConfirmCheque than the one behind confirmCheque: that one comes from paper/series,
  // this one from digital/cartable.
  confirmDigitalCheque: () => import('./digital/cartable/ConfirmCheque'),
  operationCheque: () => import('./digital/cartable/Operations'),
  branchSelectorSheet: () => import('./digital/books/BranchSelectorSheet'),
  allChequeBooks: () => import('./digital/books/leaves/AllChequeBooks'),
  digitalChequeBookStatus: () => import('./digital/books/leaves/ChequeBookStatusScreen'),
  digitalChequeBookRequests: () => import('./digital/books/FollowUpRequests'),

  digitalChequeInquiryService: () => import('./management/inquiry/InquiryService'),
  digitalChequeGuaranteeService: () => import('./management/guarantee/GuaranteeService'),
  chequeCashing: () => import('./management/holder/ChequeCashing'),
  chequeLocking: () => import('./management/holder/ChequeLocking'),
  chequeUnLocking: () => import('./management/holder/ChequeUnLocking'),
  chequeRejectChakad: () => import('./management/holder/RejectCheque'),
  chequeManagement: () => import('./management/menu/ChequeManagement'),
  chequeInquiryManagement: () => import('./management/menu/InquiryManagement'),
  chequeHistoryManagement: () => import('./management/menu/HistoryManagement'),
  chequeGuarantorDetermination: () => import('./management/guarantors/GuarantorDetermination'),
  chequeBlocking: () => import('./management/letter/ChequeBlocking'),
  chequeUnBlocking: () => import('./management/letter/UnBlockManagement'),
} satisfies Screens;
