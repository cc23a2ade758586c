/*
 * Holds the toll tags with their holders, cars and states, the limits for charging them, and the
 * charges kept for repeating. The lookups end in a refusal instead of undefined, so a caller can
 * use the tag at once. They hand out the tag from the book itself, which is how the deed that
 * stops a tag changes it for good.
 */
import type { CarPlate, EtcChargeConfig, RepeatCharges } from '@/api/answers/tollTags';
import type { Bank } from '../bank';
import { type CustomerQuestion, refuse, type Text } from '../subject';
import { book } from './book';
import { deed } from './deeds';
import { repeatBook } from './repeats';

export const tagStatuses = {
  active: { fa: 'فعال', en: 'Active' },
  blocked: { fa: 'مسدود', en: 'Blocked' },
  inactive: { fa: 'غیرفعال', en: 'Inactive' },
};

/** Its charge is an account under its serial. */
export type Tag = {
  serial: string;
  holder: number;
  status: keyof typeof tagStatuses;
  car: Text;
  /**
   * Null for a tag without a plate, such as the demo's 1000000000012.
   */
  plate: CarPlate | null;
};

export const TAG_CHARGE: EtcChargeConfig = {
  minAmount: 50_000,
  maxAmount: 5_000_000,
  coefficientAmount: 10_000,
};

const [saloon, van] = [
  { fa: 'سواری', en: 'Saloon' },
  { fa: 'وانت', en: 'Pickup' },
];

/**
 * Needs four parts between slashes: '12/ب/345/67' gives 12, 'ب', 345 and 67. The numbers lose any
 * leading zero.
 */
function plateOf(text: string): CarPlate {
  const [left, textPart, middle, right] = text.split('/');
  return { leftPart: Number(left), textPart, middlePart: Number(middle), rightPart: Number(right) };
}

type Row = [serial: string, holder: number, status: Tag['status'], car: Text, plate?: string];

const firstRows: Row[] = [
  ['1000000000011', 1, 'active', saloon, '12/ب/345/67'],
  ['1000000000012', 1, 'active', saloon],
  ['1000000000013', 1, 'blocked', van, '88/ج/219/10'],
  ['1000000000021', 2, 'active', saloon, '24/س/681/63'],
  ['1000000000022', 2, 'active', saloon],
  ['1000000000023', 2, 'blocked', van, '57/ق/934/93'],
  ['1000000000031', 3, 'active', saloon, '41/د/772/22'],
  ['1000000000411', 41, 'active', van, '36/ع/158/44'],
  ['1000000000061', 6, 'active', saloon, '73/م/426/11'],
];

export const tags = book('tollTags', (): Tag[] =>
  firstRows.map(([serial, holder, status, car, plate]) => ({
    serial,
    holder,
    status,
    car,
    plate: plate ? plateOf(plate) : null,
  })),
);

/**
 * Looks among the tags of all holders; `ownTag` is the one for a customer's own list.
 */
export const tagAt = (bank: Bank, serial: string) =>
  tags(bank).find((tag) => tag.serial === serial) ??
  refuse('برچسبی با این سریال یافت نشد.', 'No tag has this serial.');

/**
 * Somebody else's tag gets the same refusal as a serial that doesn't exist, so the answer doesn't
 * tell the two apart.
 */
export const ownTag = ({ bank, holder }: CustomerQuestion, serial: string) =>
  tags(bank).find((tag) => tag.serial === serial && tag.holder === holder) ??
  refuse('این برچسب در فهرست برچسب‌های شما نیست.', 'This is none of your tags.');

/**
 * Gives the same tag back, so the check can stand in the middle of an expression.
 */
export const active = (tag: Tag) =>
  tag.status === 'active' ? tag : refuse('این برچسب فعال نیست.', "This tag isn't active.");

export const tagStop = deed('stopTollTag', (bank, { serial, status }: Pick<Tag, 'serial' | 'status'>) => {
  // The state is checked when the deed is carried out, which may be later than the request. Once a
  // tag is blocked or inactive, stopping it again is refused.
  active(tagAt(bank, serial)).status = status;
  return undefined;
});

/**
 * The app's type for such a charge has no holder, so it is added here.
 */
export const keptTagCharges = repeatBook<RepeatCharges['list'][number] & { holder: number }>(
  'keptTagCharges',
  () => [
    { id: 981, holder: 1, serial: '1000000000011', sourceCard: '9900111234567896', amount: '500000' },
    { id: 982, holder: 2, serial: '1000000000021', sourceCard: '9900113109277460', amount: '500000' },
  ],
);
