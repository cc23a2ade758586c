/*
 * Asks the bank on behalf of the statement pages and turns its answers into actions for the
 * statement slice. Most calls go through askBank, which gives either what was said or a failure,
 * and the thunks branch on that instead of catching. Because the owner, the source or the request
 * may change during a wait, getSourceList, getAllowedStatementType and getDetails check after it
 * whether the answer still matters. The first page of a statement replaces the details and later
 * ones are appended. The export stands apart, with a try block around both the download and the
 * file handling.
 */
import type { StatementChart } from '@/api/answers/reports';
import { bankApi } from '@/api/bankApi';
import type { Id } from '@/api/rows';
import { builtInBanks, builtInOrderTypes, ORDER_TYPE } from '@/bank/orderFilters';
import { fullName } from '@/domain/people/book/persons';
import { withBankName } from '@/domain/pickers/savedList';
import { balances } from '@/domain/records/balances';
import { resourcesI18n } from '@/i18n';
import { saveToDownloads, viewFile } from '@/platform/files';
import { settings } from '@/platform/settings';
import { toastService } from '@/platform/toastService';
import {
  APPAND_STATEMENT_DETAILS_SUCCESS,
  CLEAR_SELECTED_SOURCE,
  EXPORT_STATEMENT_FAILED,
  EXPORT_STATEMENT_LOADING,
  EXPORT_STATEMENT_SUCCESS,
  GET_ALLOWED_STATEMENT_TYPES_FAILURE,
  GET_ALLOWED_STATEMENT_TYPES_LOADING,
  GET_ALLOWED_STATEMENT_TYPES_SUCCESS,
  GET_STATEMENT_BANK_LIST_SUCCESS,
  GET_STATEMENT_DETAILS_FAILURE,
  GET_STATEMENT_DETAILS_LOADING,
  GET_STATEMENT_DETAILS_SUCCESS,
  GET_STATEMENT_ORDER_TYPES_SUCCESS,
  GET_STATEMENT_SOURCE_BALANCE_FAILED,
  GET_STATEMENT_SOURCE_BALANCE_LOADING,
  GET_STATEMENT_SOURCE_BALANCE_SUCCESS,
  GET_STATEMENT_SOURCE_LIST_SUCCESS,
  HIDE_ERROR_MODAL_STATEMENT_DETAILS,
  SELECT_STATEMENT_SOURCE,
} from '@/state/actionTypes';
import { askBank, shortReasonOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import { soon } from '@/state/soon';
import { reportFault } from '@/state/workers';
import type { AppThunk } from '@/store';
import { type PreparedRow, preProcessData } from './preProcessData';
import { isTotal, type ServerParams } from './statementRequest';
import type { Details, SelectedSource } from './statementSlice';

// None of these thunks rejects: a failure goes into the slice, from where a page shows it.

export const selectSource = ({ id, number }: SelectedSource) => ({
  type: SELECT_STATEMENT_SOURCE,
  payload: { id, number },
});
export const clearSelectedSource = () => ({ type: CLEAR_SELECTED_SOURCE });
export const hideStatementModal = () => ({ type: HIDE_ERROR_MODAL_STATEMENT_DETAILS });

/** Gives the text of a failure. */
export const getSourceList =
  (wantsAccounts = true): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    // Taken before the wait, so that it can be compared with the owner in charge when the answer
    // comes.
    const uuid = selectUUID(getState());
    const { said, failure } = await askBank(
      () => bankApi.getStatementSourceList('Statement', !wantsAccounts),
      shortReasonOf,
    );
    // The failure goes back to the caller as text and no action is dispatched, so the caller has
    // to show it.
    if (!said) return failure;
    // What was asked for as another owner would take the items away from the current one's list.
    if (uuid !== selectUUID(getState())) return undefined;

    // One flat list over the owners, in which each item keeps its owner. An owner without items
    // adds nothing, and an answer without people gives an empty list.
    const sources = (said.people ?? []).flatMap((owner) =>
      (owner.items ?? []).map((item) => ({
        ...item,
        uuid,
        owner,
        name: wantsAccounts ? (item.accountTypeName ?? '') : withBankName(fullName(owner), item.number),
      })),
    );
    // Carries one of the two lists; the key says which, and the other isn't mentioned.
    const payload = { uuid, [wantsAccounts ? 'accounts' : 'cards']: sources };
    dispatch({ type: GET_STATEMENT_SOURCE_LIST_SUCCESS, payload });
    return undefined;
  };

export const getBalance =
  (id: Id, isCard: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The id goes with both dispatches, since balances of different sources may be asked for at
    // once and come in any order.
    dispatch({ type: GET_STATEMENT_SOURCE_BALANCE_LOADING, payload: { id } });
    const { said } = await askBank(() => balances.account.ask(id));
    dispatch({
      type: said ? GET_STATEMENT_SOURCE_BALANCE_SUCCESS : GET_STATEMENT_SOURCE_BALANCE_FAILED,
      payload: { id, isCard, balance: said?.balance },
    });
  };

export const getAllowedStatementType =
  (id: Id, isCard: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: GET_ALLOWED_STATEMENT_TYPES_LOADING });
    const { said, failure } = await askBank(
      () => bankApi.GetAllowedStatementTypes(id, isCard),
      shortReasonOf,
    );
    // Drops a success and a failure alike once another source is selected. The source therefore
    // has to be selected before its types are asked for, or its own answer is lost here.
    if (getState().statement.selectedSource?.id !== id) return;
    dispatch(
      said
        ? { type: GET_ALLOWED_STATEMENT_TYPES_SUCCESS, payload: said.statementTypes ?? [] }
        : { type: GET_ALLOWED_STATEMENT_TYPES_FAILURE, payload: failure },
    );
  };

