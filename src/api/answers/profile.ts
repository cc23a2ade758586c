export type Profile = {
  /** Null for the customer's own, personal profile. */
  commercialCustomerId: number | null;
  title: string;
  username: string;
  fullName: string;
  nationalCode?: string;
  isChakadActivated: boolean;
};

export type Profiles = { customers: Profile[]; currentCustomer: Profile };

export type Username = { username: string; fullName: string; image: string };

export type PersonDetails = {
  fullName: string;
  customerCode: string;
  nationalCode: string;
  birthCertificateNumber: string;
  birthDate: string;
  passportNumber: string;
  mobileNumber: string;
  phoneNumber1: string;
  phoneNumber2: string;
  emailAddress: string;
  address: string;
};

export type CompanyDetails = {
  companyTitle: string;
  businessCode: string;
  registrationNo: string;
  registrationDate: string;
  registrationCity: string;
  faxAddress: string;
  websiteAddress: string;
  phoneNumber1: string;
  phoneNumber2: string;
  emailAddress: string;
  address: string;
};

/** How many messages, or items of the cartable, wait for the customer. */
export type NotificationCount = { result: number };

/** What the bank tells about itself, line by line. */
export type AboutUs = { items: { key: string; value: string }[] };

/** The bank's own phone numbers. */
export type BankNumbers = { list: { number: string; isDefault: boolean }[] };
