/*
 * Builds the action types, the action creators, the initial state and the reducer of the workflow
 * slice from one table, so that a new row is enough to add a field with its action. The types come
 * first, as the creators and the reducer look them up by the names in the table. Rows with four
 * entries also give a field and its first value; rows with two only give a type and perhaps a
 * creator.
 */
import { monthsBack, requestDate } from '@/bank/periods';
import { actionCreator } from '../actionCreator';
import { GET_CARTABLE_NOTIFICATION_SUCCESSFUL } from '../actionTypes';
import { createReduxConstant } from '../createReduxConstant';
import { sliceReducer } from '../sliceReducer';

/**
 * Computed once, when the module loads. The range begins 10 * 12 = 120 months back: the first 10
 * characters of that date are kept and the end of the day is put after them. `toDate` is cut to 19
 * characters, the length of a date with a time in seconds.
 */
const historyListParams = {
  transactionType: 'undefined',
  fromDate: `${requestDate(monthsBack(10 * 12)).slice(0, 10)}T23:59:59`,
  toDate: requestDate(new Date()).slice(0, 19),
  startIndex: 0,
  count: 10,
};

/** For each action: its type, its creator, and the field that takes the payload, with its initial value. */
const table = [
  ['GET_NOTIFICATION_COUNT', 'getNotificationCount', 'notificationCount', 0],
  ['SET_LOADING', 'setLoading', 'loading', false],
  // Only the count and its flag are in use: the cartable's pages keep their lists in the slice `cartable`.
  ['SET_INQUIRY_LOADING', 'setInquiryLoading', 'inquiryLoading', false],
  ['SET_LIST_LOADING', 'setListLoading', 'listLoading', false],
  ['GET_DASHBOARD_STATES', 'getDashboardStates', 'dashboardStates', []],
  ['GET_DASHBOARD_HISTORY_STATES', 'getHistoryStates', 'dashboardHistoryStates', []],
  ['GET_DASHBOARD_HISTORY_ITEMS', 'getHistoryItems', 'dashboardHistoryItems', {}],
  ['SET_TOTAL_DASHBOARD_ITEMS_COUNT', 'setTotalDashboardItemsCount', 'totalDashboardItemsCount', 0],
  ['SET_TOTAL_HISTORY_ITEMS_COUNT', 'setTotalHistoyItemsCount', 'totalHistoryItemsCount', 0],
  ['SET_ARCHIVE_NOTIFICATION', 'setArchiveNotification', 'archiveNotification', ''],
  ['SET_LAUNCH_DATE', 'setLaunchDate', 'launchDate', ''],
  ['SET_HISTORY_WORKFLOWS', 'setHistoryWorkflows', 'historyWorkflows', []],
  ['SET_DASHBOARD_WORKFLOWS', 'setDashboardWorkflows', 'dashboardWorkflows', []],
  ['SET_HISTORY_LIST_PARAMS', 'setHistoryListParams', 'historyListParams', historyListParams],
  ['SET_WORKFLOW_DETAIL', 'setWorkflowDetails', 'workflowDetail', {}],
  ['SET_SHOW_WORKFLOW_DETAIL_MODAL', 'setShowWorkflowDetailModal', 'showWorkflowDetailModal', false],
  [
    'SET_SHOW_WORKFLOW_DASHBOARD_DETAIL_MODAL',
    'setShowWorkflowDashboardDetailModal',
    'showWorkflowDashboardDetailModal',
    false,
  ],
  ['SET_CURRENT_WORKFLOW_TYPE', 'setCurrentWorkflowType', 'currentWorkflowType', 'dashboard'],
  ['SET_WORKFLOW_DASHBOARD_DETAIL', 'setWorkflowDashboardDetails', 'workflowDashboardDetail', {}],
  ['SET_WORKFLOW_DASHBOARD_DETAIL_ROWS', 'setWorkflowDashboardDetailRows', 'workflowDashboardDetailRows', []],
  ['SET_WORKFLOW_HISTORY_DETAIL', 'setWorkflowHistoryDetail', 'workflowHistoryDetail', {}],
  ['SHOW_WORKFLOW_HISTORY_DETAIL', 'showWorkflowHistoryDetail', 'showWorkflowHistoryDetail', false],
  [
    'SET_WORKFLOW_DASHBOARD_DETAIL_TYPE',
    'setWorkflowDashboardDetailType',
    'workflowDashboardDetailType',
    'receipt',
  ],
  ['SET_CURRENT_WORKFLOW_ITEM', 'setCurrentWorkflowItem', 'currentWorkflowItem', {}],
  ['SHOW_DASHBOARD_EXTRA_INFO_MODAL', 'showDashboardExtraInfoModal', 'showDashboardExtraInfoModal', false],
  [
    'SET_DASHBOARD_EXTRA_INFO',
    'setDashboardExtraInfo',
    'dashboardWorkflowExtraInfo',
    { accountPassword: '', rejectReason: '' },
  ],
  ['SET_WORKFLOW_HISTORY_COUNT', 'setWorkflowHistoryCount', 'workflowHistoryCount', 10],
  ['SET_WORKFLOW_DASHBOARD_COUNT', 'setWorkflowDashboardCount', 'workflowDashboardCount', 10],
  ['SHOW_WORKFLOW_CONFIRM_TRANSACTION', null, 'showWorkflowConfirmTransaction', false],
  ['SET_BATCH_ITEM_RECEIPT', 'setBatchItemReceipt', 'batchItemReceipt', {}],
  ['SHOW_BATCH_ITEM_RECEIPT', 'showBatchItemReceipt', 'showBatchItemReceipt', false],
  ['SET_IS_INQUIRY_RESULT_OPENED', 'openInquryResultModal', 'isInquiryResultOpen', false],
  ['SET_INQUIRY_RESULT', 'setInquiryResult', 'inquiryResult', {}],
  ['RESET_STORE', 'resetStore'],
  ['SAGAS_GET_NOTIFICATION_COUNT', null],
  ['SAGAS_GET_DASHBOARD_STATES', null],
  ['SAGAS_GET_DASHBOARD_HISTORY_STATES', null],
  ['SAGAS_GET_DASHBOARD_HISTORY_ITEMS', null],
  ['SAGAS_GET_TRANSFER_INQUIRY', 'getTransferInquiry'],
  ['SAGAS_GET_DASHBOARD_ITEMS', 'getDashboardItems'],
  ['SAGAS_GET_CONFIGS', 'getConfigs'],
  ['SAGAS_FETCH_WORKFLOW_DETAIL', 'fetchWorkflowDetails'],
  ['SAGAS_FETCH_WORKFLOW_RECEIPT_DETAIL', 'fetchWorkflowReceiptDetails'],
  ['SAGAS_FETCH_DASHBOARD_DETAIL', 'fetchWorkflowDashboardDetails'],
  ['SAGAS_SIGN_WORKFLOW_TRANSACTION', 'signWorkflowTransaction'],
  ['SAGAS_CANCEL_WORKFLOW_TRANSACTION', 'cancelWorkflowTransaction'],
  ['SAGAS_GET_BATCH_ITEM_RECEIPT', null],
] as const;

