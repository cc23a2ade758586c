export type Card = {
  id: number;
  number: string;
  name?: string;
  type: string;
  owner: string;
  /** 1 asks for a one-time code after the second PIN. */
  passwordType: number;
  defaultAccountNumber?: string;
  category: { key: string; name: string; typeString: string };
  services: { key: string; name: string; isEnabled: boolean }[];
};

export type Cards = { cardList: Card[] };

/** `index` is the account's place on the card; the default account has 1. */
export type CardAccounts = {
  cardAccounts: { accountNumber: string; index: number; accountType: string }[];
  defaultAccountNumber: string;
};

export type AddableAccounts = { accountList: { id: number; accountNumber: string; accountType: string }[] };

export type RenewalReason = { code: string; title: string };

/** Why a card may be replaced: it is lost or broken, or it comes to its end. */
export type RenewalReasons = { replicaReasons: RenewalReason[]; renewReasons: RenewalReason[] };
