/*
 * Translates between the opening's state and the bank's card order, in both directions.
 * cardOrderOf gathers the order from the account's receipt, the profile and the personal data;
 * issuedCardOf turns the answer into the fields that the receipt page reads.
 */
import type { NewCard } from '@/api/answers/openAccount';
import { readDay, writeDay } from '@/bank/calendar';
import { readMoment } from '@/bank/dates';
import { toGregorian } from '@/bank/jalali';
import { dayText } from '@/bank/periods';
import type { Opening } from '@/domain/opening/openAccountSlice';
import { APP_ID } from '@/domain/pin/dynamicPin';
import { resourcesI18n } from '@/i18n';

/** Day for day: by way of a moment it would be the day before, east of Greenwich. */
function gregorianOf(jalali: string) {
  // Works on the calendar day alone, with no time zone involved: the first day of 1403 becomes 20
  // March 2024. A text that cannot be read as a day gives an empty string.
  const day = readDay(jalali);
  return day ? writeDay(toGregorian(day), 2).replace(/\//g, '-') : '';
}

export const cardOrderOf = ({ receipt, seporde, ...opening }: Opening) => ({
  accountNumber: receipt?.createAccountRseult?.accountNo,
  ibanNumber: receipt?.createAccountRseult?.accountIBAN,
  accountWording: seporde?.accountProfileName,
  CardProductCode: seporde?.pcardProductCode,
  macnaCode: '',
  legalId: opening.legalId,
  customerCode: opening.customerCode,
  firstName: opening.faName,
  familyName: opening.faLastName,
  firstNameEn: opening.latinFName,
  familyNameEn: opening.latinLName,
  fatherName: opening.fatherName,
  embossName: `${opening.faName} ${opening.faLastName}`,
  issuingDocumCity: opening.iDissueOfficeName,
  birthDate: gregorianOf(opening.birthDate),
  birthCity: opening.birthCity?.city?.name,
  gender: opening.gender,
  branchCode: opening.docDeliveryBranch?.branchCode,
  nationalId: opening.nationalCode,
  appId: APP_ID,
});

/** What the bank's yes leaves in the record. It ends the opening, even if no card has come of it. */
export function issuedCardOf(answer?: Partial<NewCard>): Partial<Opening> {
  // finalResult is read by position: code, card, description. If it is missing or empty, the code
  // defaults to '0', so the record says success with an empty card number.
  const [code = '0', card, description] = answer?.finalResult ?? [];
  // String lets the number 0 and the text '0' both count as success.
  const success = String(code) === '0';
  // A moment at or before the start of 1970 is treated as no date. Otherwise the first seven
  // characters are kept, which for a day written like 1405/08/15 leaves the year and month.
  const expiry = readMoment(card?.ExpiryDate);
  return {
    haveCard: true,
    success,
    description: description || resourcesI18n.t(success ? 'common.opSuccessful' : 'main.OPFailed'),
    cardNumber: card?.CardNumber ?? '',
    expDate: expiry && expiry.getTime() > 0 ? dayText(expiry, 'fa').slice(0, 7) : '',
    cardCvv2: answer?.cvv2,
    requestNumber: card?.ReferenceNumber ?? '',
  };
}
