/*
 * Describes accounts, cards and IBANs to the one page that adds them: texts, length, display, and
 * the actions to inquire, save and hand on. The page's params run through most of these functions:
 * `type` picks the inquiry and the list of the book, while the flags pick which form receives the
 * result. `handOn` returns plain actions for the caller to dispatch, whereas `inquire` and `save`
 * return thunks that talk to the bank and resolve to the text of a failure or undefined.
 */
import { getBankName } from '@/bank/bankDirectory';
import type { destinationGroups } from '@/bank/contacts';
import { cardNumberIsLoan } from '@/bank/destinationKinds';
import { addCardSeprator } from '@/bank/digits';
import { DESTINATION_TYPE } from '@/domain/pickers/HavaleTransferSlice';
import { type DestinationType, pickerActions } from '@/domain/pickers/pickerSlice';
import { withBankName } from '@/domain/pickers/savedList';
import {
  type ChosenDestination,
  cardiTransferActions,
  selectAccountDist,
  selectDest,
  selectHavaleDist,
} from '@/domain/pickers/selections';
import type { TextKey } from '@/i18n';
import type { Action } from '@/state/sliceReducer';
import type { AppThunk, RootState } from '@/store';
import {
  addDestinationAccountActions,
  addDestinationCardActions,
  addDestinationIbanActions,
} from './addDestinationActions';
import type { AddState, Inquired } from './addDestinationSlice';

/** Whom the new destination is for; without a flag, a transfer. */
export type AddParams = {
  /** A standing order. */
  isMonazam: boolean;
  /** An instalment. */
  isLoan: boolean;
  /** The number is a loan's account. */
  isTashilati: boolean;
  type: 'account' | 'loanAccount' | 'card' | 'loanCard';
};
/**
 * Each flag may be missing, which counts as false.
 */
type Params = Partial<AddParams>;

/** All that tells the three pages apart. */
export type Kind = {
  group: `addNewDestination${'Account' | 'Card' | 'Iban'}Screen`;
  texts: Record<'title' | 'hint' | 'field' | 'saved', TextKey>;
  /**
   * Counts digits alone, without the separators or the "IR" that `write` adds.
   */
  digits: { min: number; max: number };
  /** The digits as the field shows them. */
  write: (digits: string) => string;
  /** The first line of the result. */
  heading: (result: Inquired) => string;
  /** The card's page has a scanner, and its result and switch stay while the next number is typed. */
  isCard?: boolean;
  /**
   * Each kind reads its own slice, so a result for a card never shows on the page for accounts.
   */
  select: (state: RootState) => AddState;
  clearData: () => Action;
  inquire: (digits: string, params: Params) => AppThunk<Promise<string | undefined>>;
  /** Where the destination book would hold the number. */
  bookList: (params: Params) => (typeof destinationGroups)[number];
  /** Makes it the destination of the form that has asked for one. */
  handOn: (result: Inquired, params: Params) => Action[];
  save: (result: Inquired, params: Params) => AppThunk<Promise<string | undefined>>;
};

/**
 * The owners' names go whole into `name`, with an empty family, since a record is built from one
 * text that may hold several people.
 */
const recordOf = (number: string, name: string): ChosenDestination => ({
  name,
  number,
  owner: { name, family: '' },
});

/**
 * The shape in which the picker keeps a choice. The number doubles as the key, and the type also
 * names the tab.
 */
const pick = (type: DestinationType, entity: ChosenDestination, isLoan = false) =>
  pickerActions.setSelectedTransferDestination({
    title: null,
    identityType: 'destination',
    loanType: null,
    key: entity.number,
    type,
    tabKey: type,
    isLoan,
    entity,
  });

/** Saved as a new person, who is named after the owners. */
const newPerson = ({ number, owners }: Inquired) => ({
  id: null,
  name: owners,
  number,
  nameFamily: owners,
  flag: 1,
});

