export type TokenType = 'pin1' | 'pin2' | 'account';

/** A token that the customer has registered on this phone. */
export type DalviraTokenRecord = {
  activationCode: string;
  tokenSerial: string;
  type: TokenType;
  /** Of the tokens for a card's second PIN. */
  cardNumber?: string;
  /** The card's next token has been asked for, which voids this one; "refused" if the bank has called its code wrong. */
  mayBeVoid?: boolean | 'refused';
  /** The username of whoever has added it after a login on somebody else's phone. */
  guest?: string;
};

const types: Record<number, TokenType | undefined> = { 1: 'pin2', 2: 'pin1', 3: 'account' };

export const mapDalviraTabIdToKey = (tabId: number) => types[tabId];
