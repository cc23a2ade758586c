import { bankApi } from '@/api/bankApi';
import type { VoucherPurchase } from '@/api/requests';
import { type Operator, operatorCode } from '@/bank/operators';
import { operate, receiptOf } from '@/domain/operation/operate';
import { leavesTrace } from '@/domain/operation/perform';
import { type Charge, chargeName, chargeRows, totalOf, voucherCodeRows } from '@/domain/payees/chargeRows';
import { balanceMoved } from '@/domain/records/balanceActions';
import {
  BUY_VOUCHER_SUCCESSFUL,
  GET_TOPUP_VOUCHER_TYPES_SUCCESSFUL,
  GET_VOUCHER_TYPES_LOADING,
  GET_VOUCHER_TYPES_SUCCESSFUL,
  SELECT_MOBILE_NUMBER,
  SELECT_OPERATOR,
  SELECT_OPERATOR_TOP_UP,
} from '@/state/actionTypes';
import { askBank } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { builtInOperators } from './builtInOperators';

/** Without an operator the choice is taken back. */
const selectOperatorBy = (type: string) => (operator?: Operator) => ({ type, payload: { operator } });
export const selectOperator = selectOperatorBy(SELECT_OPERATOR);
export const selectOperatorTopUp = selectOperatorBy(SELECT_OPERATOR_TOP_UP);

export const selectMobileNumber = (mobileNumber: string) => ({
  type: SELECT_MOBILE_NUMBER,
  payload: { mobileNumber },
});

/** The bank's list, or else the built-in one. */
async function operatorsFor(kind: Charge['type']) {
  const { said } = await askBank(kind === 'topUp' ? bankApi.getTopupVoucherTypes : bankApi.getVoucherTypes);
  return { operatorVouchers: said?.operatorVouchers ?? builtInOperators(kind) };
}

export const getVoucherTypes = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: GET_VOUCHER_TYPES_LOADING });
  dispatch({ type: GET_VOUCHER_TYPES_SUCCESSFUL, payload: await operatorsFor('voucher') });
};

export const topupGetVoucherTypes = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: GET_TOPUP_VOUCHER_TYPES_SUCCESSFUL, payload: await operatorsFor('topUp') });
};

/** A charge with the secrets of its card. */
export type Purchase = Charge & { cardPassword?: string; cardPasswordOtp?: string };

const buyVoucherRequest = (purchase: Purchase, isRepetitive: boolean): VoucherPurchase => ({
  cardInfo: {
    cvv2: '',
    expirationDate: '0000',
    pan: purchase.selectedCard.number,
    pin2: purchase.cardPassword,
    oTPPassword: purchase.cardPasswordOtp ?? '',
  },
  voucherType: operatorCode(purchase.selectedOperator),
  isRepetitive,
  ...(purchase.type === 'topUp'
    ? { amount: purchase.amount }
    : { voucherCount: purchase.numberOfVoucher, voucherAmount: purchase.amount }),
  mobileNumber: purchase.mobileNumber,
});

export function buyVoucher(purchase: Purchase, isRepetitive: boolean) {
  const isTopUp = purchase.type === 'topUp';
  const buy = isTopUp ? bankApi.buyTopUpVoucher : bankApi.buyPurchaseVoucher;
  return operate(
    {
      type: 'voucher',
      name: chargeName(purchase),
      unknownText: isTopUp ? 'common.outcomeUnknown' : 'common.receiptUnknown',
      acceptedText: isTopUp ? undefined : 'Voucher.codeOnReceipt',
      send: () => buy(buyVoucherRequest(purchase, isRepetitive)),
      readReceipt: receiptOf(isTopUp ? 'topUpVoucher' : 'purchaseVoucher'),
      refusalHasReceipt: leavesTrace,
      // If the bank's receipt can't be read, only these rows bring the code to whoever has paid for it.
      ownRows: (answer) => [...chargeRows(purchase), ...voucherCodeRows(answer)],
    },
    {
      receiptAction: BUY_VOUCHER_SUCCESSFUL,
      onDone: (dispatch) =>
        dispatch(balanceMoved('card', purchase.selectedCard.number, `-${totalOf(purchase)}`)),
    },
  );
}
