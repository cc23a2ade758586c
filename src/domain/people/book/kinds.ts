/*
 * Gathers in one table all that differs between the kinds of destination: texts, picture and
 * number formats. Screens look a kind up in `looks` instead of branching on it. As the table is a
 * full record over `Kind`, a new kind does not compile until it has its look.
 */
import { displayFormatNumber, getBankInfo, getCardBankLogo } from '@/bank/bankDirectory';
import { addCardSeprator, toFaDigit } from '@/bank/digits';
import type { PictureName } from '@/commons/ui/Picture';
import type { TextKey } from '@/i18n';

export type Kind = 'account' | 'card' | 'iban' | 'etc';

/** A destination of a person. It is marked as a loan only on its way to the screen. */
export type Entry = { number: string; name: string; isLoan?: boolean };

type Look = {
  emptyText: TextKey;
  formHint: TextKey;
  /**
   * May give no picture, so the one who draws it must check.
   */
  picture: (number: string) => PictureName | null | undefined;
  inRow: (number: string) => string;
  /**
   * Takes bare digits and gives the text for an input, which may hold more than the digits.
   */
  inField: (digits: string) => string;
};

const asItIs = (digits: string) => digits;
const bankLogo = (number: string) => getBankInfo(number).image;

export const looks: Record<Kind, Look> = {
  account: {
    emptyText: 'PeopleInfo.thereIsNoAccount',
    formHint: 'PeopleInfo.pleaseEnterNewAccountInformation',
    picture: bankLogo,
    inRow: displayFormatNumber,
    inField: asItIs,
  },
  card: {
    emptyText: 'PeopleInfo.thereIsNoCard',
    formHint: 'PeopleInfo.pleaseEnterNewCardInformation',
    picture: getCardBankLogo,
    // The separators go in first, then the digits become Persian; `inField` leaves out the second
    // step.
    inRow: (number) => toFaDigit(addCardSeprator(number)),
    inField: addCardSeprator,
  },
  iban: {
    emptyText: 'PeopleInfo.thereIsNoIBAN',
    formHint: 'PeopleInfo.pleaseEnterNewIbanInformation',
    picture: bankLogo,
    inRow: displayFormatNumber,
    // Expects digits without the prefix: '12' becomes 'IR12', but 'IR12' would become 'IRIR12'.
    inField: (digits) => `IR${digits}`,
  },
  etc: {
    emptyText: 'PeopleInfo.thereIsNoETC',
    formHint: 'PeopleInfo.pleaseEnterNewETCInformation',
    // The same picture for each number, as no bank is looked up here.
    picture: () => 'etc_tag',
    inRow: displayFormatNumber,
    inField: asItIs,
  },
};

/** What a tab lists: the ordinary entries, then the loans. */
export const withLoans = <Item extends Entry>(entries?: Item[], loans?: Item[]): (Item & Entry)[] => [
  ...(entries ?? []),
  ...(loans ?? []).map((entry) => ({ ...entry, isLoan: true })),
];
