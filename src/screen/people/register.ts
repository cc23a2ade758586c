/*
 * Ties the reducers and pages of this area to the names by which state and navigation address
 * them.
 */
import type { Screens } from '@/state/register';
import { peopleInformation } from './book/peopleInformationSlice';
import { StandingOrderList } from './standingOrders/StandingOrderListSlice';

/**
 * `StandingOrderList` must keep its key: the list's actions read `getState().StandingOrderList`.
 */
export const slices = {
  StandingOrderList,
  peopleInformation,
};

/**
 * The imports sit inside functions, so a page's module is loaded when its function is called.
 */
export const screens = {
  standingOrderList: () => import('./standingOrders/StandingOrderList'),
  detailsOfStandingOrder: () => import('./standingOrders/StandingOrderDetails'),
  historyOfStandigOrder: () => import('./standingOrders/HistoryOfStandigOrder'),
  cancelStandingOrder: () => import('./standingOrders/CancelStandingOrder'),
  peopleList: () => import('./book/PeopleList'),
  peopleInformationList: () => import('./book/PeopleInformation'),
  addPeopleBankItem: () => import('./book/AddPeopleBankItem'),
  addNewPeopleDes: () => import('./book/AddNewPeopleDes'),
} satisfies Screens;
