import { resourcesI18n } from '@/i18n';
import { asText, codeIn, getNumber, type Told, toFaDigit } from './digits';

/**
 * What was typed or pasted, as ASCII digits without leading zeros: zero is no amount. Between its digits only
 * separators may stand, or else "قسط 3: 2,500,000" would be ten times as much. Rials have no fraction: ".00" is left
 * out, and with any other the text is refused, as with a point that strayed between the digits.
 */
export function readAmount(typed: string) {
  const text = typed
    .split(/\s+/)
    .map(codeIn)
    .join(' ')
    .replace(/[٫/]/g, '.')
    .replace(/[،٬'’]/g, ',')
    .replace(/^\D+|[^\d.]\D*$/g, '')
    // "12 500 000", but not "3, 500,000": blanks part its groups only if all are parted alike.
    .replace(/^\d{1,3}([ ,]+)\d{3}(\1\d{3})*(?=$|\.00?$)/, getNumber)
    // "12.500.000"
    .replace(/^\d{1,3}(\.\d{3})+$/, getNumber)
    // "12,500,000.00", but not "1.00": that may be 100 with a stray point.
    .replace(/^(\d{3,}|\d{1,3}(,\d{3})+)\.0+$/, '$1');
  // No typing leaves "500000,00" in a field that groups its digits.
  const isOther = /[^\d,]|^\d{4,},\d\d?$/.test(text);
  return isOther ? undefined : getNumber(text).replace(/^0+/, '');
}

/** "1,250,000 ریال"; nothing where the bank tells no amount. */
export const inRials = (amount: Told) =>
  asText(amount) && `${toFaDigit(String(amount), true)} ${resourcesI18n.t('main.rial')}`;

/** As the bank sends them, text or number. One that is missing or 0 binds nothing. */
type AmountBounds = Partial<Record<'min' | 'max' | 'step', Told>>;

/** An amount that the bank gives as a number or as text; 0 where it gives none. */
export const rials = (value?: Told) => BigInt(/^\d+/.exec(String(value))?.[0] ?? 0);

/** The bound that the amount breaks; the step, if it breaks two. */
export function findBrokenBound(amount: string, bounds: AmountBounds): keyof AmountBounds | undefined {
  const [value, min, max, step] = [amount, bounds.min, bounds.max, bounds.step].map(rials);
  if (step && value % step) return 'step';
  if (value < min) return 'min';
  return max && value > max ? 'max' : undefined;
}

const boundTexts = {
  min: 'amountMoreThan',
  max: 'amountLessThan',
  step: 'amountShouldBeDivideThis',
} as const;

/** What is wrong with the amount of a voucher or of a toll tag's charge; the empty text if nothing is. */
export function getAmountError(
  amount: string,
  bounds: AmountBounds,
  texts: 'Voucher' | 'ETC',
  groupsStep = texts === 'Voucher',
) {
  const broken = findBrokenBound(amount, bounds);
  if (!broken) return '';
  const bound = String(rials(bounds[broken]));
  const shown = broken === 'step' && !groupsStep ? bound : toFaDigit(bound, true);
  const ending = resourcesI18n.byLanguage(' باشد.', '');
  return `${resourcesI18n.t(`${texts}.${boundTexts[broken]}`).trim()} ${shown}${ending}`;
}
