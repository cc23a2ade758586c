import type { CardAccounts, RenewalReasons } from '../../../api/answers/cards';
import type { Operation, ReceiptRow } from '../../../api/answers/transfers';
import { bankApi } from '../../../api/bankApi';
import type { HttpResponse } from '../../../api/http';
import type { Answer, Id } from '../../../api/rows';
import { resourcesI18n, stringsI18n } from '../../../i18n';
import {
  ADD_ACCOUNTS_TO_CARD_FAILURE,
  ADD_ACCOUNTS_TO_CARD_HIDE_ERROR,
  ADD_ACCOUNTS_TO_CARD_LOADING,
  ADD_ACCOUNTS_TO_CARD_SUCCESS,
  BLOCK_CARD_FAILURE,
  BLOCK_CARD_HIDE_ERROR,
  BLOCK_CARD_LOADING,
  BLOCK_CARD_SUCCESS,
  CHANGE_ACCOUNT_DEFAULT_CHANGE_LOADING,
  CHANGE_ACCOUNT_DEFAULT_FAILURE,
  CHANGE_ACCOUNT_DEFAULT_HIDE_ERROR,
  CHANGE_ACCOUNT_DEFAULT_LOADING,
  CHANGE_ACCOUNT_DEFAULT_SUCCESS,
  CHANGE_CARD_NAME_HIDE_ERROR,
  GET_ACCOUNT_TO_CARD_LIST_FAILURE,
  GET_ACCOUNT_TO_CARD_LIST_HIDE_ERROR,
  GET_ACCOUNT_TO_CARD_LIST_LOADING,
  GET_ACCOUNT_TO_CARD_LIST_SUCCESS,
  GET_ADDABLE_ACCOUNT_LIST_FAILURE,
  GET_ADDABLE_ACCOUNT_LIST_HIDE_ERROR,
  GET_ADDABLE_ACCOUNT_LIST_LOADING,
  GET_ADDABLE_ACCOUNT_LIST_SUCCESS,
  REMOVE_ACCOUNT_FROM_CARD_FAILURE,
  REMOVE_ACCOUNT_FROM_CARD_HIDE_ERROR,
  REMOVE_ACCOUNT_FROM_CARD_LOADING,
  REMOVE_ACCOUNT_FROM_CARD_SUCCESS,
  RENEW_AND_REPLICA_FAILURE,
  RENEW_AND_REPLICA_HIDE_ERROR,
  RENEW_AND_REPLICA_LOADING,
  RENEW_AND_REPLICA_SUCCESS,
  SELECT_CARD_FROM_CARD_LIST,
  SET_RECEIPTE,
} from '../../../state/actionTypes';
import { attempt, refusal } from '../../../state/operations';
import type { Action } from '../../../state/sliceReducer';
import type { AppDispatch, AppThunk } from '../../../store';

type Body<Name extends 'renewCard' | 'addAccountToCard' | 'changeDefaultAccount' | 'removeAccountFromCard'> =
  Parameters<(typeof bankApi)[Name]>[0];

/** What the phone itself knows of an accepted operation. */
function ownReceipt(pan: string, { executionDate, transactionId, message }: Answer<Operation>) {
  const t = resourcesI18n.t;
  const rows: ReceiptRow[] = [{ label: t('common.cardNumber'), value: pan, type: 'CardPan' }];
  if (executionDate) rows.push({ label: t('OpenAccount.dateAndTime'), value: executionDate });
  if (transactionId) rows.push({ label: t('OpenAccount.requestNumber'), value: String(transactionId) });
  const description = message || t('common.opSuccessful');
  return { receipt: rows, description, workflowDescription: description };
}

type Kind = {
  loading: string;
  failure: string;
  /** The operation's name in a failure. */
  name: string;
  /** Whose receipt the bank is asked for. */
  receipt: string;
  /** The name by which the receipt page knows it. */
  type: string;
  pan: string;
  /**
   * Of a refused change of linked accounts the bank may tell less: a bare transaction number, or the
   * receipt's rows in an answer that is itself refused.
   */
  isTerse?: boolean;
};

type OperationResponse = HttpResponse<Answer<Operation>>;

