import { put } from 'redux-saga/effects';
import type { Answer } from '@/api/rows';
import { TransferMoneyServiceProvider as service } from '@/api/TransferMoneyServiceProvider';
import { cardNumberIsLoan } from '@/bank/destinationKinds';
import { cleanLoanStatusResponse } from '@/bank/loanStatus';
import { omitBaseHttpClientProperties as fieldsOf } from '@/bank/omitBaseHttpClientProperties';
import { loanStatusActions } from '@/domain/loanStatus/loan2Slice';
import {
  transferMoneyActions as actions,
  type ConfirmationWish,
  type InquiryWish,
  type LoanStatusWish,
  type Owner,
} from '@/domain/operation/transferMoney/transferMoneySlice';
import { answerOrAlert, askBank, reasonOf, shortReasonOf } from '@/state/askBank';
import { showFailure } from '@/state/slices/common';
import { ask, read } from '@/state/workers';

type Question<Said> = () => Promise<{ data: Said }>;

/** The form offers to ask again where it needs them. */
export function* fetchConfig() {
  const { said } = yield* ask(() => askBank(service.fetchConfig));
  if (said) yield put(actions.setConfigs(fieldsOf(said)));
}

export function* fetchMinAndMaxValues() {
  const answers = yield* ask(() =>
    Promise.all([
      service.fetchMinPayaAmount(),
      service.fetchMaxPayaAmount(),
      service.fetchMaxSatnaAmount(),
      service.fetchMinSatnaAmount(),
    ]),
  );
  const [minPayaAmount, maxPayaAmount, maxSatnaAmount, minSatnaAmount] = answers.map(
    ({ data }) => data.result ?? ('' as const),
  );
  yield put(actions.setMinAndMaxValues({ minPayaAmount, maxPayaAmount, minSatnaAmount, maxSatnaAmount }));
}

const inquiries: Record<InquiryWish['type'], (number: string) => ReturnType<Question<Answer<Owner>>>> = {
  account: service.fetchAccountInquiry,
  card: (number) => service.fetchCardInquiry(number),
  iban: (number) => service.fetchIbanInquiry(number, false),
};

export function* fetchInquiry({ payload: { type, value } }: { payload: InquiryWish }) {
  if (type === 'card' && cardNumberIsLoan(value)) {
    // Its owner comes with the loan's status.
    yield put(
      actions.setInquiry({ data: { firstName: '', lastName: '', fullName: '', inquiryTransactionId: '' } }),
    );
    return;
  }
  const words = type === 'account' ? shortReasonOf : reasonOf;
  const { said, refusal, failure } = yield* ask(() => askBank(() => inquiries[type](value), words));
  if (said) {
    yield put(actions.setInquiry({ data: fieldsOf(said) }));
    yield* fetchWhatIsMissing();
    return;
  }
  if (refusal) yield* showFailure(failure);
  yield put(actions.setInquiry({ data: {}, errorMessage: failure }));
}

/** The form asks for its rules once, as it opens. If the bank was out of reach then, it is back now. */
function* fetchWhatIsMissing() {
  const { configs, maxPayaAmount } = yield* read((state) => state.transferMoney);
  if (!Object.keys(configs).length) yield put(actions.setConfigs({}, { sagas: true }));
  if (maxPayaAmount === '') yield put(actions.setMinAndMaxValues({}, { sagas: true }));
}

function* askForStatus({ type, selectedNumber }: LoanStatusWish) {
  const isCard = type === 'card' || type === 'loanCard';
  const answer = yield* answerOrAlert(() =>
    (isCard ? service.fetchCardLoanStatus : service.fetchAccountLoanStatus)(selectedNumber),
  );
  return answer && fieldsOf(answer);
}

export function* fetchLoanStatus({ payload }: { payload: LoanStatusWish }) {
  const status = yield* askForStatus(payload);
  if (!status) return;
  yield put(loanStatusActions.setLoanStatusPreview(cleanLoanStatusResponse(status)));
  yield put(loanStatusActions.setPureLoanStatus(status));
}

function askForSummary({ type, model }: ConfirmationWish): ReturnType<Question<Answer<Owner>>> {
  if (type === 'iban') return service.fetchIbanDestinationSummary(model);
  return type === 'card'
    ? service.fetchCardDestinationSummary(model)
    : service.fetchAccountDestinationSummary(model);
}

export function* fetchConfirmTransaction({ payload }: { payload: ConfirmationWish }) {
  const { said, refusal, failure } = yield* ask(() => askBank(() => askForSummary(payload)));
  if (said) {
    let owner: Owner = fieldsOf(said);
    const loan = payload.loan && (yield* askForStatus(payload.loan));
    if (owner.isWithoutInquiry) {
      // Satna can't always tell the owner whom the form's own inquiry has named.
      const { inquiry } = yield* read((state) => state.transferMoney);
      owner = { ...owner, ...inquiry, isWithoutInquiry: true };
    }
    // The form's own inquiry may have failed: it goes by this answer then.
    else yield put(actions.setInquiry({ data: owner }));
    if (loan || !payload.loan)
      yield put(actions.setConfirmTransaction({ data: loan ? { ...owner, loan } : owner }));
    return;
  }
  yield* showFailure(failure);
  if (refusal) yield put(actions.setInquiry({ data: {}, errorMessage: refusal.message || failure }));
}
