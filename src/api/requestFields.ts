/** The bodies of logins, passwords and saved destinations: their fields in the bank's order, typed digits in ASCII. */
import { deviceModel, getDeviceRecord } from '@/platform/device';
import { getMacAddress, getSerialNumber } from '@/platform/hardware';
import { os } from '@/platform/os';
import { digits, type Id } from './rows';

export const loginFields = (username: string, password: string) => ({
  username: digits(username),
  password: digits(password),
});

/**
 * The very same function as `loginFields`, so a field added to the login goes out here too.
 */
export const getPasswordErrorsFileds = loginFields;

export const chackUserPasswordFilds = (password: string) => ({ password: digits(password) });

export type PasswordChange = { isPassExpired: boolean; oldPassword: string; newPassword: string };

/**
 * The order of the literal decides the order in the body: the old password, the new one, then the
 * flag, whatever order the caller's object has.
 */
export const changeUserPasswordFiles = ({ isPassExpired, oldPassword, newPassword }: PasswordChange) => ({
  oldPassword: digits(oldPassword),
  newPassword: digits(newPassword),
  isPassExpired,
});

export const destinationAccountNumberField = (accountNumber: string) => ({
  destinationAccountNumber: digits(accountNumber),
});

/**
 * Only the destination goes through `digits`; `cardInfo` is passed on as it comes, so its numbers
 * must be in ASCII already.
 */
export const getCardDestinationSummaryFileds = (cardInfo: object, destinationPan: string) => ({
  cardInfo,
  DestinationPan: digits(destinationPan),
});

export type Destination = { name: string; number: string; nameFamily?: string };

/**
 * A missing `nameFamily` becomes an empty text, because `digits` turns undefined into "". Passed
 * on as undefined, the field would vanish from the JSON.
 */
const addedDestination = ({ name, number, nameFamily }: Destination) => ({
  name: digits(name),
  number: digits(number),
  nameFamily: digits(nameFamily),
});

/**
 * These three names share one function; a change for one kind of destination changes the other
 * two.
 */
export const addDestinationAccountFields = addedDestination;
export const addDestinationCardFields = addedDestination;
export const addDestinationIbanFields = addedDestination;

/**
 * `flag` is handed back just as it came, without a conversion of its digits.
 */
type EditedDestination = Destination & { flag: unknown };

/**
 * Picks its fields by name in place of spreading the argument, so an `id` that the caller's object
 * holds doesn't slip into the body of a card.
 */
const editedDestination = (destination: EditedDestination) => ({
  ...addedDestination(destination),
  flag: destination.flag,
});

/**
 * Puts `id` ahead of the shared fields, which gives id, name, number, nameFamily, flag.
 */
const editedById = (destination: EditedDestination & { id: Id }) => ({
  id: destination.id,
  ...editedDestination(destination),
});

/**
 * Accounts and IBANs go out with their `id`, a card without one, so the three can't be merged into
 * one builder.
 */
export const editDestinationAccountFields = editedById;
export const editDestinationCardFields = editedDestination;
export const editDestinationIbanFields = editedById;

/**
 * Makes a builder for one kind of destination, whose id goes out under the name `idField`. The
 * arguments stand in the reverse order of the body: `removal('cardId')(5, 9)` gives `{
 * destinationPersonId: 9, cardId: 5 }`. Swapped ids would pass the type check, as both are `Id`.
 */
const removal = (idField: string) => (id: Id, destinationPersonId: Id) => ({
  destinationPersonId,
  [idField]: id,
});

export const deleteDesAccountFields = removal('accountId');
export const deleteDesCardFields = removal('cardId');
export const deleteDesIbanFields = removal('ibanId');
export const deleteDesETCFields = removal('etcId');

export type Contact = { firstName: string; lastName: string; mobileNumber?: string; email?: string };

/**
 * The contact's texts go out unconverted, the mobile number included, unlike in the other builders
 * here. The lists start empty.
 */
export const addContactDestinationFileds = ({ firstName, lastName, mobileNumber, email }: Contact) => ({
  id: null,
  name: firstName,
  family: lastName,
  mobileNumber,
  email,
  accountList: [],
  cardList: [],
  ibanList: [],
  etcList: [],
  loanAccountList: [],
  loanCardList: [],
});

export async function sendSMSFields(
  email: string,
  mobileNumber: string,
  nationalCode?: string,
  customerCode?: string,
) {
  // Needed before the body is built, as the version lands in one of two fields and the other stays
  // null: on Android "14" gives `androidVersion: '14'` and `iosVersion: null`. If reading the
  // device fails, the whole body fails with it.
  const { systemVersion } = await getDeviceRecord();
  return {
    mobileNumber: digits(mobileNumber),
    nationalCode: digits(nationalCode),
    customerCode: digits(customerCode),
    email: digits(email),
    androidVersion: os === 'android' ? systemVersion : null,
    iosVersion: os === 'ios' ? systemVersion : null,
    serialNumber: await getSerialNumber(),
    macAddress: await getMacAddress(),
    modelNumber: deviceModel(),
  };
}

/**
 * A code typed as "٤٥" goes out as "45". The two optional codes stay in the body as empty texts
 * when they are missing.
 */
export const validateSMSFields = (
  mobileNumber: string,
  activationCode: string,
  nationalCode?: string,
  customerCode?: string,
) => ({
  mobileNumber: digits(mobileNumber),
  activationCode: digits(activationCode),
  nationalCode: digits(nationalCode),
  customerCode: digits(customerCode),
});
