import type { ChakadPerson } from '@/api/answers/chakad';
import { bankApi } from '@/api/bankApi';
import type { Prepared } from '@/api/prepared';
import type { ChakadIssueModel, DigitalChequeBookRequest, OfCheque } from '@/api/rows/chakad';
import type { ChequeDecision, SayadRegisterRequest } from '@/api/rows/cheques';
import { type Order, type Outcome, perform, type Verdict } from '@/domain/operation/perform';
import { operateWithResult } from '@/domain/operation/transferMoney/operateWithResult';
import { resourcesI18n, type TextKey } from '@/i18n';
import { reasonOf } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { cmsSign } from './cmsSign';
import { decisionRows } from './decisionRows';
import { dashboardChequeActions } from './digitalChequeSlice';

// Each is sent once and never fails; a page runs it through `useChequeOperation`, which holds the lock.

export type ChequeOperation = AppThunk<Promise<Outcome>>;

type Send<Body> = (body: Body) => Prepared<Verdict>;

/** What a receipt says when the bank's own can't be read. */
function ownRows(body: object) {
  const { sayyadId, sayadId = sayyadId }: Partial<Record<'sayyadId' | 'sayadId', string>> = body;
  return [{ label: resourcesI18n.t('dashboard.cheque.sayyadId'), value: sayadId }, ...decisionRows(body)];
}

/** An operation that ends on the result modal. Unless `order` says otherwise, a refusal has no receipt. */
const withResult =
  <Body extends object>(send: Send<Body>, order?: Partial<Order<Verdict>>) =>
  (body: Body): ChequeOperation =>
    operateWithResult({
      type: 'cheque',
      unknownText: 'common.chequeUnknown',
      send: () => send(body),
      refusalHasReceipt: () => false,
      ownRows: () => ownRows(body),
      ...order,
    });

/** An operation of which the bank keeps no receipt: its page says what comes after it. */
export const acknowledged =
  (send: Order<Verdict>['send'], unknownText: TextKey = 'common.outcomeUntold'): ChequeOperation =>
  () =>
    perform({ type: 'cheque', unknownText, send, refusalHasReceipt: () => false, refusalText: reasonOf });

/** The form lies in sight until the result has covered it. */
const COVERING_TIME = 200;

/** Empties the form of an operation, unless it was refused. */
const closing =
  (operation: ChequeOperation, reset: { type: string }): ChequeOperation =>
  async (dispatch) => {
    const outcome = await dispatch(operation);
    if (outcome.end !== 'refused') setTimeout(() => dispatch(reset), COVERING_TIME);
    return outcome;
  };

const forgettingBranch =
  <Body>(operation: (body: Body) => ChequeOperation) =>
  (body: Body) =>
    closing(operation(body), dashboardChequeActions.setBranch(null));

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

export const transferCheque = withResult(bankApi.transferChakadCheque);
export const cashingCheque = withResult(bankApi.setCashingCheque);
export const setLockChequeForCashing = forgettingBranch(withResult(bankApi.lockingCheque));
export const setUnLockCheque = forgettingBranch(withResult(bankApi.setUnlockChequeForCashing));
export const setBlockCheque = withResult(bankApi.blockChakadCheque);
export const setUnBlockCheque = withResult(bankApi.unblockCheque);
export const setStopGuarantorSign = withResult(bankApi.stopGuarantorSigning);
export const setRevokeCheque = (cheque: OfCheque) =>
  acknowledged(() => bankApi.revokeCheque(cheque), 'common.chequeUnknown');

/** Accepts or refuses a digital cheque that was written to the customer. */
export const handleConfirmCheque = (cheque: Omit<ChequeDecision, 'requestType'>, isReject = false) =>
  withResult(bankApi.confirmCheque)({ ...cheque, requestType: isReject ? 0 : 1 });

export const requestDigitalChequeBook =
  (request: DigitalChequeBookRequest): ChequeOperation =>
  async (dispatch) => {
    const outcome = await dispatch(
      withResult(bankApi.requestDigitalChequeBook, { unknownText: 'common.outcomeUntold' })(request),
    );
    if (outcome.end !== 'unknown') dispatch(dashboardChequeActions.setBranch(null));
    return outcome;
  };

/** Enters a paper cheque in the Sayad registry. A refusal of it may have a receipt too. */
export const submitChequeRegister = (request: SayadRegisterRequest) =>
  closing(
    withResult(bankApi.addCheque, { readReceipt, refusalHasReceipt: undefined })(request),
    dashboardChequeActions.resetRegistration(),
  );

export function issueChakad(cheque: ChakadIssueModel) {
  const model = { ...cheque, receivers: cheque.receivers.map(bare) };
  return closing(
    cmsSign('issue', model, (signature) => withResult(bankApi.issueChakadCheque)({ ...model, ...signature })),
    dashboardChequeActions.resetIssue(),
  );
}

/** A guarantor's answer; only an acceptance is signed. */
export function setGuarantorSign(model: OfCheque & { acceptGuarantee: 0 | 1 }): ChequeOperation {
  const send = withResult(bankApi.guarantorSign);
  return model.acceptGuarantee
    ? cmsSign('guarantorSign', model, ({ signData }) => send({ ...model, signData }))
    : send(model);
}

export const setRequestGuaranteeCheque = ({ sayyadId }: OfCheque): ChequeOperation =>
  cmsSign('guarantorSign', { sayyadId, acceptGuarantee: 1 }, ({ signData }) =>
    withResult(bankApi.requestForGuarantee)({ sayyadId, signData, assignDate: signData.dateTime }),
  );

export function setGuarantorsDetermination({
  sayyadId,
  guarantors,
}: OfCheque & { guarantors: ChakadPerson[] }): ChequeOperation {
  const model = { sayyadId, guarantors: guarantors.map(bare) };
  return cmsSign('guarantorDetermination', model, ({ signData }) =>
    withResult(bankApi.guarantorsDetermination)({ ...model, signData, assignDate: signData.dateTime }),
  );
}
