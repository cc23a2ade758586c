import type { BankBranch } from '@/api/answers/branches';
import { convertNumberToEnglish, getNumber } from '@/bank/digits';
import type { Language } from '@/i18n';
import type { Pin } from '@/platform/map/pins';
import type { Position } from '@/platform/position';

/** A row of the bank's list, or of the app's own table, which has no type and other names for its texts. */
export type Place = Partial<Omit<BankBranch, 'branchCode'>> &
  Partial<Record<`${'BranchName' | 'Address'}${'Fa' | 'En'}`, string>> & { branchCode: string | number };

const ascii = (value?: string | number | null) => convertNumberToEnglish(String(value ?? ''));

export function positionOf(place: Place): Position | undefined {
  const [latitude, longitude] = [place.latitude, place.longitude].map((one) => Number.parseFloat(ascii(one)));
  // The bank writes 0 for a place that it has not located, too.
  const isOnEarth = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  return latitude && longitude && isOnEarth ? { latitude, longitude } : undefined;
}

const kinds: Record<number, Pin['kind'] | undefined> = { 1: 'branch', 2: 'atm', 3: 'kiosk' };

/** A pin's id is its place in the list: a cash machine may have the code of its branch. */
export const pinsOf = (places: Place[], selectedCode: Place['branchCode'] | undefined, language: Language) =>
  places.flatMap((place, id): Pin[] => {
    const position = positionOf(place);
    if (!position) return [];
    const kind = kinds[place.type ?? 0];
    const name = place.branchName || { fa: place.BranchNameFa, en: place.BranchNameEn }[language] || '';
    const isSelected = !!kind && place.branchCode === selectedCode;
    return [{ ...position, id, name, kind: kind ?? 'branch', isSelected }];
  });

/** Area code and number as the bank writes them; nothing where it has no number. */
export function phoneOf({ branchCitycode }: Place, number?: string) {
  const area = getNumber(ascii(branchCitycode));
  return number && getNumber(ascii(number)) ? [area && `0${area}`, number].filter(Boolean) : [];
}

/** What is shared of a branch. Its labels are Persian in both languages. */
export function branchToString(place: Place) {
  const lines = [
    ['کد شعبه', place.branchCode],
    ['نام شعبه', place.branchName],
    ['شهر', place.branchCity],
    ['آدرس', place.address],
    ['تلفن مسئول شعبه', phoneOf(place, place.branchOfficerPhone).join('')],
    ['تلفن خدمات بانکی', phoneOf(place, place.bankingServicesPhone).join('')],
    ['کد پستی', place.postalCode],
  ];
  return `بانک اولوانا \n${lines.map(([label, value]) => `${label} : ${value ?? ''}\n`).join('')}`;
}
