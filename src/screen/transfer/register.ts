import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';

export const slices = {
  addNewDestinationAccountScreen: placeholderSlice,
  addNewDestinationCardScreen: placeholderSlice,
  addNewDestinationIbanScreen: placeholderSlice,
  HesabiTransfer: placeholderSlice,
  CardiTransfer: placeholderSlice,
  RepetitiveState: placeholderSlice,
  HavaleTransfer: placeholderSlice,
  contactDestinationsList: placeholderSlice,
  addContactDestination: placeholderSlice,
  picker: placeholderResetSlice,
  transferMoney: placeholderResetSlice,
};

export const workers = {
  transferMoney: placeholderWorker,
  picker: placeholderWorker,
} satisfies Workers;

export const screens = {
  confirmTransfer: placeholderScreen('confirmTransfer'),
  transferScreen: placeholderScreen('transferScreen'),
} satisfies Screens;
