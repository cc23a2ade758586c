/** Whether the text is "IR" and 24 ASCII digits with the right check digits. */
export const isShebaValid = (iban: string) =>
  // The country counts as 1827, and goes to the end together with the check digits.
  /^IR\d{24}$/.test(iban) && BigInt(`${iban.slice(4)}1827${iban.slice(2, 4)}`) % 97n === 1n;
