// The central bank names its services in Persian only.

export const inquiryServiceList = [
  { code: 1, name: 'استعلام وضعیت انتقال چک' },
  { code: 2, name: 'استعلام توسط دارنده چک' },
  { code: 3, name: 'استعلام بر اساس اقلام چک' },
  { code: 5, name: 'استعلام زنجیره انتقالات و ذینفعان' },
  { code: 6, name: 'استعلام وضعیت چک برگشتی، رفع سوء اثر شده و چکهای در راه' },
];

/**
 * Codes 1 to 3 also occur among the inquiry services, so a code says which service is meant only
 * together with its list.
 */
export const guaranteeServiceList = [
  { code: 1, name: 'ضمانت چک' },
  { code: 2, name: 'استعلام وضعیت ضمانت چک' },
  { code: 3, name: 'درخواست ضمانت' },
  { code: 4, name: 'درخواست توقف ضمانت' },
];

/**
 * A string, like the other codes of `chequeTypeList`; the service codes above are numbers, and a
 * strict comparison between the two kinds fails.
 */
export const ORDINARY_CHEQUE = '1';

export const chequeTypeList = [
  { code: ORDINARY_CHEQUE, name: 'عادی' },
  { code: '2', name: 'بانکی (چک تضمینی)' },
  { code: '3', name: 'رمزدار' },
  { code: '4', name: 'موردی' },
];
