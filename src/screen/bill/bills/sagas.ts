/*
 * Turns a mobile number into a bill that is ready to confirm. The worker raises the loading flag,
 * asks the bank, lowers the flag, and then stores the identifiers and the confirmation rows in two
 * slices. When the call fails or an identifier is missing, it ends before either slice is touched.
 */
import { put } from 'redux-saga/effects';
import type { PhoneBill } from '@/api/answers/bills';
import { BaseAPI } from '@/api/baseApi';
import type { Answer } from '@/api/rows';
import { calculateAmount, getBillTypeName } from '@/bank/bills';
import { addCommas, getCardWithSeparator, getMaskedCard } from '@/bank/digits';
import { resourcesI18n } from '@/i18n';
import { answerOrAlert, reasonOf } from '@/state/askBank';
import { commonActions, showFailure } from '@/state/slices/common';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { dashboardBillActions, type MobileBillWish } from './dashboardBillSlice';

class BillServiceProvider extends BaseAPI {
  constructor() {
    super({ suffix: 'Bill' });
  }

  /**
   * The suffix of the class and this name together form the path Bill/GetPayAndBillIdFromMobile.
   */
  getPayAndBillFromMobile = ({ mobileNumber: mobile }: { mobileNumber: string }) =>
    this.httpService.get<Answer<PhoneBill>>('GetPayAndBillIdFromMobile', { params: { mobile } });
}

type RowKey =
  'transactionType' | 'sourceCard' | 'sourceAccount' | 'billId' | 'payId' | 'billType' | 'billAmount';

type BillIds = { billId: string; payId: string };

/**
 * The bank's identifiers are enough for the rows: the type is derived from billId and the amount
 * from payId, so 48740139 shows as 487,000.
 */
function confirmationRows({ isCard, aocNumber }: MobileBillWish, { billId, payId }: BillIds) {
  const { t } = resourcesI18n;
  const row = (key: RowKey, value: string) => ({
    key,
    name: t(`confirmTransaction.rows.${key}`),
    value,
    displayedValue: value,
  });
  return [
    row('transactionType', t(`confirmTransaction.rows.${isCard ? 'mci' : 'mciAccount'}`)),
    isCard
      ? row('sourceCard', getCardWithSeparator(getMaskedCard(aocNumber)) ?? '')
      : row('sourceAccount', aocNumber),
    row('billId', billId),
    row('payId', payId),
    row('billType', getBillTypeName(billId)),
    { ...row('billAmount', addCommas(calculateAmount(payId))), suffix: t('common.rial') },
  ];
}

/** Looks a mobile number's bill up, and prepares the rows of its confirmation. */
export function* getPayAndBillIdFromMobile({ payload }: { payload: MobileBillWish }) {
  // currentCard takes whatever pays, so it holds an account number when isCard is false.
  const { mobileNumber = '', aocNumber: currentCard } = payload;
  yield put(commonActions.setLoading(true));
  const answer = yield* answerOrAlert(
    async () => ({ data: await new BillServiceProvider().getPayAndBillFromMobile({ mobileNumber }) }),
    reasonOf,
    'refusals',
  );
  // Lowered before the answer is looked at, so that a refused or lost call does not leave the page
  // loading. Of these two, the refusal is the one shown to the customer.
  yield put(commonActions.setLoading(false));
  if (!answer) return;
  const { payId, billId } = answer;
  // Without them there is nothing to pay, whatever the answer calls itself.
  if (!payId || !billId) return yield* showFailure(resourcesI18n.t('common.serverError'));
  yield put(dashboardBillActions.setCurrentMci({ currentCard, mobileNumber, payId, billId }));
  yield put(dashboard2Actions.setCurrentConfirmTransactionData(confirmationRows(payload, { payId, billId })));
}
