import { rials } from '../../../bank/amounts';
import { isOlvanaCard } from '../../../bank/bankDirectory';
import type { Opening } from '../../../domain/opening/openAccountSlice';
import { APP_ID } from '../../../domain/pin/dynamicPin';
import type { CardPin } from '../../../domain/pin/useCardPin';

/** What the chosen profile itself costs. */
export function feesOf({ seporde, getCard }: Opening) {
  const opening = rials(seporde?.accountOpeningFee);
  const stamp = rials(seporde?.stampFee);
  const card = getCard ? rials(seporde?.cardIssuanceFee) : 0n;
  return { opening, stamp, card, sum: opening + stamp + card };
}

export function costsOf(opening: Opening, openAccountFee?: number) {
  const fees = feesOf(opening);
  const deposit = rials(opening.feeAmount);
  const other = rials(opening.seporde?.inquiryFee) + rials(openAccountFee);
  return { ...fees, deposit, other, total: deposit + fees.sum + other };
}

export type Costs = ReturnType<typeof costsOf>;
type CardInfo = CardPin['cardInfo'];

/** Of its own cards the bank wants the number alone. */
export const printOf = ({
  pan,
  cvv2 = '',
  expirationDate = '',
}: Pick<CardInfo, 'pan'> & Partial<CardInfo>) =>
  isOlvanaCard(pan) ? { pan, cvv2: '', expirationDate: '' } : { pan, cvv2, expirationDate };

export const payModelOf = (opening: Opening, costs: Costs, cardInfo: CardInfo) => ({
  cardInfo: { ...printOf(cardInfo), pin2: cardInfo.pin2 },
  amount: Number(costs.total),
  appId: APP_ID,
  customerCode: opening.customerCode,
  mobileNumber: opening.mobileNumber,
  nationalId: opening.nationalCode,
});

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
