/** One of the customer's cards or accounts, whether the bank lists it or not. */
export type DisplayItem = {
  id: number;
  type: 'Card' | 'Account';
  cardNumber: string | null;
  accountNumber: string | null;
  show: boolean;
  /** Of an account: 1 and 3 ask for a password, 2 doesn't. */
  passwordType: number;
  iBan: string;
  name: string;
  typeName: string | null;
};

export type DisplayItems = { items: DisplayItem[] };
