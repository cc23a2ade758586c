/** Card prefix and IBAN code of the bank itself. */
export const OWN_CARDS = '990011';
export const OWN_IBANS = '099';

export const isOwnCard = (number: string) => number.startsWith(OWN_CARDS);

export const isCardNumber = (number: string) =>
  /^\d{16}$/.test(number) &&
  [...number].reduce((sum, digit, place) => {
    const value = Number(digit) * (place % 2 ? 1 : 2);
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
    0;

/** The remainder by which an IBAN is checked: "IR" counts as 1827. */
const remainder = (account: string, checkDigits: string) => BigInt(`${account}1827${checkDigits}`) % 97n;

/** Takes the 24 digits, without "IR". */
export const isIban = (digits: string) =>
  /^\d{24}$/.test(digits) && remainder(digits.slice(2), digits.slice(0, 2)) === 1n;

export const isOwnIban = (digits: string) => digits.slice(2, 5) === OWN_IBANS;

export function ibanOf(accountNumber: string) {
  const account = OWN_IBANS + accountNumber.padStart(19, '0');
  return `IR${String(98n - remainder(account, '00')).padStart(2, '0')}${account}`;
}

export function isNationalCode(code: string) {
  const rest =
    [...code.slice(0, 9)].reduce((sum, digit, place) => sum + Number(digit) * (10 - place), 0) % 11;
  return /^(?!(\d)\1+$)\d{10}$/.test(code) && Number(code[9]) === (rest < 2 ? rest : 11 - rest);
}
