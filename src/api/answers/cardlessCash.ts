export type CardlessTicket = {
  traceNumber: string;
  cardNumber: string;
  phoneNumber: string;
  transactionDate: string;
  ticketAmount: string;
  /** Not withdrawn yet. */
  remainingAmount: string;
  /** 0 expired, 1 cancelled, 2 withdrawn, 3 partly withdrawn, 4 waiting, 5 wrong password. */
  ticketStatus: string | number;
  ticketStatusDesc?: string;
  /** Only tickets with 0 are shown. */
  actionCode: string | number;
};

export type CardlessTickets = { cardItems: CardlessTicket[] | null };

export type RepeatTickets = { list: { id: number; source: string; mobileNumber: string; amount: string }[] };

/** Of the amount, which is a multiple of the ratio, and of the length of the receipt's password. */
export type CardlessConfig = {
  minAmount: string;
  maxAmount: string;
  amountRatio: string;
  minPasswordLength: string;
  maxPasswordLength: string;
};

/** `items` holds the person's mobile numbers. */
export type MobilePerson = { id: number; name: string; family: string; items: { value: string }[] };

export type MobilePeople = { people: MobilePerson[] };
