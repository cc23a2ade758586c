/*
 * Registers the routes of the digital cheque, all of them leading to `placeholderScreen`, and adds
 * neither reducers nor workers.
 */
import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

export const slices = {};

export const workers = {} satisfies Workers;

/**
 * The keys are the route names that `navigate` takes, so renaming one means changing its callers
 * too.
 */
export const screens = {
  digitalChequeBook: placeholderScreen,
  registerDigitalCheque: placeholderScreen,
  transferDigitalCheque: placeholderScreen,
  digitalChequeCartable: placeholderScreen,
  digitalChequeMyProfile: placeholderScreen,
  chequeBookSheet: placeholderScreen,
  confirmDigitalCheque: placeholderScreen,
  operationCheque: placeholderScreen,
  branchSelectorSheet: placeholderScreen,
  allChequeBooks: placeholderScreen,
  digitalChequeBookStatus: placeholderScreen,
  digitalChequeBookRequests: placeholderScreen,
} satisfies Screens;