export const account: Kind = {
  group: 'addNewDestinationAccountScreen',
  texts: {
    title: 'addNewDestinationAccountScreen.newAccountTarget',
    hint: 'addNewDestinationAccountScreen.enterTargetAccount',
    field: 'addNewDestinationAccountScreen.accountNumber',
    saved: 'addNewDestinationAccountScreen.thisAccountSaved',
  },
  digits: { min: 3, max: 22 },
  write: (digits) => digits,
  heading: ({ owners }) => owners,
  select: (state) => state.addNewDestinationAccountScreen,
  clearData: addDestinationAccountActions.clearData,
  inquire: (digits, { type }) => addDestinationAccountActions.getDestinationSummary(digits, type),
  // Goes by `type` and not by `isTashilati`, as the inquiry does, so a caller has to set the two
  // in agreement.
  bookList: ({ type }) => (type === 'loanAccount' ? 'loanAccountList' : 'accountList'),
  handOn({ number, owners }, { isMonazam, isLoan, isTashilati }) {
    // The bank's name is added for the form alone; `save` works from the result, so the saved
    // person is named after the owners without it.
    const record = recordOf(number, withBankName(owners, number));
    // Looked at before `isLoan`: with both flags set, the standing order gets the account.
    if (isMonazam)
      return [
        selectHavaleDist({ ...record, type: DESTINATION_TYPE[isTashilati ? 'loanAccount' : 'account'] }),
      ];
    // An instalment has one place for its destination. A transfer has two, the account selection
    // and the picker, and both are set so that they agree.
    return isLoan ? [selectDest(record)] : [selectAccountDist(record), pick('account', record, isTashilati)];
  },
  // Either flag marks the saved number as a loan's. `Boolean` turns missing flags into false, so
  // the field is sent in any case.
  save: (result, { isLoan, isTashilati }) =>
    addDestinationAccountActions.addDestinationAccount({
      ...newPerson(result),
      isLoan: Boolean(isLoan || isTashilati),
    }),
};

export const card: Kind = {
  group: 'addNewDestinationCardScreen',
  texts: {
    title: 'addNewDestinationCardScreen.newCardTarget',
    hint: 'addNewDestinationCardScreen.enterTargetCard',
    field: 'addNewDestinationCardScreen.cardNumber',
    saved: 'addNewDestinationAccountScreen.thisCardSaved',
  },
  digits: { min: 16, max: 19 },
  write: addCardSeprator,
  // The filter avoids a stray dash: bank "A" and owners "B" give "A-B", but without a bank it is
  // just "B".
  heading: ({ number, owners }) => [getBankName(number), owners].filter(Boolean).join('-'),
  isCard: true,
  select: (state) => state.addNewDestinationCardScreen,
  clearData: addDestinationCardActions.clearData,
  inquire: (digits, { type }) =>
    addDestinationCardActions.getCardDestinationSummary({ pan: '' }, digits, type),
  bookList: ({ type }) => (type === 'loanCard' ? 'loanCardList' : 'cardList'),
  // All three ways also set the card transfer's destination. Unlike for accounts, `isLoan` is
  // looked at first here, so it wins over `isMonazam`.
  handOn({ number, owners, owner }, { isMonazam, isLoan }) {
    const record = recordOf(number, withBankName(owners, number));
    const chosen = cardiTransferActions.selectCardDist(record);
    if (isLoan) return [selectDest(record), chosen];
    // The record has the owners in one text. Where the inquiry told first and family name apart,
    // the later spread puts that owner in its place; without one it changes nothing.
    if (isMonazam)
      return [
        selectHavaleDist({ ...record, ...(owner && { owner }), type: DESTINATION_TYPE.loanCard }),
        chosen,
      ];
    return [pick('card', record), chosen];
  },
  // A card can be marked as a loan's by its number alone, even if no flag was given. The field is
  // `IsLoan` here but `isLoan` for accounts, and as the body is typed as a plain object, the
  // compiler doesn't check the spelling.
  save: (result, { isLoan }) =>
    addDestinationCardActions.addDestinationCard({
      ...newPerson(result),
      IsLoan: Boolean(isLoan) || cardNumberIsLoan(result.number),
    }),
};

export const iban: Kind = {
  group: 'addNewDestinationIbanScreen',
  texts: {
    title: 'addNewDestinationIbanScreen.newIbanTarget',
    hint: 'addNewDestinationIbanScreen.enterTargetIban',
    field: 'addNewDestinationIbanScreen.iban',
    saved: 'addNewDestinationAccountScreen.thisIbanSaved',
  },
  digits: { min: 24, max: 24 },
  // The prefix is for show: digits and result are without it. An untouched field therefore already
  // reads "IR".
  write: (digits) => `IR${digits}`,
  heading: ({ owners }) => owners,
  select: (state) => state.addNewDestinationIbanScreen,
  clearData: addDestinationIbanActions.clearData,
  inquire: addDestinationIbanActions.getDestinationSummary,
  bookList: () => 'ibanList',
  // Takes no params, since an IBAN is handed to transfers alone. The name stays as the owners are,
  // without the bank's name that accounts and cards get.
  handOn({ number, owners }) {
    const record = recordOf(number, owners);
    return [pick('iban', record), selectAccountDist(record)];
  },
  // The result's number lacks its "IR", which the saved entry needs, so it is put back in both
  // name and number. The owners go into `nameFamily` alone, unlike in `newPerson`, where they are
  // the name as well.
  save: ({ number, owners }) =>
    addDestinationIbanActions.addDestinationIban({
      name: `IR${number}شبا `,
      number: `IR${number}`,
      nameFamily: owners,
    }),
};
