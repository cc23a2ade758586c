/*
 * Declares the reads behind the digital cheque pages. Each ties a field of the `digitalCheque`
 * slice to a bank call and to a function that picks the useful part out of what the bank said;
 * `read` does the wiring for all of them. Besides being used through the hooks, a read can be
 * called with its question and dispatched, which gives the picked answer. A field holds one
 * question with its answer, so asking about another cheque takes the place of the former.
 */
import type { Relayed } from '@/api/answers/chakad';
import type { Cheque } from '@/api/answers/cheques';
import { bankApi } from '@/api/bankApi';
import type { Envelope } from '@/api/rows';
import type { ChequeItems, OfCheque, OfChequeType } from '@/api/rows/chakad';
import { omitBaseHttpClientProperties } from '@/bank/omitBaseHttpClientProperties';
import type { ReadState } from '@/state/defineRead';
import { defineRead } from '@/state/defineRead';
import type { DigitalReads } from './digitalChequeSlice';

// What the pages of digital cheques read, through `useRead` and `useLoad`. A failure raises the app's alert.

type AnswerOf<Field extends keyof DigitalReads> = NonNullable<DigitalReads[Field]['answer']>;

/** The question of a read that has none. */
type All = 'all';

/** A cheque that one page passes to the next, as route parameters: so none is left over for a later visit. */
export type HandOver = { sayadId: string; chequeType: string | number };

export type OfLeaf = { series: string; serial: string; accountNumber: string };

/**
 * `Field` decides what `pick` has to return, while `Question` and `Said` are inferred from `ask`.
 * A pick that doesn't fit the slice's field therefore fails to compile.
 */
const read = <Field extends keyof DigitalReads, Question, Said extends Envelope>(
  field: Field,
  ask: (question: Question) => Promise<{ data: Said }>,
  pick: (said: Said) => AnswerOf<Field> | undefined,
) =>
  defineRead({
    field,
    // While `Field` is generic the compiler can't match the indexed state with `AnswerOf<Field>`,
    // hence the cast.
    select: (state) => state.digitalCheque[field] as ReadState<AnswerOf<Field>>,
    ask,
    pick,
  });

/**
 * The data lies under two nested results. If either is absent this gives undefined and doesn't
 * throw.
 */
const dataOf = <Data>({ result }: Relayed<Data>): Data | undefined => result?.result?.data;

export const getChequeList = read(
  'selectedChequeInfo',
  (accountNumber: string) => bankApi.getChequeList(accountNumber),
  omitBaseHttpClientProperties,
);
/**
 * `index` belongs to the question, so the same series at another index is another question. An
 * answer without cheques becomes an empty list.
 */
export const getChequeSerieDetail = read(
  'chequeSeriesList',
  ({ accountNumber, serie, index }: { accountNumber: string; serie: string; index?: number }) =>
    bankApi.getChequeSerieList(accountNumber, serie, index),
  ({ cheques }) => cheques ?? [],
);
/**
 * `series` and `serial` keep the types they have in `Cheque` and are passed on unconverted,
 * because the bank is to get them just as it gave them.
 */
export const getChequeHistory = read(
  'chequeHistory',
  ({ series, serial, accountNumber }: Pick<Cheque, 'series' | 'serial'> & { accountNumber: string }) =>
    bankApi.getChequeHistory(series, serial, accountNumber),
  ({ history }) => history ?? [],
);
/**
 * Either layer may be absent: a result whose `objectValue` is null gives an empty list.
 */
export const setFollowUpCheckBookRequest = read(
  'followUpCheckBookRequest',
  (accountNumber: string) => bankApi.followUpCheckBookRequest({ accountNumber }),
  ({ result }) => result?.objectValue?.chequebookList ?? [],
);
/**
 * The call ignores its argument, but 'all' must still be passed, as a read is stored with its
 * question.
 */
export const chakadCartable = read(
  'chakadCartable',
  (_: All) => bankApi.chakadCartable(),
  (said) => dataOf(said) ?? [],
);
export const chakadBlockReasons = read(
  'blockReasons',
  (_: All) => bankApi.getChakadBlockReasons(),
  ({ result }) => result ?? [],
);

/**
 * Unlike the lists above, this read has no substitute for missing data: undefined is passed on, so
 * a page can tell "no cheque" from a cheque with empty fields. The inquiries below do the same.
 */
export const inquiryByHolder = read(
  'inquiryByHolderResult',
  (cheque: OfCheque) => bankApi.holderInquiry(cheque),
  dataOf,
);
export const inquiryByIssuer = read(
  'issuerInquiry',
  (cheque: OfCheque) => bankApi.issuerInquiry(cheque),
  dataOf,
);
export const setChakadTransferInquiry = read(
  'chakadTransferInquiry',
  (cheque: OfChequeType) => bankApi.getChakadTransferInquiry(cheque),
  dataOf,
);
export const setGuarantorInquiry = read(
  'guarantorInquiry',
  (cheque: OfCheque) => bankApi.getGuarantorInquiry(cheque),
  dataOf,
);
export const setGuaranteeInquiry = read(
  'guaranteeInquiry',
  (cheque: OfCheque) => bankApi.getChakadGuaranteeInquiry(cheque),
  dataOf,
);
export const chakadOwnerChequeStatusInquiry = read(
  'chakadOwnerChequeStatus',
  (cheque: OfCheque) => bankApi.getChakadOwnerChequeStatusInquiry(cheque),
  dataOf,
);
export const chakadDynamicInfoInquiry = read(
  'chakadDaynamicInfo',
  (items: ChequeItems) => bankApi.chakadDynamicInfoInquiry(items),
  dataOf,
);
export const chakadTransfersChainInquiry = read(
  'chakadTransferChain',
  (cheque: OfChequeType) => bankApi.chakadTransfersChainInquiry(cheque),
  dataOf,
);
