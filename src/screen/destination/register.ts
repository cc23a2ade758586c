import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

export const slices = {};

export const workers = {} satisfies Workers;

export const screens = {
  addContactDestinationList: placeholderScreen('addContactDestinationList'),
  selectSourceAccount: placeholderScreen('selectSourceAccount'),
  selectDistAccount: placeholderScreen('selectDistAccount'),
  selectSourceCard: placeholderScreen('selectSourceCard'),
  AocLimitModal: placeholderScreen('AocLimitModal'),
  sourceTransferPicker: placeholderScreen('sourceTransferPicker'),
  destinationTransferPicker: placeholderScreen('destinationTransferPicker'),
  SatnaPayaPolRules: placeholderScreen('SatnaPayaPolRules'),
  selectDistCard: placeholderScreen('selectDistCard'),
  selectSourceHavale: placeholderScreen('selectSourceHavale'),
  selectDistHavale: placeholderScreen('selectDistHavale'),
  addNewDistAccount: placeholderScreen('addNewDistAccount'),
  addNewDistCard: placeholderScreen('addNewDistCard'),
  addNewDistIban: placeholderScreen('addNewDistIban'),
  contactDestinationsList: placeholderScreen('contactDestinationsList'),
} satisfies Screens;
