import type { Screens, Workers } from '../../state/register';
import { virtualCounterReducer } from '../../state/virtualCounter';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';
import { dashboard } from './dashboard';

export const slices = {
  dashboard,
  dashboardVoucher: placeholderSlice,
  dashboardEtc: placeholderSlice,
  dashboardCardiTransfer: placeholderSlice,
  dashboardPayLoan: placeholderSlice,
  dashboardPeopleInformation: placeholderSlice,
  dashboardReprint: placeholderSlice,
  dashboardPayBill: placeholderSlice,
  dashboardHarim: placeholderSlice,
  virtualCounter: virtualCounterReducer,
};

export const workers = {
  virtualCounter: placeholderWorker,
} satisfies Workers;

export const screens = {
  virtualCounter: placeholderScreen('virtualCounter'),
  eCounter: placeholderScreen('eCounter'),
  dashboardScreen: placeholderScreen('dashboardScreen'),
  addNewDashboardCard: placeholderScreen('addNewDashboardCard'),
  dashboardLogin: placeholderScreen('dashboardLogin'),
  dashBoardVoucher: placeholderScreen('dashBoardVoucher'),
  dashBoardChangePassword: placeholderScreen('dashBoardChangePassword'),
  dashboardPassword: placeholderScreen('dashboardPassword'),
  dashboardWelcome: placeholderScreen('dashboardWelcome'),
  dashboardReprint: placeholderScreen('dashboardReprint'),
  dashboardActiveCurrentPassword: placeholderScreen('dashboardActiveCurrentPassword'),
  dashboardFingerPrint: placeholderScreen('dashboardFingerPrint'),
  webViewScreen: placeholderScreen('webViewScreen'),
} satisfies Screens;
