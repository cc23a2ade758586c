import type { Screens, Workers } from '../../state/register';
import { virtualCounterReducer, virtualCounterTypes } from '../../state/slices/virtualCounter';
import { lazyWorker, watchLatest } from '../../state/workers';
import { placeholderScreen, placeholderSlice } from '../placeholders';
import { dashboardReprint } from './history/dashboardReprintSlice';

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

const loadEcounterPublicServices = lazyWorker(
  () => import('./web/eCounterSagas'),
  'loadEcounterPublicServices',
);

export const workers = {
  *virtualCounter() {
    yield watchLatest(virtualCounterTypes.SAGAS_ECOUNTER_GET_PUBLIC_SERVICES, loadEcounterPublicServices);
  },
} satisfies Workers;

export const screens = {
  virtualCounter: () => import('./home/VirtualCounter'),
  eCounter: () => import('./web/ECounter'),
  dashboardScreen: () => import('./home/DashboardScreen'),
  addNewDashboardCard: () => import('./editor/AddNewDashboardCard'),
  dashboardLogin: () => import('./gate/LoginDashboard'),
  dashBoardVoucher: placeholderScreen,
  dashBoardChangePassword: () => import('./gate/DashBoardChangePassword'),
  dashboardPassword: () => import('./gate/DashBoardPassword'),
  dashboardWelcome: () => import('./gate/Welcome'),
  dashboardReprint: () => import('./history/DashboardReprint'),
  dashboardActiveCurrentPassword: () => import('./gate/ActiveCurrentPassword'),
  dashboardFingerPrint: () => import('./gate/DashboardActiveFingerPrint'),
  webViewScreen: () => import('./web/WebViewScreean'),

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
