/*
 * Works out in rials what opening an account costs, and shapes the result into the two records
 * that go out with a payment. feesOf adds up the fees of the profile, costsOf puts the deposit and
 * the other charges on top, and both builders take those finished costs, so that the card and the
 * account are given the same total.
 */
import { rials } from '@/bank/amounts';
import type { Opening } from '@/domain/opening/openAccountSlice';
import { APP_ID } from '@/domain/pin/dynamicPin';
import type { PayingCard } from './usePayingCard';

/** What the chosen profile itself costs. */
export function feesOf({ seporde, getCard }: Opening) {
  const opening = rials(seporde?.accountOpeningFee);
  const stamp = rials(seporde?.stampFee);
  // Zero without a card, so the sum can always include it: fees of 100, 20 and 50 give 170 with a
  // card and 120 without.
  const card = getCard ? rials(seporde?.cardIssuanceFee) : 0n;
  return { opening, stamp, card, sum: opening + stamp + card };
}

export function costsOf(opening: Opening, openAccountFee?: number) {
  const fees = feesOf(opening);
  const deposit = rials(opening.feeAmount);
  const other = rials(opening.seporde?.inquiryFee) + rials(openAccountFee);
  return { ...fees, deposit, other, total: deposit + fees.sum + other };
}

type Costs = ReturnType<typeof costsOf>;

export const payModelOf = (opening: Opening, costs: Costs, cardInfo: PayingCard['cardInfo']) => ({
  cardInfo,
  amount: Number(costs.total),
  appId: APP_ID,
  customerCode: opening.customerCode,
  mobileNumber: opening.mobileNumber,
  nationalId: opening.nationalCode,
});

/**
 * The single fees go out beside a depositAmount that already contains them. inquiryFee carries
 * costs.other, which is the profile's inquiry fee and openAccountFee together.
 */
export const createAccountModelOf = ({ seporde, ...opening }: Opening, costs: Costs) => ({
  dateTime: new Date().toISOString(),
  accountUsageId: opening.accountUsageId?.[0]?.accountUsageId,
  deliveryBranch: opening.deliveryBranch?.branchCode,
  getCard: opening.getCard,
  customerCode: opening.customerCode,
  // The bank takes the fees out of it.
  depositAmount: Number(costs.total),
  emailAddress: '',
  interestAccountNo: '',
  profileProductCode: seporde?.productCode,
  phoneNumber: opening.mobileNumber,
  feeAmount: seporde?.accountOpeningFee ?? 0,
  stampFee: seporde?.stampFee ?? 0,
  appId: APP_ID,
  cardIssuanceFee: opening.getCard ? (seporde?.cardIssuanceFee ?? 0) : 0,
  inquiryFee: Number(costs.other),
  nationalId: opening.nationalCode,
});
