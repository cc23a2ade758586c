import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';
import { CardiTransfer } from './CardiTransfer';
import { HavaleTransfer } from './HavaleTransfer';
import { HesabiTransfer } from './HesabiTransfer';
import { RepetitiveState } from './RepetitiveState';

export const slices = {
  addNewDestinationAccountScreen: placeholderSlice,
  addNewDestinationCardScreen: placeholderSlice,
  addNewDestinationIbanScreen: placeholderSlice,
  HesabiTransfer,
  CardiTransfer,
  RepetitiveState,
  HavaleTransfer,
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
