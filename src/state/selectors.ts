import { createSelector } from 'reselect';
import type { RootState } from '@/store';

/**
 * The older features' lists hold the items of every customer who has used the app since it started. An item's `uuid`
 * tells whose it is: that of a profile (`selectUUID`) or, for toll tags, people and conversations, of a login
 * (`selectUid`). Take it when a request starts, since the profile may have changed by the time of the answer. Their
 * slices name these lists in `keeps`, and pages read them through the selectors below only.
 */
export type Owned = { uuid: string };

/** By account or card number; null when the bank could not tell the balance. */
export type Balances = Record<string, number | null>;

/** Without cash machines and kiosks. */
export const selectBranches = createSelector(
  (state: RootState) => state.branches.list,
  (list) => list.filter(({ type }) => type === 1),
);

export const selectCId = ({ profile }: RootState) => profile.currentCustomer.commercialCustomerId ?? null;
export const selectUid = ({ profile }: RootState) => profile.currentCustomer.username || profile.loginName;
export const selectUUID = (state: RootState) => `${selectCId(state)}#${selectUid(state)}`;

/** Changes with the profile and at a logout, but not when the bank spells the customer's name otherwise. */
export const selectProfileKey = (state: RootState) => (selectUid(state) ? String(selectCId(state)) : '');

/** Also while the login is under way. */
export const selectUsername = (state: RootState) => selectUid(state) || state.user.username;

/** Whether the bank has told for whom the customer acts. It may give no username with it. */
export const selectKnowsProfile = ({ profile }: RootState) =>
  Object.values(profile.currentCustomer).some(Boolean);

/** While nobody has logged in, nothing belongs to anyone. */
export const selectOwner = (state: RootState) => selectUid(state) && selectUUID(state);

const ownedBy = <Item extends Owned>(owner: string | undefined, items: Item[]) =>
  owner && Array.isArray(items) ? items.filter(({ uuid }) => uuid === owner) : [];

type Select<Value> = (state: RootState) => Value;

const ofProfile = <Item extends Owned>(select: Select<Item[]>) =>
  createSelector([selectOwner, select], (owner, items) => ownedBy(owner, items));

const ofLogin = <Item extends Owned>(select: Select<Item[]>) =>
  createSelector([selectUid, select], (owner, items) => ownedBy(owner, items));

const withBalances = <Item extends Owned & { number: string }>(
  select: Select<Item[]>,
  selectBalances: Select<Balances>,
) =>
  createSelector([ofProfile(select), selectBalances], (items, balances) =>
    items.map((item) => ({ ...item, balance: balances[item.number] })),
  );

const accountBalances: Select<Balances> = (state) => state.accountsListScreen.accountBalances;
const cardBalances: Select<Balances> = (state) => state.cardsListScreen.cardBalances;

export const selectUserAccounts = withBalances(
  (state) => state.accountsListScreen.accountsList,
  accountBalances,
);
export const selectUserFilteredAccounts = withBalances(
  (state) => state.accountsListScreen.accountListFiltered,
  accountBalances,
);
export const selectUserCards = withBalances((state) => state.cardsListScreen.cardsList, cardBalances);
export const selectUserFilteredCards = withBalances(
  (state) => state.cardsListScreen.cardListFiltered,
  cardBalances,
);
export const selectUserHesabiSourceAccounts = withBalances(
  (state) => state.HesabiTransfer.accountSourceList,
  accountBalances,
);

export const selectUserHesabiDistList = createSelector(
  [ofProfile((state) => state.HesabiTransfer.accountDistList)],
  ([own]) => own ?? { uuid: '', acc: [], shaba: [] },
);

export const selectUserHavaleDestList = createSelector(
  [selectOwner, (state: RootState) => state.HavaleTransfer.havaleDists],
  (owner, { Accounts, TashilatiAccounts, TashilatiCards }) => ({
    Accounts: ownedBy(owner, Accounts),
    TashilatiAccounts: ownedBy(owner, TashilatiAccounts),
    TashilatiCards: ownedBy(owner, TashilatiCards),
  }),
);
export const selectUserStatementSourceList = createSelector(
  [selectOwner, (state: RootState) => state.statement.sourceList],
  (owner, { accounts, cards }) => ({ accounts: ownedBy(owner, accounts), cards: ownedBy(owner, cards) }),
);

export const selectUserCardDestList = ofProfile((state) => state.CardiTransfer.cardsList);
export const selectUserRepetetiveAccountTransactions = ofProfile(
  (state) => state.RepetitiveState.accTransfers,
);
export const selectUserRepetetiveBeynBankiTransactions = ofProfile(
  (state) => state.RepetitiveState.beyneBanki,
);
export const selectUserRepetetiveCardTransactions = ofProfile((state) => state.RepetitiveState.cardTransfers);
export const selectUserMyLoanList = ofProfile((state) => state.loan.myLoanList);
export const selectUserOtherLoanList = ofProfile((state) => state.loan.othersLoanList);
export const selectUserPayLoanDestTashilatiAccounts = ofProfile((state) => state.payLoan.TashilatiAccounts);
export const selectUserPayLoanDestTashilatiCards = ofProfile((state) => state.payLoan.TashilatiCards);
export const selectUserCardLessCashRepetetive = ofProfile((state) => state.newCardLessCash.list);
export const selectUserCardLessCashList = ofProfile((state) => state.cardLessCash.cardItems);
export const selectUserCardLessCashBills = selectUserCardLessCashList;
export const selectUserStandingOrderBills = ofProfile((state) => state.StandingOrderList.infoList);
export const selectUserEtcRepeatetiveList = ofProfile((state) => state.etc.repEtcList);
export const selectUserVoucherRepeatetiveCardList = ofProfile((state) => state.voucherRep.cardRepList);
export const selectUserVoucherRepeatetiveDirectList = ofProfile((state) => state.voucherRep.directRepList);
export const selectUserEventReportList = ofProfile((state) => state.report.list);

export const selectUserEtcList = ofLogin((state) => state.etc.etcList);
export const selectUserPeopleList = ofLogin((state) => state.peopleInformation.peopleList);
export const selectUserConversationList = ofLogin((state) => state.conversations.conversations);
