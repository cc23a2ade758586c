/*
 * Describes the requests for the customer's accounts and cards, their balances and limits, and the
 * lists from which a source or destination is picked. Nothing is sent here: each row only returns
 * a method, a path and a query. The account and card pickers go through two helpers with fixed
 * paths, so their rows differ just in the filters and in the order of these. `isMine` parts the
 * customer's own entries from saved ones.
 */
import type { AccountDetails, Accounts, Balance, Limits } from '../answers/accounts';
import type { Cards } from '../answers/cards';
import type { PickerPeople } from '../answers/destinations';
import { digits, get, type Id, LANG, post, type Query, type Session } from '../rows';

/**
 * Adds nothing to the query and sorts nothing; a row lists its filters in the order in which they
 * go out.
 */
const pickAccount = (...query: Query) => get<PickerPeople>('AocPicker/GetAccounts', ...query);
const pickCard = (...query: Query) => get<PickerPeople>('AocPicker/GetCards', ...query);
/**
 * `as const` keeps this a pair of name and value; without it the type would widen to an array that
 * `Query` refuses.
 */
const noBalance = ['avoidGetBalance', true] as const;
const forService = (name: string) => ['serviceName', digits(name)] as const;

export const accountRows = {
  // The one row here that needs the session. For the personal profile `cId` is null, and the
  // parameter is still sent, written "null".
  getAccountsList: () => (session: Session) =>
    get<Accounts>('AccountList/GetAccounts', ['commercialCustomerId', session.cId], LANG),
  /** The same list; here the headers alone name the company. */
  getUserAccounts: () => get<Accounts>('AccountList/GetAccounts', LANG),
  getAccountDetails: (AccountNumber: string) =>
    post<AccountDetails>('Account/GetInfo', { AccountNumber }, LANG),
  getCardsList: () => get<Cards>('CardList/GetCards', LANG),
  getBalanceCards: (userCardId: Id) =>
    get<Balance>('CardList/GetCardBalance', ['userCardId', userCardId], LANG),
  getBalanceAccs: (userAccountId: Id) =>
    get<Balance>('Account/GetBalance', ['userAccountId', userAccountId], LANG),
  // The number may be an account's or a card's, and `isCard` tells the bank which; nothing checks
  // that the two agree.
  getCardAccountLimits: (number: string, serviceType: string, isCard: boolean) =>
    get<Limits>(
      'Limits/GetAccountOrCardLimits',
      ['accountOrCardNumber', digits(number)],
      ['serviceType', serviceType],
      ['isCard', isCard],
      LANG,
    ),

  // The customer's own accounts and cards, for payments and statements.
  getAccountSourceList: (service: string) =>
    pickAccount(['isMine', true], ['avoidGetBalance', false], forService(service), LANG),
  // Without `isCard` it asks for accounts. Only the card branch asks to skip the balances, and
  // neither branch sends the language.
  getStatementSourceList: (service: string, isCard?: boolean) =>
    isCard
      ? pickCard(noBalance, ['isMine', true], ['showAllTypes', true], forService(service))
      : pickAccount(['isMine', true], forService(service)),

  // Those of others that the customer has saved as destinations.
  getAccountDistList: (service: string) =>
    pickAccount(
      ['isMine', false],
      noBalance,
      ['isDeposit', true],
      ['isCurrent', true],
      ['isLoan', false],
      ['avoidLoadBonRefahi', true],
      forService(service),
      LANG,
    ),
  // One argument turns four filters: with `isLoan` true, deposit, current and `avoidLoadBonRefahi`
  // go out false and loan true; by default it is the other way round. No service is named here.
  getAccountHavaleDistList: (isLoan = false) =>
    pickAccount(
      ['isMine', false],
      ['isDeposit', !isLoan],
      ['isCurrent', !isLoan],
      ['isLoan', isLoan],
      ['avoidLoadBonRefahi', !isLoan],
      LANG,
      noBalance,
    ),
  // Filters like `getAccountHavaleDistList(true)`, but in another order and without
  // `avoidLoadBonRefahi`, so neither can stand in for the other without changing the query.
  getAccountLoanDistList: () =>
    pickAccount(
      noBalance,
      ['isCurrent', false],
      ['isDeposit', false],
      ['isLoan', true],
      ['isMine', false],
      LANG,
    ),
  getCardDistList: (service: string) =>
    pickCard(
      ['isMine', false],
      ['showAllTypes', true],
      ['avoidLoadBonRefahi', true],
      noBalance,
      forService(service),
      LANG,
    ),
  getCardHavaleDistList: (service: string) =>
    pickCard(['isMine', false], noBalance, ['isLoan', true], forService(service), LANG, noBalance),
  getCardLoanDistList: () => pickCard(['isMine', false], noBalance, ['isLoan', true], LANG),
  getSHABADistList: () => get<PickerPeople>('IbanPicker/GetIbans', LANG),
};