/**
 * One row with its literal types, which `as const` keeps. `Entry[0]` is therefore the union of the
 * type names, and `Entry[1]` that of the creators' names and null.
 */
type Entry = (typeof table)[number];

const name = createReduxConstant('WORKFLOW');

/**
 * The key keeps the prefix of the table while the value gets another one: `SAGAS_GET_CONFIGS`
 * holds the constant made from `SAGA_GET_CONFIGS`. Take types from this object rather than writing
 * them out.
 */
export const workflowTypes = Object.fromEntries(
  table.map(([type]) => [type, name(type.replace('SAGAS_', 'SAGA_'))]),
) as Record<Entry[0], string>;

/**
 * A creator gets a second type only if the table has a row with the same name after `SAGAS_`.
 * `GET_NOTIFICATION_COUNT` has one; for `SET_LOADING` the lookup gives undefined, which the cast
 * hides from the compiler. Rows that begin with `SAGAS_` themselves pass that type as the first
 * one, so their creators need no option. Rows with null get no creator.
 */
const creators = Object.fromEntries(
  table.flatMap(([type, creator]) =>
    creator
      ? [[creator, actionCreator(workflowTypes[type], workflowTypes[`SAGAS_${type}` as Entry[0]])]]
      : [],
  ),
) as Record<NonNullable<Entry[1]>, ReturnType<typeof actionCreator<unknown>>>;

/** With `{ sagas: true }`, `getNotificationCount` asks the bank how many items wait for the customer. */
export const workflowActions = {
  ...creators,
  // Written by hand because it gathers three arguments into one payload. Its row in the table has
  // null for a creator, so nothing from the spread above is replaced.
  getBatchItemReceipt: (batchId: unknown, txId: unknown, serviceName: string) => ({
    type: workflowTypes.SAGAS_GET_BATCH_ITEM_RECEIPT,
    payload: { batchId, txId, serviceName },
  }),
};

/**
 * Only these two fields have a type of their own. Whoever reads another one gets `unknown` and has
 * to narrow it.
 */
type State = { notificationCount: number; loading: boolean; [field: string]: unknown };

/**
 * The length decides, not the creator: `SHOW_WORKFLOW_CONFIRM_TRANSACTION` has null for a creator
 * but still has a field to set.
 */
const setters = table.filter((entry) => entry.length === 4);

/**
 * No row of the table sets the first two fields, so they are listed here. The others start with
 * the fourth entry of their row.
 */
const initialState = {
  dashboardItems: {},
  workflowReceiptDetail: {},
  ...Object.fromEntries(setters.map(([, , field, first]) => [field, first])),
} as unknown as State;

export const workflowReducer = sliceReducer(
  initialState,
  {
    ...Object.fromEntries(setters.map(([type, , field]) => [workflowTypes[type], field])),
    // Can't come from the table, whose rows only copy a payload into a field. It gives back the
    // whole initial state, so that no field keeps an old value.
    [workflowTypes.RESET_STORE]: () => initialState,
    // Asked for after a decision and after a new waiting operation: the badge follows it too.
    [GET_CARTABLE_NOTIFICATION_SUCCESSFUL]: 'notificationCount',
  },
  { lasts: 'profile' },
);
