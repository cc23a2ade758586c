import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';
import { peopleInformation } from './peopleInformation';
import { StandingOrderList } from './StandingOrderList';

export const slices = {
  StandingOrderList,
  peopleInformation,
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
