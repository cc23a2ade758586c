/*
 * Holds built-in lists of banks, order types and their states, and gives them out in one language
 * in the shape of the bank's answers. The tables carry both languages side by side; the exported
 * functions pick one and turn the tuples into objects. The own bank's code is not in the table but
 * comes from the caller.
 */
import type { Banks, OrderTypes } from '@/api/answers/reports';

// What Paya and Satna reports can be narrowed by, for when the bank's own lists can't be had.

type Language = 'fa' | 'en';
/**
 * The number identifies the entry, and only one of the two names reaches the result.
 */
type Named = [value: number, fa: string, en: string];

export const ORDER_TYPE = { incoming: 1, outgoing: 2 };

/**
 * Rows follow the English names, not the codes, except the own bank's, which stands between Kosar
 * and Melal. Nothing sorts them later, so this is the order that callers get.
 */
const banks = (ownCode: number): Named[] => [
  [63, 'بانک انصار', 'Ansar Bank'],
  [62, 'بانک آینده', 'Ayandeh Bank'],
  [10, 'بانک مرکزی', 'Central Bank'],
  [22, 'بانک توسعه تعاون', 'Cooperative Development Bank'],
  [51, 'موسسه اعتباری توسعه', 'Credit Institution for Development'],
  [66, 'بانک دی', 'Day Bank'],
  [55, 'بانک اقتصاد نوین', 'Eghtesad-e-Novin Bank'],
  [20, 'بانک توسعه صادرات ایران', 'Export Development Bank of Iran'],
  [60, 'بانک قرض‌الحسنه مهر ایران', 'Gharzolhasaneh Mehr Iran Bank'],
  [70, 'بانک قرض‌الحسنه رسالت', 'Gharzolhasaneh Resalat Bank'],
  [52, 'بانک قوامین', 'Ghavamin Bank'],
  [65, 'بانک حکمت ایرانیان', 'Hekmat Iranian Bank'],
  [95, 'بانک مشترک ایران-ونزوئلا', 'Iran-Venezuela Bi-National Bank'],
  [69, 'بانک ایران زمین', 'Iran Zamin Bank'],
  [53, 'بانک کارآفرین', 'Karafarin Bank'],
  [16, 'بانک کشاورزی', 'Keshavarzi Bank'],
  [73, 'موسسه اعتباری کوثر مرکزی', 'Kosar Credit Institution'],
  [ownCode, 'بانک اولوانا', 'Olvana Bank'],
  [75, 'موسسه اعتباری ملل', 'Melal Credit Institution'],
  [12, 'بانک ملت', 'Mellat Bank'],
  [17, 'بانک ملّی ایران', 'Melli Iran Bank'],
  [78, 'بانک خاور میانه', 'Middle East Bank'],
  [80, 'موسسه اعتباری نور', 'Noor Credit Institution'],
  [54, 'بانک پارسیان', 'Parsian Bank'],
  [57, 'بانک پاسارگاد', 'Pasargad Bank'],
  [21, 'پست بانک ایران', 'Post Bank Iran'],
  [13, 'بانک رفاه', 'Refah Bank'],
  [19, 'بانک صادرات', 'Saderat Iran Bank'],
  [56, 'بانک سامان', 'Saman Bank'],
  [11, 'بانک صنعت و معدن', 'Sanaat o Maadan Bank'],
  [58, 'بانک سرمایه', 'Sarmayeh Bank'],
  [15, 'بانک سپه', 'Sepah Bank'],
  [61, 'بانک شهر', 'Shahr Bank'],
  [59, 'بانک سینا', 'Sina Bank'],
  [18, 'بانک تجارت', 'Tejarat Bank'],
  [64, 'بانک گردشگری', 'Tourism Bank'],
];

/**
 * The position alone tells the directions apart, so swapping the two lists would still compile.
 */
type States = [incoming: Named[], outgoing: Named[]];

/**
 * These numbers mean something only together with their system: 21 is an incoming order here, but
 * an outgoing one in the Paya table below.
 */
const satna: States = [
  [
    [21, 'ارسال شده به شعبه', 'Sent to The Bank Branch'],
    [22, 'ارسال نشده به شعبه', 'Was Not Sent to The Bank Branch'],
    [23, 'برگشت شده', 'Rejected'],
  ],
  [
    [11, 'ارسال شده به بانک ها', 'Sent to The Bank'],
    [12, 'ارسال نشده به بانک ها', 'Was Not Sent to The Bank'],
    [13, 'برگشت شده', 'Returned'],
  ],
];

/**
 * Within this table no number occurs in both directions, and the same holds for Satna.
 */
const paya: States = [
  [
    [10, 'ارسال نشده به شعبه', 'Was Not Sent to The Bank Branch'],
    [11, 'ارسال شده به شعبه', 'Sent to The Bank Branch'],
    [40, 'برگشتی به بانک ها ارسال نگردیده', 'Reject Was Not Sent to The Bank'],
    [41, 'برگشتی به بانک ها ارسال گردیده', 'Returned to The Bank'],
  ],
  [
    [20, 'برگشتی به شعب ارسال نشده', 'Reject Was Not Sent to The Bank Branch'],
    [21, 'برگشتی به شعب ارسال شده', 'Returned to The Bank Branch'],
    [30, 'ارسال نشده به بانک ها', 'Was Not Sent to The Bank'],
    [31, 'ارسال شده به بانک ها', 'Sent to The Bank'],
  ],
];

/**
 * Builds an object of both names just to pick one by the language.
 */
const named = ([value, fa, en]: Named, language: Language) => ({ value, name: { fa, en }[language] });

/**
 * Puts the states under the direction they belong to, incoming first.
 */
const orderTypes = ([incoming, outgoing]: States, language: Language): OrderTypes['orderTypes'] => [
  {
    ...named([ORDER_TYPE.incoming, 'وارده', 'Entered'], language),
    transactionStatuses: incoming.map((state) => named(state, language)),
  },
  {
    ...named([ORDER_TYPE.outgoing, 'صادره', 'Issued'], language),
    transactionStatuses: outgoing.map((state) => named(state, language)),
  },
];

export const builtInOrderTypes = (language: Language) => ({
  satnaTypes: orderTypes(satna, language),
  payaTypes: orderTypes(paya, language),
});

/**
 * Codes are numbers here, so an own code of "099" becomes 99, without the zero that it has in an
 * IBAN. The entries call their number code rather than value, which is why the helper above isn't
 * used.
 */
export const builtInBanks = (language: Language, ownIbanCode: string): Banks['banks'] =>
  banks(Number(ownIbanCode)).map(([code, fa, en]) => ({ code, name: { fa, en }[language] }));
