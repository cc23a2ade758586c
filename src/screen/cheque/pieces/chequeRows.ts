/*
 * Turns a cheque into the label and value pairs that a page lists. A catalogue maps each row name
 * to a usual label and a function that reads the value from the cheque. A page supplies only a
 * list of names; `chequeRows` looks each one up, computes its value and fills in a dash or an
 * empty string for what is missing. The ready lists at the end are such orders, and the issuer's
 * list is built on the face rows, so a change to those reaches both.
 */
import type { ChakadCartableItem, ChakadCheque } from '@/api/answers/chakad';
import { addCommas, asText } from '@/bank/digits';
import type { InfoItem } from '@/commons/chequeKit';
import type { TextKey } from '@/i18n';
import { normalizeDueDate } from '../chakadFormHelpers';

/**
 * Every field is optional, so each value function has to cope with undefined.
 */
export type ShownCheque = Partial<ChakadCheque & Pick<ChakadCartableItem, 'sharedDescription'>>;

type Translate = (key: TextKey) => string;
type Value = InfoItem['value'];
type Row = { label: TextKey; value: (cheque: ShownCheque, t: Translate) => Value; copy?: boolean };
/**
 * Fields whose value goes into a row as it stands. `field` refuses the excluded ones at compile
 * time; a row for one of them needs a value function of its own, as `signer` has.
 */
type PlainField = Exclude<
  keyof ShownCheque,
  'holders' | 'receivers' | 'guarantors' | 'signers' | 'canDoAction'
>;

/**
 * Zero counts as present, since `??` replaces only null and undefined.
 */
const isMissing = (value: Value): value is null | undefined | '' => (value ?? '') === '';

const field = (name: PlainField, label: TextKey): Row => ({ label, value: (cheque) => cheque[name] });

const amount = (write: (rials: string, t: Translate) => string): Row => ({
  label: 'dashboard.cheque.inquiryResultKeys.amount',
  // Gives undefined for a missing amount, so that `chequeRows` can put its own mark there;
  // otherwise the currency would be written after a "null" or "undefined".
  value: (cheque, t) => (isMissing(cheque.amount) ? undefined : write(String(cheque.amount), t)),
});

const pair = (first: PlainField, second: PlainField): Row => ({
  label: 'dashboard.cheque.serieSerialN',
  // The slash makes this text never empty, so `chequeRows` doesn't see it as missing: a cheque
  // with neither number shows "- / -", whatever `dashed` says.
  value: (cheque) => `${cheque[first] ?? '-'} / ${cheque[second] ?? '-'}`,
});

