/** The bank's own accounts: where money goes that leaves its customers, and where theirs comes from. */
export const house = {
  otherBanks: 'other banks',
  shops: 'shops',
  bank: 'the bank itself',
  tickets: 'cardless cash',
};

/** A card of another bank whose money is kept in our books, so that it can pay at the counter. */
export const FOREIGN_CARD = '6104337812045597';
