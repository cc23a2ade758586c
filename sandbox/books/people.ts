/*
 * Fills the books of people, companies and logins that the sandbox starts with, and resolves the
 * holder id of an account or card to names or a mobile number. A holder may be a person or a
 * company, so both lookups try the company side first and fall back to personOf, which throws for
 * an unknown id. Users are kept apart: each points to one person and lists the companies it may
 * act for.
 */
import type { CompanyDetails, PersonDetails } from '@/api/answers/profile';
import type { Bank } from '../bank';
import { md5, sealed } from '../secrets';
import { book } from './book';

/** Persons and companies share their numbers: each can hold accounts and cards. */
export type Person = PersonDetails & {
  /**
   * Must differ from the companies' ids, since a holder id doesn't say which kind it is: people
   * have 1 to 9 here, companies 41 and 42.
   */
  id: number;
  name: string;
  family: string;
  /** Asked for before the face is filmed. */
  cardSerial?: string;
};

type Company = CompanyDetails & { id: number };

/** Somebody who can log in. */
export type User = {
  /**
   * Sessions and cartable signatures refer to the user by this, and the password is sealed with
   * it, so changing it alone breaks those links.
   */
  username: string;
  password: string;
  person: number;
  /**
   * The company ids that holderOf accepts from a request; it refuses others.
   */
  companies: number[];
  /** Logs in with a code by SMS after the password. */
  byCode: boolean;
  mustChangePassword: boolean;
  wrongPasswords: number;
  lockedUntil: number;
};

/**
 * The customer code, passport and mobile numbers end in the id and count on its having one digit:
 * id 10 would make each a digit longer. For people other than 4, the spread of false adds no
 * field.
 */
export const people = book('people', (): Person[] =>
  (
    [
      [1, 'نگار', 'احمدی', '1234567891', '1369/04/18', 'تهران، خیابان گلستان، کوچه نسترن، پلاک ۱۲'],
      [2, 'آرش', 'کریمی', '0452198739', '1364/11/02', 'شیراز، بلوار چمران، خیابان سرو، پلاک ۸'],
      [3, 'سارا', 'محمدی', '0078145627', '1361/07/25', 'تهران، خیابان بهار، پلاک ۴۰'],
      [4, 'رضا', 'صالحی', '1284930718', '1378/01/09', 'اصفهان، خیابان چهارباغ، پلاک ۲۱'],
      [5, 'دانیال', 'نوری', '', '1358/09/14', 'مشهد، بلوار سجاد، پلاک ۱۷'],
      [6, 'مریم', 'رضایی', '4510278365', '1355/03/30', 'تهران، خیابان سیندخت، پلاک ۳'],
      [7, 'حسین', 'مرادی', '0062934181', '1367/12/11', 'کرج، خیابان مطهری، پلاک ۵۶'],
      [8, 'زهرا', 'کاظمی', '2294017536', '1372/06/05', 'تبریز، خیابان ارتش، پلاک ۹'],
      [9, 'کیان', 'توکلی', '3318704253', '1370/02/21', 'رشت، بلوار گیلان، پلاک ۱۴'],
    ] as const
  ).map(([id, name, family, nationalCode, birthDate, address]) => ({
    id,
    name,
    family,
    fullName: `${name} ${family}`,
    customerCode: `70000000000${id}`,
    nationalCode,
    birthCertificateNumber: nationalCode && String(4817 + id),
    birthDate,
    passportNumber: `K4120770${id}`,
    mobileNumber: `0912000000${id}`,
    phoneNumber1: `0218800${4000 + id}`,
    phoneNumber2: `0218800${5000 + id}`,
    emailAddress: `customer${id}@olvana.example`,
    address,
    ...(id === 4 && { cardSerial: '9G47120358' }),
  })),
);

export const companies = book('companies', (): Company[] => [
  {
    id: 41,
    companyTitle: 'شرکت پارس‌نگار',
    businessCode: '411367290518',
    registrationNo: '482917',
    registrationDate: '1394/02/16',
    registrationCity: 'تهران',
    faxAddress: '02188004110',
    websiteAddress: 'parsnegar.example',
    phoneNumber1: '02188004100',
    phoneNumber2: '02188004101',
    emailAddress: 'info@parsnegar.example',
    address: 'تهران، خیابان کارگر شمالی، پلاک ۱۰۴',
  },
  {
    id: 42,
    companyTitle: 'فروشگاه برگ سبز',
    businessCode: '411520884136',
    registrationNo: '530264',
    registrationDate: '1399/08/03',
    registrationCity: 'کرج',
    faxAddress: '02632200191',
    websiteAddress: 'bargesabz.example',
    phoneNumber1: '02632200190',
    phoneNumber2: '02632200192',
    emailAddress: 'info@bargesabz.example',
    address: 'کرج، خیابان درختی، پلاک ۲۷',
  },
]);

type Rights = Partial<Pick<User, 'companies' | 'byCode' | 'mustChangePassword'>>;

/**
 * A row names only what differs from the defaults. The rights are spread last so that they win:
 * demo ends with byCode true, while direct keeps false.
 */
export const users = book('users', (): User[] =>
  (
    [
      ['demo', 1, { byCode: true }],
      ['direct', 2, {}],
      ['company', 3, { companies: [41, 42] }],
      ['partner', 8, { companies: [41] }],
      ['director', 7, { companies: [41] }],
      ['empty', 4, {}],
      ['cheques', 6, {}],
      ['token', 9, {}],
      ['expired', 5, { mustChangePassword: true }],
    ] as [string, number, Rights][]
  ).map(([username, person, rights]) => ({
    username,
    password: sealed(username, md5('demo1234')),
    person,
    companies: [],
    byCode: false,
    mustChangePassword: false,
    wrongPasswords: 0,
    lockedUntil: 0,
    ...rights,
  })),
);

export function personOf(bank: Bank, id: number) {
  const person = people(bank).find((one) => one.id === id);
  if (!person) throw new Error(`There is no person ${id}.`);
  return person;
}

/** First name, family name and full name of a person or a company. */
export function namesOf(bank: Bank, holder: number) {
  // A company has no first name, so its title serves as both family and full name.
  const company = companies(bank).find(({ id }) => id === holder);
  if (company) return { name: '', family: company.companyTitle, fullName: company.companyTitle };
  const { name, family, fullName } = personOf(bank, holder);
  return { name, family, fullName };
}

/** Where SMS about an account or card go: for a company, to the person who acts for it. */
export function mobileOf(bank: Bank, holder: number) {
  // Takes the first match in book order: three users act for company 41, and person 3 gets its SMS
  // because that user's row comes first. A person's id matches no company list, so the holder
  // itself is used. A company that no user acts for would reach personOf with its own id and
  // throw.
  const agent = users(bank).find(({ companies }) => companies.includes(holder));
  return personOf(bank, agent?.person ?? holder).mobileNumber;
}