/** Every row that a page may show of a cheque, with its usual label. */
const catalogue = {
  sayadId: { ...field('sayadId', 'dashboard.cheque.sayyadId'), copy: true },
  seriesSerial: pair('seriesNo', 'serialNo'),
  serialSeries: pair('serialNo', 'seriesNo'),
  dueDate: { label: 'dashboard.cheque.dueDate', value: ({ dueDate }) => normalizeDueDate(dueDate) },
  issueDate: {
    label: 'dashboard.cheque.inquiryResultKeys.issueDate',
    value: ({ issueDate }) => normalizeDueDate(issueDate),
  },
  issueTime: {
    label: 'dashboard.cheque.inquiryResultKeys.issueDate',
    value: ({ issueDate }) => {
      const at = asText(issueDate);
      const day = normalizeDueDate(at);
      // Characters 8 to 11 hold the hour and the minute: "140305121430" gives the day and then " -
      // 14:30". With fewer than 12 characters there is no full time, and the day stands alone.
      return at.length >= 12 ? `${day} - ${at.slice(8, 10)}:${at.slice(10, 12)}` : day;
    },
  },
  fromIban: field('fromIban', 'dashboard.cheque.inquiryResultKeys.fromIban'),
  toIban: field('toIban', 'dashboard.cheque.inquiryResultKeys.toIban'),
  bankCode: field('bankCode', 'dashboard.cheque.cartable.bankCode'),
  branchCode: field('branchCode', 'common.pageTitles.branch'),
  lockerBranchCode: field('lockerBranchCode', 'dashboard.cheque.inquiryResultKeys.lockerBranchCode'),

  amount: amount((rials, t) => `${addCommas(rials)} ${t('common.rial')}`),
  // These three name the currency in Persian in both languages.
  amountRial: amount((rials) => `${addCommas(rials)} ریال`),
  amountIranRial: amount((rials) => `${addCommas(rials)} ریال ایران`),
  amountUngrouped: amount((rials) => `${rials} ریال ایران`),

  description: field('description', 'common.description'),
  chequeType: field('chequeTypeDescription', 'dashboard.cheque.inquiryResultKeys.chequeType'),
  chequeMedia: field('chequeMediaDescription', 'dashboard.cheque.inquiryResultKeys.chequeMedia'),
  chequeStatus: field('chequeStatusDescription', 'dashboard.cheque.generalStatus'),
  guaranteeStatus: field('guaranteeStatusDescription', 'dashboard.cheque.guaranteeStatus'),
  blockStatus: field('blockStatusDescription', 'dashboard.cheque.blockageStatus'),
  lock: field('lockedDescription', 'dashboard.cheque.inquiryResultKeys.lock'),
  shared: field('sharedDescription', 'dashboard.cheque.sharedReceiver'),
  signer: {
    label: 'dashboard.cheque.inquiryResultKeys.signersName',
    // Names the first signer only. An absent or empty list gives undefined, which counts as
    // missing.
    value: ({ signers }) => signers?.[0]?.name,
  },
} satisfies Record<string, Row>;

/**
 * Taken from the catalogue's own keys, so a new entry can be listed at once and a misspelt name
 * doesn't compile.
 */
export type RowName = keyof typeof catalogue;

/** A page's rows in their order; a pair gives a row another label. */
export type RowList = readonly (RowName | readonly [RowName, TextKey])[];

/** What the answer lacks shows as "-" in the `dashed` rows (unless given, all but the due date), else empty. */
export const chequeRows = (
  cheque: ShownCheque,
  list: RowList,
  t: Translate,
  dashed?: RowName[],
): InfoItem[] =>
  list.map((entry) => {
    // A bare name is wrapped in an array so that both forms destructure alike; `ownLabel` is then
    // undefined and the usual label applies.
    const [name, ownLabel] = typeof entry === 'string' ? [entry] : entry;
    const { label, value, copy }: Row = catalogue[name];
    const shown = value(cheque, t);
    // A given `dashed` replaces the default and doesn't add to it: with ['amount'], a missing
    // description is left empty, and an empty list dashes nothing.
    const missing = (dashed ? dashed.includes(name) : name !== 'dueDate') ? '-' : '';
    return {
      key: t(ownLabel ?? label),
      value: isMissing(shown) ? missing : shown,
      copy,
    };
  });

/** What the holder reads before an operation. */
export const holderRows: RowList = [
  'sayadId',
  'seriesSerial',
  'dueDate',
  'fromIban',
  'toIban',
  'chequeType',
  'chequeMedia',
  ['amountRial', 'common.amount'],
  'branchCode',
  'lockerBranchCode',
  'issueDate',
  'signer',
  'chequeStatus',
  'blockStatus',
  'guaranteeStatus',
  'lock',
  'description',
];

/** What is written on a cheque. */
export const faceRows: RowList = [
  'sayadId',
  'serialSeries',
  'dueDate',
  ['fromIban', 'common.ibanNumber'],
  ['branchCode', 'branches.branch'],
  'amountUngrouped',
  'description',
];

/** What the drawer reads of an own cheque. */
export const issuerRows: RowList = [
  ...faceRows,
  ['chequeType', 'dashboard.account.accountType'],
  ['chequeMedia', 'dashboard.cheque.cartable.media'],
  'chequeStatus',
  'guaranteeStatus',
  'blockStatus',
  'lock',
  ['issueDate', 'dashboard.cheque.dataRegisterCheque'],
];
