/*
 * Registers the routes for choosing and adding sources and destinations, with `placeholderScreen`
 * behind each of them, and brings no state or workers.
 */
import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

/**
 * Empty, yet exported, so that the module has the same three parts as the dashboard's register.
 */
export const slices = {};

export const workers = {} satisfies Workers;

/**
 * `satisfies` checks the values without widening the keys, so the exact route names stay in the
 * type.
 */
export const screens = {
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
