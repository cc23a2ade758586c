import { put } from 'redux-saga/effects';
import type { PhoneBill } from '../../../api/answers/bills';
import { BaseAPI } from '../../../api/baseApi';
import type { Answer } from '../../../api/rows';
import { calculateAmount, getBillTypeName } from '../../../bank/bills';
import { addCommas, getCardWithSeparator, getMaskedCard } from '../../../bank/digits';
import { resourcesI18n } from '../../../i18n';
import { wordsOf } from '../../../state/askBank';
import { commonActions, showFailure } from '../../../state/slices/common';
import { dashboard2Actions } from '../../../state/slices/dashboard2';
import { ask } from '../../../state/workers';
import { dashboardBillActions, type MobileBillWish } from './dashboardBillSlice';

class BillServiceProvider extends BaseAPI {
  constructor() {
    super({ suffix: 'Bill' });
  }

  getPayAndBillFromMobile = ({ mobileNumber: mobile }: { mobileNumber: string }) =>
    this.httpService.get<Answer<PhoneBill>>('GetPayAndBillIdFromMobile', { params: { mobile } });
}

type RowKey =
  'transactionType' | 'sourceCard' | 'sourceAccount' | 'billId' | 'payId' | 'billType' | 'billAmount';

function confirmationRows({ isCard, aocNumber }: MobileBillWish, { billId, payId }: PhoneBill) {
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
  const { mobileNumber = '', aocNumber: currentCard } = payload;
  yield put(commonActions.setLoading(true));
  try {
    const answer = yield* ask(new BillServiceProvider().getPayAndBillFromMobile, { mobileNumber });
    if (!answer.isSuccessful) return yield* showFailure(wordsOf(answer));
    const { payId, billId } = answer;
    yield put(dashboardBillActions.setCurrentMci({ currentCard, mobileNumber, payId, billId }));
    yield put(dashboard2Actions.setCurrentConfirmTransactionData(confirmationRows(payload, answer)));
  } finally {
    yield put(commonActions.setLoading(false));
  }
}
