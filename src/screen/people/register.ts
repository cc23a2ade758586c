import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  StandingOrderList: placeholderSlice,
  peopleInformation: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  standingOrderList: placeholderScreen('standingOrderList'),
  detailsOfStandingOrder: placeholderScreen('detailsOfStandingOrder'),
  historyOfStandigOrder: placeholderScreen('historyOfStandigOrder'),
  cancelStandingOrder: placeholderScreen('cancelStandingOrder'),
  peopleList: placeholderScreen('peopleList'),
  peopleInformationList: placeholderScreen('peopleInformationList'),
  addPeopleBankItem: placeholderScreen('addPeopleBankItem'),
  addNewPeopleDes: placeholderScreen('addNewPeopleDes'),
} satisfies Screens;
