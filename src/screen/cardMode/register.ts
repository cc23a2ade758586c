import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

export const slices = {};

export const workers = {} satisfies Workers;

export const screens = {
  dashboardBill: placeholderScreen('dashboardBill'),
  dashboardConfirmBillPayment: placeholderScreen('dashboardConfirmBillPayment'),
  dashboardConfirmVoucher: placeholderScreen('dashboardConfirmVoucher'),
  dashboardETCCharge: placeholderScreen('dashboardETCCharge'),
  dashboardEtcConfirm: placeholderScreen('dashboardEtcConfirm'),
  dashboardPeopleList: placeholderScreen('dashboardPeopleList'),
  dashboardAddPeopleToDestinationList: placeholderScreen('dashboardAddPeopleToDestinationList'),
  dashboardPeopleDestination: placeholderScreen('dashboardPeopleDestination'),
  dashboardAddPeopleBankItem: placeholderScreen('dashboardAddPeopleBankItem'),
  dashboardCardTransfer: placeholderScreen('dashboardCardTransfer'),
  dashboardBalance: placeholderScreen('dashboardBalance'),
  dashboardCardDestList: placeholderScreen('dashboardCardDestList'),
  dashboardSavedBills: placeholderScreen('dashboardSavedBills'),
  dashboardCardConfirm: placeholderScreen('dashboardCardConfirm'),
  dashBoardCardLoanSelector: placeholderScreen('dashBoardCardLoanSelector'),
  dashboardLoan: placeholderScreen('dashboardLoan'),
  dashboardConfirmLoan: placeholderScreen('dashboardConfirmLoan'),
  dashboardEtcTagSelector: placeholderScreen('dashboardEtcTagSelector'),
  dashBoardAddNewDestCard: placeholderScreen('dashBoardAddNewDestCard'),
  dashboardPeopleDestList: placeholderScreen('dashboardPeopleDestList'),
  dashbaoardInvestmentTerms: placeholderScreen('dashbaoardInvestmentTerms'),
  dashbaoardPreRegistration: placeholderScreen('dashbaoardPreRegistration'),
  dashbaoardInfoCompletion: placeholderScreen('dashbaoardInfoCompletion'),
  dashbaoardInvestmentPayment: placeholderScreen('dashbaoardInvestmentPayment'),
  dashbaoardInvestmentConfirm: placeholderScreen('dashbaoardInvestmentConfirm'),
} satisfies Screens;
