export type VoucherOperator = {
  operatorKey: string;
  operatorName: string;
  /** 1 Irancell, 2 MCI, 3 Talya, 5 RighTel. */
  voucherType: number;
  vouchers: { amount: string; description: string }[];
};

export type VoucherOperators = { operatorVouchers: VoucherOperator[] };

export type VoucherMaxCount = { maximumVoucherCount: number };

/** A top-up lies between the two and is a multiple of the coefficient. */
export type TopUpBounds = {
  minimumVoucherAmount: number;
  maximumVoucherAmount: number;
  voucherCoefficient: number;
};

/** What a voucher is good for, in the answer to its purchase. */
export type VoucherCode = { voucherSerial?: string; voucherPIN?: string; voucherChargeMethod?: string };

export type RepeatPurchase = {
  id: number;
  /** The operator, as in `VoucherOperator`. */
  type: number;
  typeName: string;
  pan: string;
  /** Of the top-up, or of one voucher. */
  amount: string | number;
  /** Of a top-up. */
  mobile?: string;
  /** Of vouchers. */
  count?: number;
};

export type RepeatPurchases = { list: RepeatPurchase[] };
