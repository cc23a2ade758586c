/*
 * Lists what the transfer pages add to the app: their state slices, their background workers and
 * their screens. The screens are functions around import(), so a page's module is loaded when its
 * function is called and not together with this list.
 */
import type { Screens, Workers } from '@/state/register';
import { contactDestinationsList } from './contacts/contactDestinationsListSlice';
import {
  addNewDestinationAccountScreen,
  addNewDestinationCardScreen,
  addNewDestinationIbanScreen,
} from './older/add/addDestinationSlice';
import { networkListeners as pickerWorkers } from './picker/workers';
import { RepetitiveState } from './repeat/RepetitiveStateSlice';
import { networkListeners } from './transferMoneyWorkers';

/**
 * The keys are the names under which the state is read, as in `({ RepetitiveState }) =>
 * RepetitiveState.deleteLoading`, so renaming one means changing its selectors too.
 */
export const slices = {
  addNewDestinationAccountScreen,
  addNewDestinationCardScreen,
  addNewDestinationIbanScreen,
  RepetitiveState,
  contactDestinationsList,
};

export const workers = {
  transferMoney: networkListeners,
  picker: pickerWorkers,
} satisfies Workers;

/**
 * The keys are the page names used for opening and for PageProps, as in
 * PageProps<'confirmTransfer'>. `satisfies` checks the shape and still keeps these exact names in
 * the type.
 */
export const screens = {
  confirmTransfer: () => import('./repeat/ConfirmScreen'),
  transferScreen: () => import('./TransferScreen'),

  addContactDestinationList: () => import('./contacts/AddContactDestinationList'),
  selectSourceAccount: () => import('./older/SelectSourceAcc'),
  selectDistAccount: () => import('./older/SelectDistAcc'),
  selectSourceCard: () => import('./older/SelectSourceCard'),
  AocLimitModal: () => import('./smart/AocLimitModal'),
  sourceTransferPicker: () => import('./picker/SourcePicker'),
  destinationTransferPicker: () => import('./picker/DestinationPicker'),
  SatnaPayaPolRules: () => import('./smart/SatnaPayaPolRules'),
  selectDistCard: () => import('./older/SelectDistCard'),
  selectSourceHavale: () => import('./older/SelectSourceHavale'),
  selectDistHavale: () => import('./older/SelectDistHavale'),
  addNewDistAccount: () => import('./older/add/AddNewDestinationAccountScreen'),
  addNewDistCard: () => import('./older/add/AddNewDestinationCard'),
  addNewDistIban: () => import('./older/add/AddNewDestinationIbanScreen'),
  contactDestinationsList: () => import('./contacts/ContactDestinationsListScreen'),
} satisfies Screens;
