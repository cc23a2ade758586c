import type {
  Events,
  Receipts,
  Statement,
  StatementChart,
  StatementTypes,
  TransactionTypes,
} from '../answers/reports';
import type { FrequencyTypes, StandingOrderDetails, StandingOrders } from '../answers/standingOrders';
import type { Operation } from '../answers/transfers';
import { get, type Id, LANG, mark, once, post, type Session } from '../rows';

const EXPORT_PATHS: Record<string, string> = { pdf: 'ExportToPdf', doc: 'ExportToDoc' };

type EventQuery = {
  fromDate: string;
  toDate: string;
  /** Empty for all. */
  transactionType: Id;
  description: string;
  startIndex: number;
  count: number;
};

export type StandingOrderKey = {
  sourceAccountNumber: string;
  destinationAccountNumber: string;
  standingOrderCode: string;
};

const standingOrderDetails = (order: StandingOrderKey) => (session: Session) =>
  post<StandingOrderDetails>('viewStandingOrderHistory/Details', { ...order, lang: session.lang }, LANG);

export const reportRows = {
  GetAllowedStatementTypes: (id: Id, isCard: boolean) =>
    get<StatementTypes>('Statement/GetAllowedStatementTypes', ['aocId', id], ['isCard', isCard], LANG),
  getStatementDetails: (filter: object) => post<Statement>('Statement/GetFilteredStatement', filter, LANG),
  getChartDetails: (filter: object) => post<StatementChart>('Statement/Chart', filter, LANG),
  /** The answer's data is the file as Base64 text. */
  exportStatementToPDF: (filter: object, format: string) =>
    mark(post<string>(`Statement/${EXPORT_PATHS[format] ?? 'ExportToExcel'}`, filter, LANG), {
      route: 'download',
    }),

  getEventReportList: (query: EventQuery) =>
    get<Events>(
      'Event',
      LANG,
      ['fromDate', query.fromDate],
      ['toDate', query.toDate],
      ['transactionType', query.transactionType],
      ['description', query.description],
      ['startIndex', query.startIndex],
      ['count', query.count],
    ),
  getEventTransactionTypes: () => get<TransactionTypes>('event/GetTransactionTypes', LANG),
  getReceipts: (from: string, to: string, start: number, count: number, type?: Id, reference?: string) =>
    get<Receipts>(
      'Receipt',
      ['transactionType', type],
      ...(reference ? [['retrievalReferenceNumber', reference] as const] : []),
      ['fromDate', from],
      ['toDate', to],
      ['startIndex', start],
      ['count', count],
      LANG,
    ),
  getTransactionTypes: () => get<TransactionTypes>('Receipt/GetTransactionTypes', LANG),
  /** The answer's data is the file as Base64 text. */
  createReceiptPdf: (service: string, key: object) => post<string>(`${service}/CreateReceiptPdf`, key, LANG),

  GetFrequencyTypes: () => get<FrequencyTypes>('RegisterStandingOrder/GetFrequencyTypes', LANG),
  getStandingOrderList: (count: number) =>
    get<StandingOrders>('StandingOrderList/GetList', ['count', count], LANG),
  getStandingOrderHistory: standingOrderDetails,
  viewStandingOrderHistory: standingOrderDetails,
  cancelStandingOrder: once((order: StandingOrderKey) =>
    post<Operation>('CancelStandingOrder/Cancel', order, LANG),
  ),
};
