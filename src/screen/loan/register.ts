import type { Screens, Workers } from '../../state/register';
import { placeholderResetSlice, placeholderScreen } from '../placeholders';
import { loan } from './loan';
import { payLoan } from './payLoan';

export const slices = {
  loan,
  loan2: placeholderResetSlice,
  payLoan,
  facilities: placeholderResetSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  loanStatus: placeholderScreen('loanStatus'),
  loanAccInfo: placeholderScreen('loanAccInfo'),
  LoanStatusModal: placeholderScreen('LoanStatusModal'),
  loanConfirmScreen: placeholderScreen('loanConfirmScreen'),
  loanDest: placeholderScreen('loanDest'),
  payLoan: placeholderScreen('payLoan'),
  nonPresentFacilities: placeholderScreen('nonPresentFacilities'),
  facilityCalculators: placeholderScreen('facilityCalculators'),
  loanCreditCalculate: placeholderScreen('loanCreditCalculate'),
  morvakCalculator: placeholderScreen('morvakCalculator'),
  pelisaCalculator: placeholderScreen('pelisaCalculator'),
  loanSource: placeholderScreen('loanSource'),
  Screen: placeholderScreen('Screen'),
} satisfies Screens;
