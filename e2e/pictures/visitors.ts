/*
 * Sets out the kinds of user for whom pages are pictured: the page names each one sees, the steps
 * that bring a new page to the right state, and the route to go back to between pictures. The
 * first visitor whose pattern fits gets the page, so the order of the record carries meaning.
 * Narrow patterns stand before wider ones, and the customer, who fits any name, has to stay last.
 */
import type { RouteName } from '@/state/routes';
import { logIn } from '../browser';
import { OWN_CARD, typeCard } from '../counter';
import { allowSms, resumeBy } from '../opening';
import { newer, open, type Step, tap } from './steps';
import { fillCounterLists } from './ways/counter';

/**
 * The pattern is tested on the whole picture name, with the part after the dot. So
 * "accountList.profiles" goes to the signer and plain "accountList" to the customer, just as
 * "openAccountPayment" stops at the applicant who has yet to pay.
 */
export type Visitor = { sees: RegExp; arrival: Step[]; home: RouteName };

const atHome: Step = (page) => page.getByRole('button', { name: /^(سپرده|Accounts)$/ }).waitFor();
/**
 * Waiting for the home page comes last, so that no picture is begun while the log-in is still
 * under way.
 */
const asDemo: Step[] = [(page) => logIn(page, 'demo'), allowSms, tap(/^(تایید|Confirm|Submit|Ok)$/i), atHome];
/**
 * Shared by the guest and the regular, who goes on from here to fill the lists; a change affects
 * both.
 */
const atCounter: Step[] = [
  open('virtualCounter'),
  open('addNewDashboardCard'),
  (page) => typeCard(page, OWN_CARD),
];

/** A page is shown to the first of these who sees it. */
export const visitors: Record<string, Visitor> = {
  newcomer: {
    sees: /^(login|register|openAccount(|TransitionCode|PhoneConfirmation))$/,
    arrival: [],
    home: 'login',
  },
  'applicant who has yet to pay': {
    sees: /^openAccountPayment/,
    arrival: [open('openAccount'), (page) => resumeBy(page, '700005', '0034567895')],
    home: 'openAccountStep',
  },
  applicant: {
    sees: /^openAccount/,
    arrival: [open('openAccount'), (page) => resumeBy(page, '700007', '0034567895')],
    home: 'openAccountStep',
  },
  'regular at the counter': {
    sees: /^dash.*(People(List|Dest)|DestList|Selector|SavedBills|Reprint|Card(Transfer|Confirm)|boardLoan)/,
    arrival: [...atCounter, ...fillCounterLists],
    home: 'login',
  },
  guest: {
    sees: /^(dash|addNewDashboardCard|virtualCounter|eCounter|webViewScreen)/,
    arrival: atCounter,
    home: 'login',
  },
  signer: {
    sees: /^(cartable|chequeCartable|chequeSign|workflow|batchDetails|accountList\.profiles)/,
    arrival: [
      (page) => logIn(page, 'company'),
      atHome,
      tap(newer.common.profile),
      tap('شرکت پارس‌نگار', 'radio'),
    ],
    home: 'accountList',
  },
  // What is chosen in the transfer form stays, and would narrow the pickers of other pages.
  payer: {
    sees: /^(transferScreen|TransactionResultModal|SatnaPayaPolRules|AocLimitModal|LoanStatusModal)/,
    arrival: asDemo,
    home: 'accountList',
  },
  customer: { sees: /./, arrival: asDemo, home: 'accountList' },
};
