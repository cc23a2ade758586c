import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';
import { CardiTransfer } from './CardiTransferSlice';
import { HesabiTransfer } from './HesabiTransferSlice';
import { RepetitiveState } from './RepetitiveStateSlice';
import { networkListeners } from './transferMoneyWorkers';

export const slices = {
  addNewDestinationAccountScreen: placeholderSlice,
  addNewDestinationCardScreen: placeholderSlice,
  addNewDestinationIbanScreen: placeholderSlice,
  HesabiTransfer,
  CardiTransfer,
  RepetitiveState,
  contactDestinationsList: placeholderSlice,
  addContactDestination: placeholderSlice,
};

export const workers = {
  transferMoney: networkListeners,
  picker: placeholderWorker,
} satisfies Workers;

export const screens = {
  confirmTransfer: placeholderScreen,
  transferScreen: placeholderScreen,

  addContactDestinationList: placeholderScreen,
  selectSourceAccount: placeholderScreen,
  selectDistAccount: placeholderScreen,
  selectSourceCard: placeholderScreen,
  AocLimitModal: placeholderScreen,
  sourceTransferPicker: placeholderScreen,
  destinationTransferPicker: placeholderScreen,
  SatnaPayaPolRules: placeholderScreen,
  selectDistCard: placeholderScreen,
  selectSourceHavale: placeholderScreen,
  selectDistHavale: placeholderScreen,
  addNewDistAccount: placeholderScreen,
  addNewDistCard: placeholderScreen,
  addNewDistIban: placeholderScreen,
  contactDestinationsList: placeholderScreen,
} satisfies Screens;
