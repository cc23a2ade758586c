/*
 * Gathers what the dashboard adds to the app: reducers for the store, a worker for the list of
 * public services, and a loader for each screen. The reducers are imported at once, while the
 * screens and the worker's saga stand behind dynamic imports that run when they are called. The
 * keys of `slices` and `screens` are names that other code uses as plain strings, so a key and its
 * users change together.
 */
import type { Screens, Workers } from '@/state/register';
import { virtualCounterReducer, virtualCounterTypes } from '@/state/slices/virtualCounter';
import { lazyWorker, watchLatest } from '@/state/workers';
import { dashboardPayBill } from './cardMode/bill/dashboardPayBillSlice';
import { dashboardVoucher } from './cardMode/charge/dashboardVoucherSlice';
import { dashboardPeopleInformation } from './cardMode/people/dashboardPeopleSlice';
import { dashboardReprint } from './history/dashboardReprintSlice';

/**
 * Each key is the slice's place in the state: the history is read as `dashboardReprint.list` and
 * the public services as `virtualCounter.eCounterPublicServices`. Renaming a key moves the state
 * away from its selectors.
 */
export const slices = {
  dashboardVoucher,
  dashboardPeopleInformation,
  dashboardReprint,
  dashboardPayBill,
  virtualCounter: virtualCounterReducer,
};

/**
 * The second argument names the export to take from the loaded module, so it must stay equal to
 * the name of the generator in `eCounterSagas`.
 */
const loadEcounterPublicServices = lazyWorker(
  () => import('./web/eCounterSagas'),
  'loadEcounterPublicServices',
);

export const workers = {
  *virtualCounter() {
    // The saga is tied to this action type alone. Its module isn't imported statically here, which
    // keeps it out of the code that registering needs.
    yield watchLatest(virtualCounterTypes.SAGAS_ECOUNTER_GET_PUBLIC_SERVICES, loadEcounterPublicServices);
  },
} satisfies Workers;

/**
 * The keys are route names as `navigate` receives them, for example 'webViewScreen' from the tiles
 * of `PublicServices`. `satisfies` checks every loader and still keeps the exact names in the
 * type.
 */
export const screens = {
  virtualCounter: () => import('./home/VirtualCounter'),
  eCounter: () => import('./web/ECounter'),
  dashboardScreen: () => import('./home/DashboardScreen'),
  addNewDashboardCard: () => import('./editor/AddNewDashboardCard'),
  dashboardLogin: () => import('./gate/LoginDashboard'),
  // Route names are case-sensitive: this one has a capital B, while the slice above is
  // `dashboardVoucher`.
  dashBoardVoucher: () => import('./cardMode/charge/Voucher'),
  dashBoardChangePassword: () => import('./gate/DashBoardChangePassword'),
  dashboardPassword: () => import('./gate/DashBoardPassword'),
  dashboardWelcome: () => import('./gate/Welcome'),
  dashboardReprint: () => import('./history/DashboardReprint'),
  dashboardActiveCurrentPassword: () => import('./gate/ActiveCurrentPassword'),
  dashboardFingerPrint: () => import('./gate/DashboardActiveFingerPrint'),
  webViewScreen: () => import('./web/WebViewScreean'),

  dashboardBill: () => import('./cardMode/bill/DashboardBillPayment'),
  dashboardConfirmBillPayment: () => import('./cardMode/bill/DashboardConfirmBillPayment'),
  // Four folders have a module called `ConfirmScreen`: charge, etc, transfer and investment. Only
  // the key and the path tell them apart.
  dashboardConfirmVoucher: () => import('./cardMode/charge/ConfirmScreen'),
  dashboardETCCharge: () => import('./cardMode/etc/Charge'),
  dashboardEtcConfirm: () => import('./cardMode/etc/ConfirmScreen'),
  dashboardPeopleList: () => import('./cardMode/people/PeopleList'),
  dashboardAddPeopleToDestinationList: () => import('./cardMode/people/AddNewPeopleDes'),
  dashboardPeopleDestination: () => import('./cardMode/people/PeopleInformation'),
  dashboardAddPeopleBankItem: () => import('./cardMode/people/AddPeopleBankItem'),
  dashboardCardTransfer: () => import('./cardMode/transfer/CardTransfer'),
  dashboardBalance: () => import('./cardMode/balance/Balance'),
  dashboardCardDestList: () => import('./cardMode/transfer/CardDestSelector'),
  dashboardSavedBills: () => import('./cardMode/bill/DashboardSavedBills'),
  dashboardCardConfirm: () => import('./cardMode/transfer/ConfirmScreen'),
  dashBoardCardLoanSelector: () => import('./cardMode/loan/CardLoanSelector'),
  dashboardLoan: () => import('./cardMode/loan/PayLoan'),
  dashboardConfirmLoan: () => import('./cardMode/loan/LoanConfirmScreen'),
  dashboardEtcTagSelector: () => import('./cardMode/etc/TagSelector'),
  dashBoardAddNewDestCard: () => import('./cardMode/transfer/AddNewDestCard'),
  dashboardPeopleDestList: () => import('./cardMode/people/PeopleDestList'),
  // The investment routes begin with `dashbaoard`, and a caller has to write them exactly so.
  dashbaoardInvestmentTerms: () => import('./cardMode/investment/InvestmentTerms'),
  dashbaoardPreRegistration: () => import('./cardMode/investment/PreRegistration'),
  dashbaoardInfoCompletion: () => import('./cardMode/investment/InfoCompletion'),
  dashbaoardInvestmentPayment: () => import('./cardMode/investment/InvestmentPayment'),
  dashbaoardInvestmentConfirm: () => import('./cardMode/investment/ConfirmScreen'),
} satisfies Screens;