/**
 * Stores the receipt of an operation. What the bank has accepted stays accepted, whatever becomes of its
 * receipt; a refusal without a receipt is a failure.
 */
async function keepReceipt(dispatch: AppDispatch, res: OperationResponse, kind: Kind) {
  const { isSuccessful, transactionTypeString, transactionId, hasWorkflow, batchId, workflowId } = res.data;
  const { name, receipt, type, pan, isTerse = false } = kind;
  if (!isSuccessful && !transactionTypeString && !(isTerse && transactionId)) throw refusal(name, res);

  const told = await bankApi.getReceiptDetails(hasWorkflow, batchId, transactionId, workflowId, receipt).then(
    ({ data }) => (data.keyValues?.length && (data.isSuccessful !== false || isTerse) ? data : undefined),
    () => undefined,
  );
  if (!isSuccessful && !told) throw refusal(name, res);

  const details = told
    ? {
        receipt: told.keyValues,
        description: told.description,
        workflowDescription: told.workflowDescription,
      }
    : ownReceipt(pan, res.data);
  const receiptDetails = { type, hasWorkflow, isError: !isSuccessful, ...details };
  dispatch({ type: SET_RECEIPTE, payload: { receiptDetails } });
}

/** `end` learns whether the change is in force: it isn't after a refusal, nor while signatures are missing. */
const operate = (kind: Kind, ask: () => Promise<OperationResponse>, end: (isInForce: boolean) => Action) =>
  attempt(kind, async (dispatch) => {
    const response = await ask();
    await keepReceipt(dispatch, response, kind);
    const { isSuccessful, hasWorkflow } = response.data;
    dispatch(end(isSuccessful && !hasWorkflow));
  });

export const blockCard = (pan: string) =>
  operate(
    {
      loading: BLOCK_CARD_LOADING,
      failure: BLOCK_CARD_FAILURE,
      name: 'blockCard',
      receipt: 'blockCard',
      type: 'blockCard',
      pan,
    },
    () => bankApi.blockCard(pan),
    () => ({ type: BLOCK_CARD_SUCCESS }),
  );

export function renewAndReplica(request: Body<'renewCard'>, type: 'renew' | 'replica') {
  const receipt = type === 'renew' ? 'renewCard' : 'replicaCard';
  return operate(
    {
      loading: RENEW_AND_REPLICA_LOADING,
      failure: RENEW_AND_REPLICA_FAILURE,
      name: 'renewAndReplica',
      receipt,
      type,
      pan: request.cardInfo.pan,
    },
    () => bankApi[receipt](request),
    () => ({ type: RENEW_AND_REPLICA_SUCCESS }),
  );
}

export const addAccountsToCard = (request: Body<'addAccountToCard'>) =>
  operate(
    {
      loading: ADD_ACCOUNTS_TO_CARD_LOADING,
      failure: ADD_ACCOUNTS_TO_CARD_FAILURE,
      name: 'addAccountsToCard',
      receipt: 'addAccountToCard',
      type: 'addAccountsToCard',
      pan: request.cardInfo.pan,
    },
    () => bankApi.addAccountToCard(request),
    () => ({ type: ADD_ACCOUNTS_TO_CARD_SUCCESS }),
  );

/** `index` is the new default account's place on the card. */
export const changeAccountDefault = (request: Body<'changeDefaultAccount'>, index: Id) =>
  operate(
    {
      loading: CHANGE_ACCOUNT_DEFAULT_LOADING,
      failure: CHANGE_ACCOUNT_DEFAULT_FAILURE,
      name: 'changeAccountDefault',
      receipt: 'changeDefaultAccount',
      type: 'changeAccountDefault',
      pan: request.cardInfo.pan,
      isTerse: true,
    },
    () => bankApi.changeDefaultAccount(request),
    (isInForce) =>
      isInForce
        ? { type: CHANGE_ACCOUNT_DEFAULT_SUCCESS, payload: index }
        : { type: CHANGE_ACCOUNT_DEFAULT_CHANGE_LOADING },
  );

