import { put } from 'redux-saga/effects';
import type { Answer, Envelope } from '../../api/rows';
import { TransferMoneyServiceProvider as service } from '../../api/TransferMoneyServiceProvider';
import { cardNumberIsLoan } from '../../bank/destinationKinds';
import { cleanLoanStatusResponse } from '../../bank/loanStatus';
import { omitBaseHttpClientProperties as fieldsOf } from '../../bank/omitBaseHttpClientProperties';
import { loanStatusActions } from '../../domain/loanStatus/loan2Slice';
import {
  transferMoneyActions as actions,
  type ConfirmationWish,
  type InquiryWish,
  type LoanStatusWish,
  type Owner,
} from '../../domain/operation/transferMoney/transferMoneySlice';
import { resourcesI18n } from '../../i18n';
import { reasonOf } from '../../state/askBank';
import { showFailure } from '../../state/slices/common';
import { ask, read, reportFault } from '../../state/workers';

type Question<Said> = () => Promise<{ data: Said }>;

/** The bank's answer, or nothing where none came. */
function* hear<Said>(question: Question<Said>) {
  try {
    const { data } = yield* ask(question);
    return data;
  } catch (failure) {
    reportFault(failure);
    return undefined;
  }
}

const failureOf = (answer?: Envelope) => (answer ? reasonOf(answer) : resourcesI18n.t('common.noInternet'));

export function* fetchConfig() {
  const answer = yield* hear(service.fetchConfig);
  if (answer?.isSuccessful) yield put(actions.setConfigs(fieldsOf(answer)));
  else if (answer) yield* showFailure(failureOf(answer));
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
  const answer = yield* hear(() => inquiries[type](value));
  if (answer?.isSuccessful) {
    yield put(actions.setInquiry({ data: fieldsOf(answer) }));
    yield* fetchWhatIsMissing();
    return;
  }
  const errorMessage = (type === 'account' && answer?.message) || failureOf(answer);
  if (answer) yield* showFailure(errorMessage);
  yield put(actions.setInquiry({ data: {}, errorMessage }));
}

/** The form asks for its rules once, as it opens. If the bank was out of reach then, it is back now. */
function* fetchWhatIsMissing() {
  const { configs, maxPayaAmount } = yield* read((state) => state.transferMoney);
  if (!configs.noPassLimits) yield put(actions.setConfigs({}, { sagas: true }));
  if (maxPayaAmount === '') yield put(actions.setMinAndMaxValues({}, { sagas: true }));
}

export function* fetchLoanStatus({ payload: { type, selectedNumber } }: { payload: LoanStatusWish }) {
  const isCard = type === 'card' || type === 'loanCard';
  const answer = yield* hear(() =>
    (isCard ? service.fetchCardLoanStatus : service.fetchAccountLoanStatus)(selectedNumber),
  );
  if (!answer?.isSuccessful) return yield* showFailure(failureOf(answer));
  const status = fieldsOf(answer);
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
  const answer = yield* hear(() => askForSummary(payload));
  if (answer?.isSuccessful) {
    yield put(actions.setConfirmTransaction({ data: fieldsOf(answer) }));
    return;
  }
  yield* showFailure(failureOf(answer));
  if (answer) yield put(actions.setInquiry({ data: {}, errorMessage: answer.message || failureOf(answer) }));
}