/** A refusal leaves the lists as they are; without an answer the built-in ones take their place. */
export const getFilters = (): AppThunk<Promise<void>> => async (dispatch) => {
  const type = GET_STATEMENT_ORDER_TYPES_SUCCESS;
  const satna = await askBank(() => bankApi.getSatnaFilters(false));
  // Paya is asked only after Satna has answered. Otherwise Satna's failure stands in for Paya's,
  // so the one test of paya.refusal below covers both.
  const paya = satna.said ? await askBank(() => bankApi.getSatnaFilters(true)) : satna;
  // Both lists are replaced together. If Satna answers and Paya's answer is lost, the built-in
  // types replace both.
  if (satna.said && paya.said)
    dispatch({
      type,
      payload: { satnaTypes: satna.said.orderTypes ?? [], payaTypes: paya.said.orderTypes ?? [] },
    });
  else if (!paya.refusal) dispatch({ type, payload: builtInOrderTypes(resourcesI18n.language) });
};

export const getBankList = (): AppThunk<Promise<void>> => async (dispatch) => {
  const type = GET_STATEMENT_BANK_LIST_SUCCESS;
  const { said, refusal } = await askBank(bankApi.getBankList);
  // An answer without banks gives an empty list. The built-in banks are for when no answer came.
  if (said) dispatch({ type, payload: said.banks ?? [] });
  else if (!refusal) dispatch({ type, payload: builtInBanks(resourcesI18n.language, settings.ownIbanCode) });
};

/** Gives the page's rows; nothing after a failure, or when they are no longer wanted. */
export const getDetails =
  (body: ServerParams, isWanted = () => true): AppThunk<Promise<PreparedRow[] | undefined>> =>
  async (dispatch) => {
    // A failure that is no longer wanted isn't shown, yet the caller gets undefined either way.
    const fail = (payload: string) => {
      if (isWanted()) dispatch({ type: GET_STATEMENT_DETAILS_FAILURE, payload });
      return undefined;
    };
    // clearCache marks the first page. It decides on the loading state, on the chart, and on
    // whether the rows replace the list or join it.
    const isFirst = body.clearCache;
    if (isFirst) dispatch({ type: GET_STATEMENT_DETAILS_LOADING });
    const { said, failure } = await askBank(() => bankApi.getStatementDetails(body), shortReasonOf);
    if (!said) return fail(failure);

    // The order type may be text, and Number makes '2' equal to 2. Without one the result is NaN,
    // which equals nothing, so the list isn't outgoing.
    const isOutgoing = Number(body.orderType) === ORDER_TYPE.outgoing;
    const invoiceItems = preProcessData(said.invoiceItems ?? [], body.transactionType, isOutgoing);
    // An empty object means that no chart was asked for; null means that one was and didn't come.
    let chartData: StatementChart | null = {};
    if (isFirst && isTotal(body.transactionType)) {
      // A chart that fails or doesn't come doesn't fail the statement: the optional chaining lets
      // the rows go on without it.
      const chart = await soon(askBank(() => bankApi.getChartDetails({ ...body, clearCache: false })));
      chartData = chart?.said ?? null;
    }
    // Checked after both waits, as the request may be given up during either. Nothing is awaited
    // between here and the dispatch.
    if (!isWanted()) return undefined;

    // invoiceItems comes after the spread so that the prepared rows replace the bank's raw ones.
    const payload: Details = { ...said, invoiceItems, chartData };
    dispatch({
      type: isFirst ? GET_STATEMENT_DETAILS_SUCCESS : APPAND_STATEMENT_DETAILS_SUCCESS,
      payload,
    });
    return invoiceItems;
  };

const OFFICE = 'application/vnd.openxmlformats-officedocument';

/**
 * The keys are also handed to bankApi as the format, so renaming one changes the request.
 */
const formats = {
  pdf: { extension: 'pdf', mediaType: 'application/pdf' },
  excel: { extension: 'xlsx', mediaType: `${OFFICE}.spreadsheetml.sheet` },
  doc: { extension: 'docx', mediaType: `${OFFICE}.wordprocessingml.document` },
};

export type ExportFormat = keyof typeof formats;

/** Saves the statement among the downloads, and opens it if the phone can. Either will do. */
export const exportToPDF =
  (body: object, format: ExportFormat): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { extension, mediaType } = formats[format];
    dispatch({ type: EXPORT_STATEMENT_LOADING });
    try {
      const { data } = await bankApi.exportStatementToPDF(body, format);
      const { address, isSaved } = await saveToDownloads(`Statement.${extension}`, data, mediaType);
      if (isSaved) toastService.show(resourcesI18n.t('Statement.exportSuccess'), 2000, 'success', 'tick');
      // viewFile stands first in the condition so that it runs for a saved file too. Only a file
      // that was neither saved nor opened throws, and the catch below then treats it like a failed
      // download.
      if (!(await viewFile(address, mediaType)) && !isSaved) throw new Error('Nobody can read the statement');
      dispatch({ type: EXPORT_STATEMENT_SUCCESS });
    } catch (failure) {
      reportFault(failure);
      dispatch({ type: EXPORT_STATEMENT_FAILED, payload: resourcesI18n.t('Statement.connectionError') });
    }
  };
