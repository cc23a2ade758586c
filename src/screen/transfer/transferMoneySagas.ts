import { all, delay, put, race } from 'redux-saga/effects';
import { type HttpFailure, PATIENCE } from '@/api/http';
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
import { resourcesI18n } from '@/i18n';
import { answerOrAlert, askBank, reasonOf, shortReasonOf } from '@/state/askBank';
import { showFailure } from '@/state/slices/common';
import { soon } from '@/state/soon';
import { ask, read } from '@/state/workers';
import type { RootState } from '@/store';

type Question<Said> = () => Promise<{ data: Said }>;

/**
 * Where the connection is lost, the form offers to ask again. An HTTP error is an answer. After one the rules are asked
 * for anew, and a form that opens meanwhile waits as it did at first.
 */
export function* fetchConfig() {
  const { configs: former } = yield* read((state) => state.transferMoney);
  yield put(actions.setConfigs({}));
  let isLost = false;
  const request = () =>
    service.fetchConfig().catch((failure: HttpFailure) => {
      isLost = !failure.response;
      throw failure;
    });
  const heard = yield* ask(() => soon(askBank(request)));
  yield put(actions.setConfigs(heard?.said ? fieldsOf(heard.said) : isLost ? former : null));
}

const limits = {
  minPayaAmount: service.fetchMinPayaAmount,
  maxPayaAmount: service.fetchMaxPayaAmount,
  minSatnaAmount: service.fetchMinSatnaAmount,
  maxSatnaAmount: service.fetchMaxSatnaAmount,
};
type Limit = keyof typeof limits;
const allLimits = Object.keys(limits) as Limit[];

const selectMissingLimits = ({ transferMoney }: RootState) =>
  allLimits.filter((name) => transferMoney[name] === '');

function* fetchLimit(name: Limit) {
  const { said, refusal } = yield* ask(() => askBank(limits[name]));
  // The bank may leave out that it was successful, but the 0 of a refusal is no limit.
  const limit = said?.result ?? (refusal?.result || '');
  if (limit !== '') yield put(actions.setMinAndMaxValues({ [name]: limit }));
}

/** Each is kept as it comes: one that is lost takes no other with it. */
const fetchLimits = (names: Limit[]) => all(names.map(fetchLimit));

export function* fetchMinAndMaxValues() {
  yield fetchLimits(allLimits);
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
  const { configs } = yield* read((state) => state.transferMoney);
  if (configs && !Object.keys(configs).length) yield put(actions.setConfigs({}, { sagas: true }));
  if ((yield* read(selectMissingLimits)).length) yield put(actions.setMinAndMaxValues({}, { sagas: true }));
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
  if (payload.type === 'iban') yield race([fetchLimits(yield* read(selectMissingLimits)), delay(PATIENCE)]);
  const { said, refusal, failure } = yield* ask(() => askBank(() => askForSummary(payload)));
  if (said) {
    let owner: Owner = fieldsOf(said);
    if (!Object.keys(owner).length) return void (yield* showFailure(resourcesI18n.t('common.noInquiry')));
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
