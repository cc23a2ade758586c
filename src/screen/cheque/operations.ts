import type { ChakadPerson } from '@/api/answers/chakad';
import { bankApi } from '@/api/bankApi';
import type { Prepared } from '@/api/prepared';
import type {
  ChakadIssueModel,
  ChakadTransferRequest,
  DigitalChequeBookRequest,
  OfCheque,
} from '@/api/rows/chakad';
import type { ChequeDecision, SayadRegisterRequest } from '@/api/rows/cheques';
import { type Order, type Outcome, perform, type Verdict } from '@/domain/operation/perform';
import { operateWithResult } from '@/domain/operation/transferMoney/operateWithResult';
import type { TextKey } from '@/i18n';
import { reasonOf } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { cmsSign } from './cmsSign';
import { dashboardChequeActions } from './digitalChequeSlice';
import { ownChequeRows } from './ownChequeRows';

// Each is sent once and never fails; a page runs it through `useChequeOperation`, which holds the lock.

export type ChequeOperation = AppThunk<Promise<Outcome>>;

type Send<Body> = (body: Body) => Prepared<Verdict>;

/** An operation that ends on the result modal. Unless `order` says otherwise, a refusal has no receipt. */
const withResult =
  <Body extends object>(name: TextKey, send: Send<Body>, order?: Partial<Order<Verdict>>) =>
  (body: Body): ChequeOperation =>
    operateWithResult({
      type: 'cheque',
      name,
      unknownText: 'common.chequeUnknown',
      send: () => send(body),
      refusalHasReceipt: () => false,
      ownRows: () => ownChequeRows(body),
      ...order,
    });

/** An operation of which the bank keeps no receipt: its page says what comes after it. */
export const acknowledged =
  (
    name: TextKey,
    send: Order<Verdict>['send'],
    unknownText: TextKey = 'common.outcomeUntold',
  ): ChequeOperation =>
  () =>
    perform({
      type: 'cheque',
      name,
      unknownText,
      send,
      refusalHasReceipt: () => false,
      refusalText: reasonOf,
    });

const readReceipt = (answer: Verdict) =>
  answer.transactionTypeString
    ? bankApi.getChequeReceipt(answer)
    : Promise.reject(new Error('The bank has named no service for the receipt'));

/** A person as the bank knows one, without what a form adds. */
export const bare = ({ idType, idCode, name, shahabId }: ChakadPerson) => ({
  idType,
  idCode,
  name,
  shahabId,
});

/** Passes a cheque on, or gives it back. */
export const transferCheque = (request: ChakadTransferRequest) =>
  withResult(
    request.giveBack ? 'dashboard.cheque.management.rejectCheque' : 'dashboard.cheque.transferCheque',
    bankApi.transferChakadCheque,
  )(request);

/** A receiver's yes or no. The IBAN that goes along with it is the drawer's. */
export const decideTransfer = (request: ChakadTransferRequest) =>
  withResult(
    `dashboard.cheque.${request.acceptTransfer ? 'acceptTransferCheque' : 'rejectTransferCheque'}`,
    bankApi.transferChakadCheque,
    { ownRows: () => ownChequeRows({ sayyadId: request.sayyadId }) },
  )(request);

export const cashingCheque = withResult('dashboard.cheque.chequeCashing', bankApi.setCashingCheque);
export const setLockChequeForCashing = withResult('dashboard.cheque.chequeLocking', bankApi.lockingCheque);
export const setUnLockCheque = withResult(
  'dashboard.cheque.chequeUnLocking',
  bankApi.setUnlockChequeForCashing,
);
export const setBlockCheque = withResult(
  'dashboard.cheque.management.blockageCheque',
  bankApi.blockChakadCheque,
);
export const setUnBlockCheque = withResult(
  'dashboard.cheque.management.unBlockageCheque',
  bankApi.unblockCheque,
);
export const setStopGuarantorSign = withResult(
  'dashboard.cheque.stopGuaranteeCheque',
  bankApi.stopGuarantorSigning,
);
export const setRevokeCheque = (cheque: OfCheque) =>
  acknowledged(
    'dashboard.cheque.management.cancellationCheque',
    () => bankApi.revokeCheque(cheque),
    'common.chequeUnknown',
  );

/** Accepts or refuses a digital cheque that was written to the customer. */
export const handleConfirmCheque = (cheque: Omit<ChequeDecision, 'requestType'>, isReject = false) =>
  withResult(
    `dashboard.cheque.${isReject ? 'refuseCheque' : 'confirmRegisteredCheque'}`,
    bankApi.confirmCheque,
  )({ ...cheque, requestType: isReject ? 0 : 1 });

export const requestDigitalChequeBook =
  (request: DigitalChequeBookRequest): ChequeOperation =>
  async (dispatch) => {
    const outcome = await dispatch(
      withResult('dashboard.cheque.registerChequeBook', bankApi.requestDigitalChequeBook, {
        unknownText: 'common.receiptUnknown',
      })(request),
    );
    if (outcome.end !== 'unknown') dispatch(dashboardChequeActions.setBranch(null));
    return outcome;
  };

/** Enters a paper cheque in the Sayad registry. A refusal of it may have a receipt too. */
export const submitChequeRegister = (request: SayadRegisterRequest) =>
  withResult('dashboard.cheque.chequeRegisterInSayad', bankApi.addCheque, {
    readReceipt,
    refusalHasReceipt: undefined,
  })(request);

export function issueChakad(cheque: ChakadIssueModel) {
  const model = { ...cheque, receivers: cheque.receivers.map(bare) };
  const send = withResult('dashboard.cheque.drawCheque', bankApi.issueChakadCheque);
  return cmsSign('issue', model, (signature) => send({ ...model, ...signature }));
}

/** A guarantor's answer; only an acceptance is signed. */
export function setGuarantorSign(model: OfCheque & { acceptGuarantee: 0 | 1 }): ChequeOperation {
  const name = `dashboard.cheque.${model.acceptGuarantee ? 'guarantee' : 'guaranteeRefuse'}` as const;
  const send = withResult(name, bankApi.guarantorSign);
  return model.acceptGuarantee
    ? cmsSign('guarantorSign', model, ({ signData }) => send({ ...model, signData }))
    : send(model);
}

export const setRequestGuaranteeCheque = ({ sayyadId }: OfCheque): ChequeOperation =>
  cmsSign('guarantorSign', { sayyadId, acceptGuarantee: 1 }, ({ signData }) =>
    withResult(
      'dashboard.cheque.WarrantyRequest',
      bankApi.requestForGuarantee,
    )({
      sayyadId,
      signData,
      assignDate: signData.dateTime,
    }),
  );

export function setGuarantorsDetermination({
  sayyadId,
  guarantors,
}: OfCheque & { guarantors: ChakadPerson[] }): ChequeOperation {
  const model = { sayyadId, guarantors: guarantors.map(bare) };
  return cmsSign('guarantorDetermination', model, ({ signData }) =>
    withResult(
      'dashboard.cheque.management.guarantorDetermination',
      bankApi.guarantorsDetermination,
    )({
      ...model,
      signData,
      assignDate: signData.dateTime,
    }),
  );
}
