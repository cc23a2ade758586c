import { validateMobileNumber } from './validators';

/** How long secret and identifying texts are. */
export const fieldLengthLimits = {
  cvv2: { min: 3, max: 4 },
  accountPin: { min: 6, max: 12 },
  accountOtp: { min: 5, max: 12 },
  cardPin: { min: 5, max: 12 },
  cardOtp: { min: 5, max: 12 },
  etc: { min: 12, max: 16 },
  /** Without "IR". */
  iban: { min: 24, max: 24 },
} as const;

type Text = string | null | undefined;
type Value = string | number | null | undefined;

/** A text that spells no number is within no bounds. */
const isWithin = (value: Value, max: Value, min: Value) =>
  Number(min) <= Number(value) && Number(value) <= Number(max);

const hasLength = (text: Text, max: Value, min: Value) => Boolean(text) && isWithin(text?.length, max, min);

const length =
  ({ min, max }: { min: number; max: number }) =>
  (text: Text) =>
    hasLength(text, max, min);

/** Whether what the customer has typed can be right. Forms choose the words for what can't. */
export const validationRules = {
  accountPassword: length(fieldLengthLimits.accountPin),
  accountNumber: length({ min: 10, max: 22 }),
  mobileNumber: (text: Text) => validateMobileNumber(text) === true,
  ibanNumber: length(fieldLengthLimits.iban),
  cardNumber: length({ min: 16, max: 19 }),
  tagSerial: length(fieldLengthLimits.etc),
  cardPin2: length(fieldLengthLimits.cardPin),
  cvv2: length(fieldLengthLimits.cvv2),
  checkAmountCardLessCash: isWithin,
  cardLessCashReceiptPassword: hasLength,
  chekAmountDividability: (amount: Value, step: Value) => Number(amount) % Number(step) === 0,
  checkLengthPassword: length(fieldLengthLimits.accountPin),
  checkMonth: (month: Value) => isWithin(month, 12, 1),
};
