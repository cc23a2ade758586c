import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';

/** The fields of the rows below. */
export const furtherFields = {
  setChequeBookSuccessResult: false,
  chequeConfirmTransaction: {
    batchDetails: '',
    description: '',
    extraInformation: '',
    keyValues: [] as object[],
  },
  isFirstTime: true,
  sayyadId: '',
  isRegisterAccountInfoOpened: false,
  isRegisterConfirmInfoOpened: false,
  isTransferChequeReceiverListOpen: false,
  isChakadChequeBookOpened: false,
  inquiryResult: {},
  isInquiryResultOpen: false,
  chakadGuaranteeStep: 0,
};

type Field = keyof typeof furtherFields;

/** The vocabulary that no page uses: a creator, its type, the field that it sets, and the type for a saga. */
const table = [
  ['setChequeBookSuccessResult', 'SET_CHEQUE_BOOK_SUCCESS_RESULT', 'setChequeBookSuccessResult'],
  ['chequeConfirm', 'SET_CHEQUE_CONFIRM', 'chequeConfirmTransaction', 'SAGA_SET_CHEQUE_CONFIRM'],
  [
    'addChequeBookConfirm',
    'SET_ADD_CHEQUE_CONFIRM',
    'chequeConfirmTransaction',
    'SAGAS_SET_ADD_CHEQUE_CONFIRM',
  ],
  ['chequeBlockConfirm', 'SET_CHEQUE_BLOCK_CONFIRM', undefined, 'SAGA_SET_CHEQUE_BLOCK_CONFIRM'],
  ['setBranchesFields', 'SAGA_SET_BRANCHES_FIELDS'],
  ['setIsFirstTime', 'SET_IS_FIRST_TIME', 'isFirstTime'],
  ['setSayyadId', 'SET_SAYYAD_ID', 'sayyadId'],
  ['openRegisterAccountInfoModal', 'SET_REGISTER_ACCOUNT_INFO_MODAL_OPENED', 'isRegisterAccountInfoOpened'],
  ['openRegisterConfirmInfoModal', 'SET_REGISTER_CONFIRM_MODAL_OPENED', 'isRegisterConfirmInfoOpened'],
  [
    'setTransferChequeReceiverListModalOpened',
    'SET_TRANSFER_CHEQUE_RECEIVER_LIST_MODAL_OPENED',
    'isTransferChequeReceiverListOpen',
  ],
  ['submitChequeTransfer', 'SAGA_SUBMIT_TRANSFER_CHEQUE'],
  ['getChakadChequeDetails', 'SAGA_GET_CHAKAD_CHEQUE_DETAILS'],
  ['setIsChakadChequeBookOpened', 'SET_IS_CHAKAD_CHEQUEBOOK_OPENED', 'isChakadChequeBookOpened'],
  ['getHolderInquiry', 'SAGA_GET_HOLDER_INQUIRY'],
  ['getIssuerInquiry', 'SAGA_GET_ISSUER_INQUIRY'],
  ['getTransferInquiry', 'SAGA_GET_TRANSFER_INQUIRY'],
  ['setInquiryResult', 'SET_INQUIRY_RESULT', 'inquiryResult'],
  ['openInquryResultModal', 'SET_IS_INQUIRY_RESULT_OPENED', 'isInquiryResultOpen'],
  ['setChakadGuaranteeStep', 'SET_CHAKAD_GUARANTEE_STEP', 'chakadGuaranteeStep'],
  ['handleCartableOperation', 'SAGAS_CARTABLE_OPERATION'],
] as const satisfies [creator: string, type: string, field?: Field, sagasType?: string][];

type Creator = (typeof table)[number][0];

const name = createReduxConstant('DASHBOARD_CHEQUE');

const rows = table.map(([creator, type, field, sagasType]) => {
  const plain = name(type);
  return { creator, plain, field, create: actionCreator<unknown>(plain, sagasType && name(sagasType)) };
});

export const furtherActions = Object.fromEntries(
  rows.map(({ creator, create }) => [creator, create]),
) as Record<Creator, ReturnType<typeof actionCreator<unknown>>>;

export const furtherHandlers: Record<string, Field> = Object.fromEntries(
  rows.flatMap(({ plain, field }) => (field ? [[plain, field]] : [])),
);
