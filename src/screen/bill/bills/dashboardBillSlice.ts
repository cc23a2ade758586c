/*
 * Holds the state of the mobile and city bill dialogues, and the actions that feed it. A wish to
 * look up a mobile number's bill changes nothing here by itself: the worker hears it, asks the
 * bank and answers with setCurrentMci, which fills currentMci. The other entries of the reducer
 * each replace one field.
 */
import type { SavedBill } from '@/api/answers/bills';
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('DASHBOARD_BILL');

/**
 * Exported because the registration of the worker listens for this very type.
 */
export const SAGAS_GET_PAY_AND_BILLID_FROM_MOBILE = name('SAGA_GET_PAY_AND_BILLID_FROM_MOBILE');
const SET_CURRENT_MCI = name('SET_CURRENT_MCI');
const SET_BILL_IS_REPETITIVE = name('SET_BILL_IS_REPETITIVE');

/** `aocNumber` is the paying card's or account's. */
export type MobileBillWish = { mobileNumber?: string; isCard: boolean; aocNumber: string };

type CurrentMci = { currentCard?: string; mobileNumber?: string; payId?: string; billId?: string };

/**
 * Where two types are given, the second is the one for workers: dispatching with { sagas: true }
 * sends it. The lookup needs that option, as no reducer entry here handles its plain type.
 */
export const dashboardBillActions = {
  setCurrentMci: actionCreator<CurrentMci>(SET_CURRENT_MCI, name('SAGA_SET_CURRENT_MCI')),
  getPayAndBillIdFromMobile: actionCreator<MobileBillWish>(
    name('GET_PAY_AND_BILLID_FROM_MOBILE'),
    SAGAS_GET_PAY_AND_BILLID_FROM_MOBILE,
  ),
  setBillIsRepetitive: actionCreator<boolean>(SET_BILL_IS_REPETITIVE),
};

/** The newer generation's state of the bill pages. No page reads it yet: theirs is `Bills`. */
export const dashboardBill = sliceReducer(
  {
    currentCityServices: {},
    currentBillTab: 'cityServices',
    currentMci: {} as CurrentMci,
    savedBills: [] as SavedBill[],
    showMciExtraInfoModal: false,
    showCityServicesExtraInfoModal: false,
    showMciConfirmTransactionModal: false,
    showCityServicesConfirmTransactionModal: false,
    billIsRepetitive: false,
  },
  {
    [name('SET_CURRENT_CITY_SERVICES')]: 'currentCityServices',
    [name('SET_CURRENT_BILL_TAB')]: 'currentBillTab',
    [SET_CURRENT_MCI]: 'currentMci',
    [name('SET_SAVED_BILLS')]: 'savedBills',
    [name('SHOW_MCI_EXTRA_INFO_MODAL')]: 'showMciExtraInfoModal',
    [name('SHOW_CITY_SERVICES_EXTRA_INFO_MODAL')]: 'showCityServicesExtraInfoModal',
    [name('SHOW_MCI_CONFIRM_TRANSACTION_MODAL')]: 'showMciConfirmTransactionModal',
    [name('SHOW_CITY_SERVICES_CONFIRM_TRANSACTION_MODAL')]: 'showCityServicesConfirmTransactionModal',
    [SET_BILL_IS_REPETITIVE]: 'billIsRepetitive',
  },
  { lasts: 'profile' },
);
