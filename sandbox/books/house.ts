/** The bank's own accounts: where money goes that leaves its customers, and where theirs comes from. */
export const house = { otherBanks: 'other banks', shops: 'shops', bank: 'the bank itself' };
