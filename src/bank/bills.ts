/*
 * Turns a bill's identifier into what is shown of the bill, and groups, scans and searches bills.
 * The type read from the identifier is the link: names, logos, groups and part of the search go
 * through `getBillType`. Names follow the app's language at the moment of the call, so search
 * results can change with it.
 */
import type { PictureName } from '@/commons/ui/Picture';
import { resourcesI18n } from '@/i18n';
import { type BillType, getBillType } from './billIdentifiers';
import { asText, codeIn, convertNumberToEnglish, getNumber, type Told } from './digits';

export * from './billIdentifiers';

/**
 * "otherServices" and "-" have no row on purpose of the lookups below: the name then falls back to
 * "other services" and the logo is undefined.
 */
const named: Record<string, { en: string; fa: string; logo: PictureName } | undefined> = {
  water: { en: 'water', fa: 'آب', logo: 'water' },
  electricity: { en: 'electricity', fa: 'برق', logo: 'flash' },
  gas: { en: 'gas', fa: 'گاز', logo: 'fire' },
  phone: { en: 'phone', fa: 'تلفن ثابت', logo: 'phone-classic' },
  hamrah_aval: { en: 'MCI', fa: 'همراه اول', logo: 'cellphone' },
  municipality: { en: 'municipality', fa: 'شهرداری', logo: 'city' },
};

export const getBillTypeNameFromType = (type: string) =>
  (named[type] ?? { en: 'other services', fa: 'سایر خدمات' })[resourcesI18n.language];

export const getBillTypeName = (billId?: Told) => getBillTypeNameFromType(getBillType(billId));

export const getBillLogo = (billId?: Told) => named[getBillType(billId)]?.logo;

/** Groups and bills keep the order in which they come. */
export function groupDataByBillType<Bill extends { billId: Told }>(bills: Bill[]) {
  const groups = new Map<BillType, Bill[]>();
  for (const bill of bills) {
    const billType = getBillType(bill.billId);
    // Setting a key that the map already holds keeps its place, so groups stay in order of their
    // first bill. The array is built anew, and the caller's list isn't touched.
    groups.set(billType, [...(groups.get(billType) ?? []), bill]);
  }
  return [...groups].map(([billType, data]) => ({ billType, data }));
}

export const isMobileBill = (billId?: Told) => getBillType(billId) === 'hamrah_aval';

/** A barcode holds both identifiers with 13 digits each; the payment's is printed without three leading zeros. */
export function splitBarcode(text = '') {
  // Trimming has to come before the cuts, which go by position: characters 1 to 13 are the bill,
  // 14 to 26 the payment. Of the payment "0000150030574" just three zeros go, leaving
  // "0150030574".
  const code = convertNumberToEnglish(text.trim());
  return {
    billId: getNumber(code.slice(0, 13)),
    paymentId: getNumber(code.slice(13, 26)).replace(/^000/, ''),
  };
}

/**
 * A record may carry its payment identifier under either name, so the search looks at both.
 */
type Searched = { billId?: Told; title?: Told; payId?: Told; paymentId?: Told };

/**
 * Term and fields have to pass through the same function to be comparable. An empty term matches
 * every bill, since any text includes the empty one.
 */
export const normalizeSearch = (text?: Told) => codeIn(asText(text)).toLowerCase();

/** The term has to be normalised. */
export const billMatchesSearch = ({ title, billId, payId, paymentId }: Searched, term: string) =>
  [title, billId, payId, paymentId, getBillType(billId), getBillTypeName(billId)].some((text) =>
    normalizeSearch(text).includes(term),
  );
