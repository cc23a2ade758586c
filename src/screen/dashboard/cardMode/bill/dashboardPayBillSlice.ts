import { DASHBOARD_ADD_BILL_TO_LIST, DASHBOARD_DELETE_BILL } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/** `mobile` is the number by which the bill was found. */
export type CounterBill = { billId: string; payId: string; mobile: string | null };

const without = (bills: CounterBill[], billId: string) => bills.filter((bill) => bill.billId !== billId);

/** The counter's saved bills, the newest first and each once. They are in memory only. */
export const dashboardPayBill = sliceReducer(
  { savedBills: [] as CounterBill[] },
  {
    [DASHBOARD_ADD_BILL_TO_LIST]: ({ savedBills }, bill: CounterBill) => ({
      savedBills: [bill, ...without(savedBills, bill.billId)],
    }),
    [DASHBOARD_DELETE_BILL]: ({ savedBills }, billId: string) => ({
      savedBills: without(savedBills, billId),
    }),
  },
  { lasts: 'owner' },
);
