/*
 * Builds the requests that get a token from the bank, tie it to accounts and fetch its receipt,
 * and finds the serial in an answer. A card's token takes `sendOtpActivation`,
 * `verifyOtpActivation` and `registerOtp` in that order, while the accounts' token begins with
 * `assignToken`.
 */
import { bankApi } from '@/api/bankApi';

type Registration = { phoneNumber: string; tokenType?: string; cardNumber?: string };

/**
 * The phone number goes behind a fixed prefix: 09120000002 gives 0005909120000002.
 */
const customer = (phoneNumber: string) => ({ entityNumber: `00059${phoneNumber}`, entityType: '5910' });

export const DalviraServiceProvider = {
  assignToken: ({ phoneId }: { phoneId: string }) => bankApi.assignToken(phoneId),
  setUserAccountToken: bankApi.setUserAccountToken,
  removeUserAccountToken: bankApi.removeUserAccountToken,

  sendOtpActivation: (phoneNumber: string) =>
    bankApi.sendOtpActivation({
      ...customer(phoneNumber),
      tokenType: 'TMP',
      cardOldTokenRemove: false,
      customerOldTokenRemove: false,
      checkCIF: false,
      phoneNumber,
    }),

  verifyOtpActivation: (mobileNumber: string, password: string) =>
    bankApi.verifyOtpActivation({ mobileNumber, password, ...customer(mobileNumber), pnn: '2', nps: '0' }),

  /** The bank voids the former token of the card, or of the customer. */
  registerOtp({ phoneNumber, tokenType, cardNumber = '' }: Registration) {
    // Any other type, a missing one too, is registered by card, so `cardNumber` must be given
    // then.
    const isForAccounts = tokenType === 'account';
    return bankApi.registerOtp({
      ...(isForAccounts ? customer(phoneNumber) : { entityNumber: cardNumber, entityType: '5909' }),
      phoneNumber,
      tokenType: 'SFT',
      cardOldTokenRemove: !isForAccounts,
      customerOldTokenRemove: isForAccounts,
      checkCIF: true,
    });
  },

  fetchReceipt: bankApi.getOperationReceipt,
};

/** The bank names the serial of an assigned token in many ways. Empty where it names none. */
export function extractAssignTokenSerial(body: unknown) {
  // `Object` turns null or undefined into an empty object, so the lookups below cannot throw on a
  // missing body or result.
  const outer = Object(body);
  const inner = Object(outer.result);
  const places: unknown[] = [
    ...[body, outer.tokenSerial, outer.TokenSerial, outer.serial, outer.Serial],
    ...[outer.result, inner.tokenSerial, inner.TokenSerial, inner.serial, inner.result],
  ];
  // The first place with text that is not blank wins. Other types are passed over, so `{ serial: 5
  // }` gives an empty string.
  return places.map((one) => (typeof one === 'string' ? one.trim() : '')).find(Boolean) ?? '';
}
