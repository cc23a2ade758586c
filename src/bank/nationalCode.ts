import { convertNumberToEnglish } from './digits';

/** Whether this is an Iranian national code: ten digits, the last of which checks the others. */
export function checkMeli(text?: string | null) {
  const code = convertNumberToEnglish(text);
  if (!/^\d{10}$/.test(code) || /^(\d)\1+$/.test(code)) return false;
  const digits = [...code].map(Number);
  const rest = digits.slice(0, 9).reduce((sum, digit, index) => sum + digit * (10 - index), 0) % 11;
  return digits[9] === (rest < 2 ? rest : 11 - rest);
}
