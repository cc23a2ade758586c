import { dashboardReprint } from './history/dashboardReprintSlice';
import type { Screens, Workers } from '../../state/register';
import { virtualCounterReducer } from '../../state/slices/virtualCounter';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';

export const slices = {
  dashboardVoucher: placeholderSlice,
  dashboardEtc: placeholderSlice,
  dashboardCardiTransfer: placeholderSlice,
  dashboardPayLoan: placeholderSlice,
  dashboardPeopleInformation: placeholderSlice,
  dashboardReprint,
  dashboardPayBill: placeholderSlice,
  virtualCounter: virtualCounterReducer,
};

export const workers = {
  virtualCounter: placeholderWorker,
} satisfies Workers;

export const screens = {
  virtualCounter: placeholderScreen,
  eCounter: placeholderScreen,
  dashboardScreen: placeholderScreen,
  addNewDashboardCard: placeholderScreen,
  dashboardLogin: placeholderScreen,
  dashBoardVoucher: placeholderScreen,
  dashBoardChangePassword: placeholderScreen,
  dashboardPassword: placeholderScreen,
  dashboardWelcome: placeholderScreen,
  dashboardReprint: placeholderScreen,
  dashboardActiveCurrentPassword: placeholderScreen,
  dashboardFingerPrint: placeholderScreen,
  webViewScreen: placeholderScreen,

  dashboardBill: placeholderScreen,
  dashboardConfirmBillPayment: placeholderScreen,
  dashboardConfirmVoucher: placeholderScreen,
  dashboardETCCharge: placeholderScreen,
  dashboardEtcConfirm: placeholderScreen,
  dashboardPeopleList: placeholderScreen,
  dashboardAddPeopleToDestinationList: placeholderScreen,
  dashboardPeopleDestination: placeholderScreen,
  dashboardAddPeopleBankItem: placeholderScreen,
  dashboardCardTransfer: placeholderScreen,
  dashboardBalance: placeholderScreen,
  dashboardCardDestList: placeholderScreen,
  dashboardSavedBills: placeholderScreen,
  dashboardCardConfirm: placeholderScreen,
  dashBoardCardLoanSelector: placeholderScreen,
  dashboardLoan: placeholderScreen,
  dashboardConfirmLoan: placeholderScreen,
  dashboardEtcTagSelector: placeholderScreen,
  dashBoardAddNewDestCard: placeholderScreen,
  dashboardPeopleDestList: placeholderScreen,
  dashbaoardInvestmentTerms: placeholderScreen,
  dashbaoardPreRegistration: placeholderScreen,
  dashbaoardInfoCompletion: placeholderScreen,
  dashbaoardInvestmentPayment: placeholderScreen,
  dashbaoardInvestmentConfirm: placeholderScreen,
} satisfies Screens;
