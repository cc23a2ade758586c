export const SAGAS_CREATE_RECEIPT_PDF = 'RECIEPT/SAGAS_CREATE_RECEIPT_PDF';

/** The service that keeps the receipt, and whatever fields it knows the receipt by. */
export type ReceiptKey = { receiptTypeString: string } & Record<string, unknown>;
