export type SavedBill = { id: number; title: string; billId: string; payId: string; mobile?: string | null };

export type SavedBills = { billList: SavedBill[] };

/** True when the customer has saved the bill already. */
export type BillIsSaved = { result: boolean };

/** `isPaid`: nothing is due. */
export type PhoneBill = { billId: string | null; payId: string | null; isPaid: boolean };
