import { getNumber } from './digits';

export const normalizeCardNumber = getNumber;

export function isCardInUserCards(
  card: string | number | null | undefined,
  userCards?: readonly { number?: string | number | null }[] | null,
) {
  const wanted = normalizeCardNumber(card);
  return wanted !== '' && (userCards ?? []).some(({ number }) => normalizeCardNumber(number) === wanted);
}

/**
 * Whether the first sixteen digits pass the Luhn check. Takes text only: as a number, a card of the bank's
 * own would lose its last digit.
 */
export function verifyCardNumber(card: string | null | undefined) {
  if (!card || !/^[1-9](?!0{10})\d{15}/.test(card)) return false;
  const sum = [...card.slice(0, 16)]
    .map((digit, place) => Number(digit) * (place % 2 ? 1 : 2))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  return sum % 10 === 0;
}
