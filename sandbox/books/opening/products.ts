/*
 * Holds the account products a customer can open, prices an opening, and writes the new account
 * and its card into the books. feesOf adds up what a product costs, createAccount turns it into an
 * account, and issueCard ties a card to an account by its number. Both writers push a row and
 * return the app's answer, but neither checks its arguments nor moves money.
 */
import { randomInt } from 'node:crypto';
import type { AccountProfile, NewAccount, NewCard } from '@/api/answers/openAccount';
import type { Bank } from '../../bank';
import { dateText } from '../../dates';
import { ibanOf, isCardNumber, OWN_CARDS } from '../../numbers';
import { sealed } from '../../secrets';
import { type Account, accounts, PIN } from '../accounts';
import { newId } from '../book';
import { cards, PIN2 } from '../cards';

/** What the bank itself takes for an opening, and the greatest first deposit. */
export const OPENING = { fee: 150_000, maxAmount: 500_000_000 };

type Product = { kind: Account['kind']; profile: AccountProfile };

/**
 * Amounts may be numbers or digit strings, as the savings product shows, so adding them with a
 * plain + could join texts.
 */
export const products: Product[] = [
  {
    kind: 'deposit',
    profile: {
      accountProfileName: 'سپرده کوتاه‌مدت',
      productCode: '2001',
      pcardProductCode: '61',
      openingMinBalance: 1_000_000,
      accountOpeningFee: 50_000,
      stampFee: 10_000,
      cardIssuanceFee: 120_000,
      inquiryFee: 25_000,
      interestCalcRate: 5,
      accountUsages: [{ accountUsageId: 1 }],
    },
  },
  {
    kind: 'savings',
    profile: {
      accountProfileName: 'قرض‌الحسنه پس‌انداز',
      productCode: '3001',
      pcardProductCode: '62',
      openingMinBalance: '500000',
      accountOpeningFee: '30000',
      stampFee: '10000',
      cardIssuanceFee: '120000',
      inquiryFee: '25000',
      interestCalcRate: 0,
      accountUsages: [{ accountUsageId: 2 }],
    },
  },
  {
    kind: 'deposit',
    profile: {
      accountProfileName: 'سپرده کوتاه‌مدت ویژه',
      productCode: '2002',
      pcardProductCode: '61',
      openingMinBalance: 10_000_000,
      accountOpeningFee: 0,
      stampFee: 10_000,
      cardIssuanceFee: 120_000,
      inquiryFee: 25_000,
      interestCalcRate: 12,
      accountUsages: [{ accountUsageId: 1 }, { accountUsageId: 3 }],
    },
  },
];

/**
 * BigInt takes both styles of amount, but throws on a fraction or a text with commas. Savings with
 * a card: 30,000 + 10,000 + 25,000 + 120,000 + 150,000 = 335,000; without it, 215,000.
 */
export const feesOf = ({ profile }: Product, getCard: boolean) =>
  [
    profile.accountOpeningFee,
    profile.stampFee,
    profile.inquiryFee,
    getCard ? profile.cardIssuanceFee : 0,
    OPENING.fee,
  ].reduce<bigint>((sum, fee) => sum + BigInt(fee), 0n);

/** The new account's receipt. Bringing `deposit` there is the caller's work. */
export function createAccount(bank: Bank, holder: number, { kind, profile }: Product, deposit: bigint) {
  const id = newId(bank);
  // Products 2001 and 2002 share the prefix 200, so only the id keeps their numbers apart: id 1234
  // gives 2001234.
  const number = `${profile.productCode.slice(0, 3)}${id}`;
  const openedAt = bank.now().toISOString();
  const name = profile.accountProfileName;
  accounts(bank).push({
    id,
    holder,
    number,
    kind,
    name,
    passwordType: 3,
    pin: sealed(number, PIN),
    openedAt,
  });
  return {
    createAccountRseult: { accountNo: number, accountIBAN: ibanOf(number), balance: String(deposit) },
    dateTime: openedAt,
    requestNumber: String(newId(bank)),
  } satisfies NewAccount;
}

const FIVE_YEARS = 5 * 365 * 24 * 3600_000;

export function issueCard(bank: Bank, holder: number, account: string) {
  const id = newId(bank);
  // The candidates differ only in their last digit; the first that isCardNumber accepts becomes
  // the number.
  const [number] = [...'0123456789'].map((check) => `${OWN_CARDS}20${id}${check}`).filter(isCardNumber);
  const ExpiryDate = new Date(bank.now().getTime() + FIVE_YEARS).toISOString();
  // Keeps the year's last two digits and the month: the text 1409/04/18 would give 0904.
  const expiry = dateText(ExpiryDate, 'fa').slice(2, 7).replace('/', '');
  // The upper bound is exclusive, so this gives 100 to 999, three digits each time.
  const cvv2 = String(randomInt(100, 1000));
  cards(bank).push({ id, holder, number, kind: 'debit', account, pin2: sealed(number, PIN2), cvv2, expiry });
  return {
    finalResult: [
      '0',
      { CardNumber: number, ExpiryDate, ReferenceNumber: String(newId(bank)) },
      'کارت با موفقیت صادر شد',
    ],
    cvv2,
    accountNumber: account,
  } satisfies NewCard;
}
