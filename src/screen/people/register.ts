import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';
import { peopleInformation } from './peopleInformationSlice';
import { StandingOrderList } from './StandingOrderListSlice';

export const slices = {
  StandingOrderList,
  peopleInformation,
};

export const workers = {} satisfies Workers;

export const screens = {
  standingOrderList: placeholderScreen,
  detailsOfStandingOrder: placeholderScreen,
  historyOfStandigOrder: placeholderScreen,
  cancelStandingOrder: placeholderScreen,
  peopleList: placeholderScreen,
  peopleInformationList: placeholderScreen,
  addPeopleBankItem: placeholderScreen,
  addNewPeopleDes: placeholderScreen,
} satisfies Screens;
