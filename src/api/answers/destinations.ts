export type AccountOwner = {
  id: number;
  accountNumber: string;
  accountFirstNames: string;
  accountLastNames: string;
  accountOwners: string;
  /** "0001" and "0002" mark a loan account. */
  targetCode?: string;
};

/** Some banks tell the name in `owner` alone. */
export type IbanOwner = {
  firstName?: string;
  lastName?: string;
  owner: string;
  isWithoutInquiry: boolean;
};

/** Some banks tell the name in `fullName` alone. */
export type CardOwner = {
  firstName?: string;
  lastName?: string;
  fullName: string;
  cardNumber: string;
  /** These two go back with the transfer, unchanged. */
  transferInfo: string;
  inquiryTransactionId: string;
};

/** A saved destination. Id -1 marks the customer's own account or card. */
export type Destination = { id: number; number: string; name: string; accountTypeString?: string };

/** A person of the customer's destination book. */
export type DestinationPerson = {
  id: number;
  name: string;
  family: string;
  mobileNumber: string;
  email: string;
  accountList: Destination[];
  loanAccountList: Destination[];
  cardList: Destination[];
  loanCardList: Destination[];
  ibanList: Destination[];
  etcList: Destination[];
};

export type Destinations = { destinations: DestinationPerson[] };

export type SavedDestination = { result: Destination };

/** The id under which the bank has stored the destination. */
export type EditedDestination = { result: number };

export type PickerItem = {
  id: number;
  number: string;
  name?: string;
  typeString?: string;
  accountTypeName?: string;
  balance?: number;
};

export type PickerPerson = { id: number; name: string; family: string; items: PickerItem[] | null };

/** The pickers' lists: one entry for each owner. */
export type PickerPeople = { people: PickerPerson[] | null };