/** `index` is the account's place on the card; where the account stays on it, only the loading ends. */
export const removeAccountFromCard = (request: Body<'removeAccountFromCard'>, index: Id) =>
  operate(
    {
      loading: REMOVE_ACCOUNT_FROM_CARD_LOADING,
      failure: REMOVE_ACCOUNT_FROM_CARD_FAILURE,
      name: 'removeAccountFromCard',
      receipt: 'removeAccountFromCard',
      type: 'removeAccountFromCard',
      pan: request.cardInfo.pan,
      isTerse: true,
    },
    () => bankApi.removeAccountFromCard(request),
    (isInForce) => ({ type: REMOVE_ACCOUNT_FROM_CARD_SUCCESS, payload: isInForce ? index : null }),
  );

/** The default account first; the bank may name it among the others once more. */
function linkedAccounts({ defaultAccountNumber, cardAccounts }: CardAccounts) {
  const accountType = cardAccounts.find(({ index }) => Number(index) === 1)?.accountType;
  return [
    { accountNumber: defaultAccountNumber, index: 1, accountType },
    ...cardAccounts.filter(
      ({ accountNumber }, place) =>
        accountNumber !== defaultAccountNumber &&
        place === cardAccounts.findIndex((one) => one.accountNumber === accountNumber),
    ),
  ];
}

export const getAccountToCardList = (cardId: Id) =>
  attempt(
    { loading: GET_ACCOUNT_TO_CARD_LIST_LOADING, failure: GET_ACCOUNT_TO_CARD_LIST_FAILURE },
    async (dispatch) => {
      const response = await bankApi.getAccountToCardList(cardId);
      if (!response.data.isSuccessful) throw refusal('getAccountToCardList', response);
      dispatch({ type: GET_ACCOUNT_TO_CARD_LIST_SUCCESS, payload: linkedAccounts(response.data) });
    },
  );

/** `linkedNumbers` are joined by ",". */
export const getAddableAccountList = (cardId: Id, linkedNumbers: string, defaultNumber: string) =>
  attempt(
    { loading: GET_ADDABLE_ACCOUNT_LIST_LOADING, failure: GET_ADDABLE_ACCOUNT_LIST_FAILURE },
    async (dispatch) => {
      const response = await bankApi.getAddableAccountList(cardId, linkedNumbers, defaultNumber);
      if (!response.data.isSuccessful) throw refusal('getAddableAccountList', response);
      dispatch({ type: GET_ADDABLE_ACCOUNT_LIST_SUCCESS, payload: response.data.accountList });
    },
  );

/** Fails with a text for the customer. */
export const getReasonForRenew = (): AppThunk<Promise<RenewalReasons>> => async () => {
  const { data } = await bankApi
    .call<Answer<RenewalReasons>>({ method: 'get', url: 'RenewReplicaCard' })
    .catch(() => {
      throw stringsI18n.t('main.connectionError');
    });
  const { isSuccessful, extendedMessage, replicaReasons, renewReasons } = data;
  if (!isSuccessful) throw extendedMessage;
  return { replicaReasons, renewReasons };
};

const plain = (type: string) => () => ({ type });

export const hideChangeCardNameError = plain(CHANGE_CARD_NAME_HIDE_ERROR);
export const hideBlockCardError = plain(BLOCK_CARD_HIDE_ERROR);
export const hideRenewAndReplicaErrorModal = plain(RENEW_AND_REPLICA_HIDE_ERROR);
export const hideGetAccountToCardListErrorModal = plain(GET_ACCOUNT_TO_CARD_LIST_HIDE_ERROR);
export const hideGetAddableAccountErrorModal = plain(GET_ADDABLE_ACCOUNT_LIST_HIDE_ERROR);
export const hideAddAccountToCardErrorModal = plain(ADD_ACCOUNTS_TO_CARD_HIDE_ERROR);
export const hideChangeDefaultAccountErrorModal = plain(CHANGE_ACCOUNT_DEFAULT_HIDE_ERROR);
export const hideRemoveAccountFromCardErrorModal = plain(REMOVE_ACCOUNT_FROM_CARD_HIDE_ERROR);

/** Chooses the card whose linked accounts are looked after. */
export const selectCard = <Card extends { id: number; number: string }>(card: Card) => ({
  type: SELECT_CARD_FROM_CARD_LIST,
  payload: card,
});
