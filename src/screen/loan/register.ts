import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';
import { loan } from './loanSlice';
import { payLoan } from './payLoanSlice';

export const slices = {
  loan,
  payLoan,
  facilities: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  loanStatus: placeholderScreen,
  loanAccInfo: placeholderScreen,
  loanConfirmScreen: placeholderScreen,
  loanDest: placeholderScreen,
  payLoan: placeholderScreen,
  nonPresentFacilities: placeholderScreen,
  facilityCalculators: placeholderScreen,
  loanCreditCalculate: placeholderScreen,
  morvakCalculator: placeholderScreen,
  pelisaCalculator: placeholderScreen,
  loanSource: placeholderScreen,
  Screen: placeholderScreen,
} satisfies Screens;
