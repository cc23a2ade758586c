import type { AccountProfile, Amount, NewAccount } from '@/api/answers/openAccount';
import { STEP_STATUS } from '@/bank/statuses';
import type { PinStatus } from '@/commons/ktv/PinRequest';
import type { TextKey } from '@/i18n';
import {
  OPEN_ACCOUNT_CHANGE,
  OPEN_ACCOUNT_CHECK_CARD_NATIONAL_CODE,
  OPEN_ACCOUNT_CLEAR,
  OPEN_ACCOUNT_HARIM_LOADING,
  OPEN_ACCOUNT_HARIM_READY,
  OPEN_ACCOUNT_HARIM_WAIT_REPEAT,
  OPEN_ACCOUNT_NAVIGATE,
  OPEN_ACCOUNT_SET_STEP,
  OPEN_ACCOUNT_USER_VERIFICATION,
} from '@/state/actionTypes';
import type { openAccountRoutes } from '@/state/routes';
import { sliceReducer } from '@/state/sliceReducer';

export type StepRoute = (typeof openAccountRoutes)[number];
export type StepStatus = (typeof STEP_STATUS)[keyof typeof STEP_STATUS];
export type Step = { id: number; title: TextKey; description: TextKey; route: StepRoute; status: StepStatus };

export type Place = { code?: string; name?: string };
export type Branch = { branchCode?: string; branchName?: string };

/**
 * All that is known of an opening. After a resume `birthCity`, `seporde`, `receipt` and the branches are
 * there with their values missing: test a field, never the record.
 */
export type Opening = {
  /** The tracking code. */
  id?: string;
  nationalCode: string;
  mobileNumber: string;
  /** Jalali, "YYYY/MM/DD". */
  birthDate: string;
  requestType?: string;
  checkResult: unknown;

  customerCode: string;
  /** The number of the birth certificate. */
  legalId: string;
  faName: string;
  faLastName: string;
  fatherName: string;
  gender: string;
  latinFName: string;
  latinLName: string;
  /** The province, with the city in it. */
  birthCity?: (Place & { city?: Place }) | null;
  iDissueOffice?: (Place & { city?: Place }) | null;
  iDissueOfficeName?: string;
  docDeliveryBranch?: Branch;

  seporde?: Partial<AccountProfile>;
  /** The deposit, in spite of its name. */
  feeAmount: string;
  /** The profile's fees, in spite of its name. */
  minAmount?: Amount;
  getCard: boolean;
  deliveryBranch?: Branch;
  accountUsageId?: { accountUsageId?: number | string }[];
  receipt?: Partial<Omit<NewAccount, 'createAccountRseult'>> & {
    createAccountRseult?: Partial<NewAccount['createAccountRseult']>;
  };

  /** Missing until the opening has ended; then whether it ended with the request for a card. */
  haveCard?: boolean;
  success?: boolean;
  description: string;
  cardNumber: string;
  cardCvv2?: string;
  /** Jalali, "YYYY/MM". */
  expDate: string;
  /** The reference of the card's issuance. */
  requestNumber: string;
};

type State = Opening & {
  steps: Step[];
  harimStatus: PinStatus;
  /** Counts the fresh starts, so that a late answer finds out that its opening is gone. */
  round: number;
};

const stepRows: [title: TextKey, description: TextKey, route: StepRoute][] = [
  ['OpenAccount.firstStep', 'OpenAccount.authStepDescription', 'openAccountUserInfo'],
  ['OpenAccount.authentication', 'OpenAccount.authenticationStepDescription', 'openAccountCheckIdentity'],
  ['OpenAccount.addressAndIdInfo', 'OpenAccount.addressAndIdInfoDscription', 'openAccountIDConfirmation'],
  ['OpenAccount.shahabRetrieval', 'OpenAccount.shahabRetrievalStepDescription', 'openAccountShahab'],
  ['OpenAccount.chooseAcount', 'OpenAccount.openAccountStepDescription', 'openAccountUserAccount'],
  ['OpenAccount.payment', 'OpenAccount.paymentStepDescription', 'openAccountPayment'],
  ['OpenAccount.getRecieptCard', 'OpenAccount.getReceiptStepDescription', 'openAccountReceipt'],
];

const initialState: State = {
  nationalCode: '',
  mobileNumber: '',
  birthDate: '',
  checkResult: {},
  customerCode: '',
  legalId: '',
  faName: '',
  faLastName: '',
  fatherName: '',
  gender: '',
  latinFName: '',
  latinLName: '',
  feeAmount: '',
  getCard: false,
  description: '',
  cardNumber: '',
  expDate: '',
  requestNumber: '',
  steps: stepRows.map(([title, description, route], place) => ({
    id: place + 1,
    title,
    description,
    route,
    status: place ? STEP_STATUS.LOCKED : STEP_STATUS.BEGIN,
  })),
  harimStatus: 'init',
  round: 0,
};

type StepId = number | string;

const withStep = ({ steps }: State, id: StepId, change: Partial<Step>) => ({
  steps: steps.map((step) => (step.id === Number(id) ? { ...step, ...change } : step)),
});

const merge = (_: State, fields: Partial<State>) => fields;

export const openAccountReducer = sliceReducer(
  initialState,
  {
    [OPEN_ACCOUNT_CHECK_CARD_NATIONAL_CODE]: 'checkResult',
    [OPEN_ACCOUNT_USER_VERIFICATION]: merge,
    [OPEN_ACCOUNT_CHANGE]: merge,
    [OPEN_ACCOUNT_SET_STEP]: (state, { id, status }: { id: StepId; status: StepStatus }) =>
      withStep(state, id, { status }),
    [OPEN_ACCOUNT_NAVIGATE]: (state, { id, name }: { id: StepId; name: StepRoute }) =>
      withStep(state, id, { route: name }),
    [OPEN_ACCOUNT_HARIM_LOADING]: () => ({ harimStatus: 'loading' as const }),
    [OPEN_ACCOUNT_HARIM_WAIT_REPEAT]: () => ({ harimStatus: Date.now() }),
    [OPEN_ACCOUNT_HARIM_READY]: () => ({ harimStatus: 'init' as const }),
    [OPEN_ACCOUNT_CLEAR]: (state) => ({
      // A handler replaces only the fields that it names, and some have no initial value.
      ...Object.fromEntries(Object.keys(state).map((field) => [field, undefined])),
      ...initialState,
      round: state.round + 1,
    }),
  },
  { lasts: 'profile' },
);
