/*
 * Builds account openings that stopped at different states, each by running the steps up to its
 * state. From state 4 the person is enrolled and has an identity, from 7 the account exists and
 * the deposit is booked, and at 8 the card is issued. These steps write to the books of people and
 * transactions as well as to the opening, so each run books its deposits anew.
 */
import type { Bank } from '../../bank';
import { dateText } from '../../dates';
import { newId } from '../book';
import { branchesIn } from '../branches';
import { house } from '../house';
import { transactions } from '../transactions';
import { applicantOf, type Citizen, enrol, newcomers } from './applicants';
import type { Opening } from './openings';
import { createAccount, issueCard, products } from './products';

const DEPOSIT = 2_000_000n;

/**
 * Called for the half-way newcomer only, as state 3 has no identity yet; the Latin names are fixed
 * and fit nobody else.
 */
function identityOf(bank: Bank, citizen: Citizen) {
  const { customerCode } = enrol(bank, citizen);
  const { fName, lName, fatherName, sexType, issuanceNumber } = applicantOf(bank, citizen);
  const [branch] = branchesIn('fa');
  return {
    faName: fName,
    faLastName: lName,
    fatherName,
    gender: sexType,
    latinFName: 'Bahram',
    latinLName: 'Sharifi',
    legalId: issuanceNumber,
    customerCode,
    iDissueOfficeName: 'تهران',
    docDeliveryBranchBranchCode: branch.branchCode,
    docDeliveryBranchBranchName: branch.branchName,
    birthCityProvinceCode: '11',
    birthCityProvinceName: 'تهران',
    birthCityCityCode: '1101',
    birthCityCityName: 'تهران',
  };
}

/**
 * Creates the account of the first product and books its deposit as money from another bank.
 * Returns the account number, which finish needs for the card.
 */
function pay(bank: Bank, opening: Opening, holder: number) {
  const [product] = products;
  const { productCode, pcardProductCode, accountProfileName } = product.profile;
  const receipt = createAccount(bank, holder, product, DEPOSIT);
  // Parts the account from the other marks of the receipt. The deposit takes its time from those
  // marks, so the statement and the receipt agree.
  const { createAccountRseult: account, ...marks } = receipt;
  transactions(bank).push({
    id: newId(bank),
    at: marks.dateTime,
    from: house.otherBanks,
    to: account.accountNo,
    amount: String(DEPOSIT),
    service: 'OpenAccount',
    title: { fa: 'افتتاح حساب', en: 'Account opening' },
  });
  opening.paid = { receipt, getCard: true };
  // The old record is spread first, so the identity fields survive while the account and payment
  // fields overwrite those of the same name. The delivery branch is copied from the one chosen
  // with the identity.
  opening.record = {
    ...opening.record,
    ...account,
    ...marks,
    getCard: true,
    minAmount: 180_000,
    feeAmount: String(DEPOSIT),
    accountUsageId: 1,
    deliveryBranchBranchCode: opening.record?.docDeliveryBranchBranchCode,
    sepordeAccountProfileName: accountProfileName,
    sepordePCardProductCode: productCode,
    pcardProductCode,
  };
  return account.accountNo;
}

/**
 * Needs the account from pay. Of the card's final result it uses the second item for the card's
 * details and the third as the description.
 */
function finish(bank: Bank, opening: Opening, holder: number, account: string) {
  const card = issueCard(bank, holder, account);
  const [, { CardNumber, ExpiryDate, ReferenceNumber }, description] = card.finalResult;
  opening.card = card;
  // Replaces the empty haveCard with true and keeps only the first seven characters of the expiry
  // date.
  opening.record = {
    ...opening.record,
    haveCard: true,
    success: true,
    description,
    cardNumber: CardNumber,
    expDate: dateText(ExpiryDate, 'fa').slice(0, 7),
    cvv2: card.cvv2,
    requestNumber: ReferenceNumber,
  };
}

/** One for each state in which an opening can be left; its tracking code ends in that state. */
export const demoOpenings = (bank: Bank): Opening[] =>
  [3, 4, 5, 7, 8].map((processState) => {
    const citizen = processState === 3 ? newcomers.withoutShahab : newcomers.halfWay;
    const { nationalCode, mobileNumber, birthDate } = citizen;
    // False below state 4, and spreading false into the record adds nothing.
    const identity = processState >= 4 && identityOf(bank, citizen);
    const opening: Opening = {
      nationalCode,
      tickets: [],
      id: `70000${processState}`,
      record: { nationalCode, mobileNumber, birthDate, ...identity, processState, haveCard: '' },
      isShahabLate: processState <= 4,
    };
    // States 3, 4 and 5 end here, before any account or money exists.
    if (processState < 7) return opening;
    // identityOf has already enrolled this person, so this only fetches the same customer's id.
    const holder = enrol(bank, citizen).id;
    const account = pay(bank, opening, holder);
    if (processState === 8) finish(bank, opening, holder, account);
    return opening;
  });
