/*
 * Registers the page names of this part, each leading to the same `placeholderScreen`. It adds no
 * slices and no workers, so opening one of these pages starts nothing from here.
 */
import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

export const slices = {};

export const workers = {} satisfies Workers;

/**
 * The keys are the page names and have to match exactly, including the differing spellings
 * `dashboard`, `dashBoard` and `dashbaoard`. `satisfies` checks the shape but keeps the literal
 * keys in the type.
 */
export const screens = {
  dashboardBill: placeholderScreen,
  dashboardConfirmBillPayment: placeholderScreen,
  dashboardConfirmVoucher: placeholderScreen,
  dashboardETCCharge: placeholderScreen,
  dashboardEtcConfirm: placeholderScreen,
  dashboardPeopleList: placeholderScreen,
  dashboardAddPeopleToDestinationList: placeholderScreen,
  dashboardPeopleDestination: placeholderScreen,
  dashboardAddPeopleBankItem: placeholderScreen,
  dashboardCardTransfer: placeholderScreen,
  dashboardBalance: placeholderScreen,
  dashboardCardDestList: placeholderScreen,
  dashboardSavedBills: placeholderScreen,
  dashboardCardConfirm: placeholderScreen,
  dashBoardCardLoanSelector: placeholderScreen,
  dashboardLoan: placeholderScreen,
  dashboardConfirmLoan: placeholderScreen,
  dashboardEtcTagSelector: placeholderScreen,
  dashBoardAddNewDestCard: placeholderScreen,
  dashboardPeopleDestList: placeholderScreen,
  dashbaoardInvestmentTerms: placeholderScreen,
  dashbaoardPreRegistration: placeholderScreen,
  dashbaoardInfoCompletion: placeholderScreen,
  dashbaoardInvestmentPayment: placeholderScreen,
  dashbaoardInvestmentConfirm: placeholderScreen,
} satisfies Screens;
