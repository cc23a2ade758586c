/*
 * Sets up the state for a customer's accounts and their cheque books, with no action handlers of
 * its own.
 */
import type { Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

/** One account of a customer with its cheque books. */
type ChequeData = Owned & {
  chequeSeries: object[];
  accountNumber?: string;
  accountName?: string;
  accountType?: string;
  accountIBan?: string;
  accountLastBalance?: number;
  passedChequesNumber?: number;
  notPassedChequesNumber?: number;
  notProcessedChequesNumber?: number;
};

/**
 * Starts with one blank account, so a reader of the first entry finds an empty list of books.
 */
const initialState = {
  accountData: [{ uuid: '', chequeSeries: [] }] as ChequeData[],
};

export const cheque = sliceReducer(initialState, {}, { lasts: 'profile', keeps: ['accountData'] });
