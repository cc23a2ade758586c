/** Each step of an opening sends the ticket that the step before it was given. */
export type OpeningStep = { ticket?: string };

export type OpeningResult<Variables> = OpeningStep & { result?: { variables?: Variables } };

/** In rials. */
export type Amount = number | string;

export type Applicant = {
  /** "CIF": already a customer of the bank. */
  resultStatus?: string;
  customerCode?: string;
  shahabCode?: string;
  fName: string;
  lName: string;
  fatherName: string;
  birthDate: string;
  /** "M" or "F". */
  sexType: string;
  /** Of the birth certificate. */
  issuanceNumber: string;
  issuanceSerial: string;
  issuanceSeri: string;
  /** Of a customer only. */
  finalResult?: {
    englishName: string;
    englishFamily: string;
    birthCityGrptCode: string;
    cityGrptCode: string;
    idIssueDate: string;
    addressType: {
      address1: string;
      address2: string;
      cityCode: string;
      phoneNumber1: string;
      phoneNumber2: string;
      postalCode: string;
    }[];
  };
};

export type AccountProfile = {
  accountProfileName: string;
  productCode: string;
  pcardProductCode: string;
  openingMinBalance: Amount;
  accountOpeningFee: Amount;
  stampFee: Amount;
  cardIssuanceFee: Amount;
  inquiryFee: Amount;
  interestCalcRate: number;
  accountUsages: { accountUsageId: number }[];
};

export type NewAccount = {
  createAccountRseult: { accountNo: string; accountIBAN: string; balance: Amount };
  dateTime: string;
  requestNumber: string;
};

export type NewCard = {
  /** "0" for a card that was issued, the card, and the outcome in words. */
  finalResult: [
    code: string,
    card: { CardNumber?: string; ExpiryDate?: string; ReferenceNumber?: string } | null | undefined,
    description: string,
  ];
  cvv2: string;
  accountNumber: string;
};

export type Province = {
  id: number;
  code: string;
  name: string;
  cities: { id: number; code: string; name: string }[];
};

export type Provinces = { provinces: Province[] };
