/*
 * Lists the state slices and the pages of the loan section for the app's registers.
 */
import type { Screens } from '@/state/register';
import { facilities } from './calculators/facilitiesSlice';
import { loan } from './loanSlice';
import { payLoan } from './payLoanSlice';

/**
 * The keys name the parts of the store: `usePayLoan` reads `state.payLoan`, so a renamed key
 * breaks it.
 */
export const slices = {
  loan,
  payLoan,
  facilities,
};

/**
 * The keys are the names used in `navigate`. Each page is imported when its function is called,
 * which keeps it out of the start-up.
 */
export const screens = {
  loanStatus: () => import('./status/LoanStatus'),
  loanAccInfo: () => import('./status/AccountInfo'),
  loanConfirmScreen: () => import('./pay/LoanConfirmScreen'),
  loanDest: () => import('./pay/LoanDest'),
  payLoan: () => import('./pay/PayLoan'),
  nonPresentFacilities: () => import('./calculators/NonPresentFacilities'),
  facilityCalculators: () => import('./calculators/FacilityCalculators'),
  loanCreditCalculate: () => import('./calculators/LoanCreditCalculate'),
  morvakCalculator: () => import('./calculators/MorvakCalculator'),
  pelisaCalculator: () => import('./calculators/PelisaCalculator'),
  loanSource: () => import('./pay/LoanSource'),
  Screen: () => import('./LoanScreen'),
} satisfies Screens;
