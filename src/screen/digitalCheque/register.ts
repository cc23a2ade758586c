import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

export const slices = {};

export const workers = {} satisfies Workers;

export const screens = {
  digitalChequeBook: placeholderScreen('digitalChequeBook'),
  registerDigitalCheque: placeholderScreen('registerDigitalCheque'),
  transferDigitalCheque: placeholderScreen('transferDigitalCheque'),
  digitalChequeCartable: placeholderScreen('digitalChequeCartable'),
  digitalChequeMyProfile: placeholderScreen('digitalChequeMyProfile'),
  chequeBookSheet: placeholderScreen('chequeBookSheet'),
  confirmDigitalCheque: placeholderScreen('confirmDigitalCheque'),
  operationCheque: placeholderScreen('operationCheque'),
  branchSelectorSheet: placeholderScreen('branchSelectorSheet'),
  allChequeBooks: placeholderScreen('allChequeBooks'),
  digitalChequeBookStatus: placeholderScreen('digitalChequeBookStatus'),
  digitalChequeBookRequests: placeholderScreen('digitalChequeBookRequests'),
} satisfies Screens;
