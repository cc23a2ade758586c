import { resourcesI18n } from '@/i18n';

/** RighTel's code is 5: no operator has the 4. */
const operators = [
  { key: 'Irancell', code: 1, fa: 'ایرانسل', en: 'Irancell' },
  { key: 'Mci', code: 2, fa: 'همراه اول', en: 'Mci' },
  { key: 'Talya', code: 3, fa: 'تالیا', en: 'Talya' },
  { key: 'RighTel', code: 5, fa: 'رایتل', en: 'Rightel' },
] as const;

export type OperatorKey = (typeof operators)[number]['key'];

export type VoucherEntry = { amount: string | number; description: string };

/** A mobile operator as the bank offers it, which may be one that the table above doesn't know. */
export type Operator = { name: string; key: string; voucherType?: number; vouchers?: VoucherEntry[] };

const byKey = (key?: string) => operators.find((operator) => operator.key === key);
const byCode = (code: number) => operators.find((operator) => operator.code === code);

export const mapOperatorForHarim = (operator?: { key?: string } | null) => byKey(operator?.key)?.code;

/** What a purchase and its PIN request call the operator. Without any code it is 0, never another's. */
export const operatorCode = (operator: Operator) =>
  operator.voucherType || mapOperatorForHarim(operator) || 0;

export const operatorKeyOf = (code: number) => byCode(code)?.key ?? '';

export const operatorPicture = ({ key }: Operator) => byKey(key)?.key ?? 'Mci';

/** The assistant hears Persian, whatever the language of the list. */
export const isCalled = (operator: Operator, spokenName: string) =>
  spokenName === operator.name || spokenName === byKey(operator.key)?.fa;

/** For receipts that are made on the phone. */
export const getOperatorName = (code: number) => byCode(code)?.[resourcesI18n.language] ?? '';

type Listed = { operatorKey: string; operatorName: string } & Pick<Operator, 'voucherType' | 'vouchers'>;

export const readOperators = (operatorVouchers: Listed[]): Operator[] =>
  operatorVouchers.map(({ operatorName, operatorKey, voucherType, vouchers }) => ({
    name: operatorName,
    key: operatorKey,
    voucherType,
    vouchers,
  }));
