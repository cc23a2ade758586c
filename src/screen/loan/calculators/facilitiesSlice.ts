/*
 * Holds what the loan score form shows: the offered loan types and purposes, the score, the
 * inquiries and their progress. Most actions put their payload straight into one field through the
 * map given to `sliceReducer`. The requests for a score, for inquiries and for a validation have
 * no entry in that map, so they leave this state as it is. The form derives its phase from
 * `creditCalculationResult`, `inquiryStatus` and `othersInquiryCompleted` together.
 */
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

/**
 * `loanTypeId` may come as text, while `ScoreRequest` wants a number, so '5' has to be turned into
 * 5 on the way.
 */
type LoanType = { loanTypeId: number | string; loanTypeDescription: string; duration: number };
/** A purpose for which a loan may be used: its key and its text. */
export type Major = { i: number | string; d: string };
/** Any status but "completed", "failed" and "processing" means that it waits. */
export type InquiryItem = { tip: string; status?: string; errorMessage?: string };
export type FacilityAccount = { accountNo: string; openingDate?: string; organizationCode?: string | number };

/**
 * Both ends may be missing in the store; a `ScoreRequest` requires both.
 */
type DatesRange = { startDate?: string; endDate?: string };
/**
 * The form shows a missing `receivableLoans` as 0, but hides the row of a missing `actualCredit`.
 */
type Score = { receivableLoans?: number; actualCredit?: number };
type ScoreRequest = Required<DatesRange> & {
  accountNumber: string;
  loanRequestBranchCode: FacilityAccount['organizationCode'];
  requestedLoanTypeId: number;
};
/**
 * What the inquiries and the validation both need. `major` is the key alone, and 0 is a valid key,
 * so test it against undefined and not for truth.
 */
type Application = {
  major: Major['i'];
  nationalCode: string | null;
  amount: number;
  account: FacilityAccount;
};

/**
 * Builds the names of the actions under one common prefix for this slice.
 */
const name = createReduxConstant('FACILITIES');

const facilitiesTypes = {
  SET_LOAN_TYPES: name('SET_LOAN_TYPES'),
  SET_MAJORS: name('SET_MAJORS'),
  SET_LOAN_TYPES_DATES_RANGE: name('SET_LOAN_TYPES_DATES_RANGE'),
  SET_CREDIT_CALCULATION_RESULT: name('SET_CREDIT_CALCULATION_RESULT'),
  SET_INQUIRY_ITEMS: name('SET_INQUIRY_ITEMS'),
  SET_INQUIRY_STATUS: name('SET_INQUIRY_STATUS'),
  SET_OTHERS_INQUIRY_COMPLETED: name('SET_OTHERS_INQUIRY_COMPLETED'),
  SET_LOADING: name('SET_LOADING'),
  LOCAL_RESET: name('LOCAL_RESET'),
  // The bank has no service for these three requests yet, so no saga takes them.
  SAGAS_SET_CREDIT_CALCULATION_RESULT: name('SAGAS_SET_CREDIT_CALCULATION_RESULT'),
  REQUEST_OTHERS_INQUIRY: name('REQUEST_OTHERS_INQUIRY'),
  SAGAS_SET_APPLICANT_VALIDATION_REPORT: name('SAGAS_SET_APPLICANT_VALIDATION_REPORT'),
};
const types = facilitiesTypes;

/**
 * `setCreditCalculationResult` has two types because it serves two ways: a `Score` goes to the
 * reducer, while a `ScoreRequest` is sent with `{ sagas: true }` as the wish for a score. That is
 * why its payload is a union of both.
 */
export const facilitiesActions = {
  setLoanTypes: actionCreator<LoanType[]>(types.SET_LOAN_TYPES),
  setMajors: actionCreator<Major[]>(types.SET_MAJORS),
  setLoanTypesDatesRange: actionCreator<DatesRange | null>(types.SET_LOAN_TYPES_DATES_RANGE),
  setCreditCalculationResult: actionCreator<Score | ScoreRequest | null>(
    types.SET_CREDIT_CALCULATION_RESULT,
    types.SAGAS_SET_CREDIT_CALCULATION_RESULT,
  ),
  setInquiryItems: actionCreator<InquiryItem[]>(types.SET_INQUIRY_ITEMS),
  setInquiryStatus: actionCreator<string>(types.SET_INQUIRY_STATUS),
  setOthersInquiryCompleted: actionCreator<boolean>(types.SET_OTHERS_INQUIRY_COMPLETED),
  requestOthersInquiry: actionCreator<Application>(types.REQUEST_OTHERS_INQUIRY),
  setApplicantValidationReport: actionCreator<Application & { selectedLoanType: LoanType }>(
    types.SAGAS_SET_APPLICANT_VALIDATION_REPORT,
  ),
  setLoading: actionCreator<boolean>(types.SET_LOADING),
  // Carries no payload, since the reducer needs none to go back to the start.
  clearStore: () => ({ type: types.LOCAL_RESET }),
};

/**
 * A phase starts from these values: no score hides the score card, and 'idle' with
 * `othersInquiryCompleted` false allows the inquiries once a score is there.
 */
const initialState = {
  loanTypes: [] as LoanType[],
  majors: [] as Major[],
  loanTypesDatesRange: null as DatesRange | null,
  creditCalculationResult: null as Score | null,
  inquiryItems: [] as InquiryItem[],
  /** Anything but "idle" means that the inquiries have begun. */
  inquiryStatus: 'idle',
  othersInquiryCompleted: false,
  loading: false,
};

/**
 * A string names the field that takes the payload. A new field needs its type, its creator and its
 * entry here, or its action changes nothing.
 */
export const facilities = sliceReducer(
  initialState,
  {
    [types.SET_LOAN_TYPES]: 'loanTypes',
    [types.SET_MAJORS]: 'majors',
    [types.SET_LOAN_TYPES_DATES_RANGE]: 'loanTypesDatesRange',
    [types.SET_CREDIT_CALCULATION_RESULT]: 'creditCalculationResult',
    [types.SET_INQUIRY_ITEMS]: 'inquiryItems',
    [types.SET_INQUIRY_STATUS]: 'inquiryStatus',
    [types.SET_OTHERS_INQUIRY_COMPLETED]: 'othersInquiryCompleted',
    [types.SET_LOADING]: 'loading',
    // Replaces the whole state, so an old score or finished inquiries can't outlast the reset.
    [types.LOCAL_RESET]: () => initialState,
  },
  { lasts: 'profile' },
);
