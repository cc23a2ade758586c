/*
 * Flattens an account opening into a record for the bank and builds an opening from such a record
 * again. The record grows with the step: the applicant goes in at every step, the identity from 4,
 * the account from 7, and the card at 8 if there is one. Reading folds the flat names back into
 * nested objects, so a field renamed on one side has to be renamed on the other.
 */
import type { Opening } from '@/domain/opening/openAccountSlice';

/** The step to do next; 8 is the end. The choice of step 5 is kept only with its payment. */
export type ProcessState = 3 | 4 | 5 | 7 | 8;

const applicantOf = ({ mobileNumber, birthDate, nationalCode }: Opening) => ({
  mobileNumber,
  birthDate,
  nationalCode,
});

/**
 * The outer code and name of `birthCity` are the province's; the city's own lie one level deeper.
 * Without a branch or a city the fields are undefined.
 */
const identityOf = ({ docDeliveryBranch, birthCity, ...opening }: Opening) => ({
  faName: opening.faName,
  faLastName: opening.faLastName,
  fatherName: opening.fatherName,
  gender: opening.gender,
  latinFName: opening.latinFName,
  latinLName: opening.latinLName,
  legalId: opening.legalId,
  docDeliveryBranchBranchCode: docDeliveryBranch?.branchCode,
  docDeliveryBranchBranchName: docDeliveryBranch?.branchName,
  customerCode: opening.customerCode,
  birthCityProvinceCode: birthCity?.code,
  birthCityProvinceName: birthCity?.name,
  birthCityCityCode: birthCity?.city?.code,
  birthCityCityName: birthCity?.city?.name,
  iDissueOfficeName: opening.iDissueOfficeName,
});

const accountOf = ({ receipt, seporde, ...opening }: Opening) => ({
  getCard: opening.getCard,
  minAmount: opening.minAmount,
  feeAmount: opening.feeAmount,
  accountUsageId: opening.accountUsageId?.[0]?.accountUsageId,
  deliveryBranchBranchCode: opening.deliveryBranch?.branchCode,
  accountNo: receipt?.createAccountRseult?.accountNo,
  balance: receipt?.createAccountRseult?.balance,
  dateTime: receipt?.dateTime,
  accountIBAN: receipt?.createAccountRseult?.accountIBAN,
  requestNumber: receipt?.requestNumber,
  sepordeAccountProfileName: seporde?.accountProfileName,
  sepordePCardProductCode: seporde?.productCode,
  pcardProductCode: seporde?.pcardProductCode,
});

/** Once the card is issued, its product and its reference stand in the places of the account's. */
const cardOf = (opening: Opening) => ({
  sepordePCardProductCode: opening.seporde?.pcardProductCode,
  pcardProductCode: undefined,
  requestNumber: opening.requestNumber,
  success: opening.success,
  description: opening.description,
  cardNumber: opening.cardNumber,
  expDate: opening.expDate,
  cvv2: opening.cardCvv2 ?? null,
});

/** What the bank is to keep under the tracking code, now that the opening has come this far. */
export function transactionOf(opening: Opening, processState: ProcessState) {
  // Before step 8 the question is open, which '' records; being falsy, it also keeps the card's
  // fields out. `cardOf` is spread after `accountOf` because it has to overwrite three of its
  // fields.
  const haveCard = processState === 8 ? Boolean(opening.haveCard) : '';
  return {
    ...applicantOf(opening),
    ...(processState >= 4 && identityOf(opening)),
    ...(processState >= 7 && accountOf(opening)),
    ...(haveCard && cardOf(opening)),
    processState,
    haveCard,
  };
}

export type OpenAccountTransaction = ReturnType<typeof transactionOf>;

/** As the bank hands it back: any value may have become its text. */
type Stored = { [Field in keyof OpenAccountTransaction]?: string };

/**
 * Takes a boolean or its text in any case, so true and 'True' both pass. A missing value is
 * neither yes nor no.
 */
const isYes = (value: unknown) => String(value).toLowerCase() === 'true';
const isNo = (value: unknown) => String(value).toLowerCase() === 'false';

/** Reads the bank's JSON back. Throws if it is no record. */
export function readTransaction(aData: string): { processState: number; opening: Partial<Opening> } {
  const record: unknown = JSON.parse(aData);
  // `typeof null` is 'object', hence the second check. Malformed JSON throws a SyntaxError too, so
  // callers meet one kind of error.
  if (typeof record !== 'object' || !record) throw new SyntaxError('The tracking record is no record.');
  // Dropping null and 'null' makes them equal to a missing field. The four named fields leave
  // `stored` because they need converting or, as `cvv2`, another name.
  const { getCard, haveCard, success, cvv2, ...stored }: Stored = Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== null && value !== 'null'),
  );
  const { accountNo, balance, accountIBAN, dateTime, requestNumber } = stored;
  // The step '7' becomes 7, and a missing or unreadable one 0. `stored` is spread first so that
  // the rebuilt values win: `accountUsageId` arrives as text and leaves as a list of one.
  return {
    processState: Number(stored.processState) || 0,
    opening: {
      ...stored,
      getCard: isYes(getCard),
      haveCard: haveCard === '' ? undefined : !isNo(haveCard),
      success: success === undefined ? undefined : isYes(success),
      cardCvv2: cvv2,
      docDeliveryBranch: {
        branchCode: stored.docDeliveryBranchBranchCode,
        branchName: stored.docDeliveryBranchBranchName,
      },
      birthCity: {
        code: stored.birthCityProvinceCode,
        name: stored.birthCityProvinceName,
        city: { code: stored.birthCityCityCode, name: stored.birthCityCityName },
      },
      deliveryBranch: { branchCode: stored.deliveryBranchBranchCode },
      receipt: { createAccountRseult: { accountNo, balance, accountIBAN }, dateTime, requestNumber },
      seporde: {
        accountProfileName: stored.sepordeAccountProfileName,
        pcardProductCode: stored.pcardProductCode,
      },
      accountUsageId: [{ accountUsageId: stored.accountUsageId }],
    },
  };
}
