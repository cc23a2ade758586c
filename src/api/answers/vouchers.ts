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

export type RepeatPurchase = {
  id: number;
  /** The operator, as in `VoucherOperator`. */
  type: number;
  typeName: string;
  pan: string;
  amount: string;
  /** Of a top-up. */
  mobile?: string;
  /** Of vouchers. */
  count?: number;
};

export type RepeatPurchases = { list: RepeatPurchase[] };
