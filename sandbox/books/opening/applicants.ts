/*
 * Answers who somebody is when an account is opened, and makes customers of newcomers. citizenWith
 * finds a person by national code, applicantOf turns that person into the answer for the app, and
 * enrol puts them in the book of people. From then on applicantOf reports them as an existing
 * customer. Shahab codes and identity forms are kept in two books of their own, both by national
 * code.
 */
import type { Applicant } from '@/api/answers/openAccount';
import type { Bank } from '../../bank';
import { refuse } from '../../subject';
import { book, newId } from '../book';
import { type Person, people } from '../people';

/** Somebody as the civil registry knows them. */
export type Citizen = Pick<
  Person,
  'nationalCode' | 'mobileNumber' | 'birthDate' | 'name' | 'family' | 'cardSerial'
>;

type CustomerFile = NonNullable<Applicant['finalResult']>;

/**
 * The mobile number takes exactly two digits: 21 gives 09120000021.
 */
const newcomer = (nationalCode: string, mobile: number, birthDate: string, name: string, family: string) => ({
  nationalCode,
  mobileNumber: `091200000${mobile}`,
  birthDate,
  name,
  family,
});

/**
 * hasShahab treats everybody in this list as having no code at first, so adding a person here also
 * changes that answer.
 */
export const newcomers = {
  /** The central bank refuses the first request for her Shahab code. */
  withoutShahab: newcomer('0012345679', 21, '1375/03/12', 'لیلا', 'حیدری'),
  askedForSerial: { ...newcomer('0023456787', 22, '1371/08/25', 'امید', 'رستمی'), cardSerial: '1G23456789' },
  /** Has left several openings half-way. */
  halfWay: newcomer('0034567895', 23, '1366/10/04', 'بهرام', 'شریفی'),
};

/**
 * applicantOf tells the sex by looking up the first name here; a name that isn't listed gives M.
 */
const women = ['نگار', 'سارا', 'مریم', 'زهرا', 'لیلا'];

/**
 * An empty code finds nobody, even if some person were stored without one.
 */
export const customerWith = (bank: Bank, code: string) =>
  people(bank).find(({ nationalCode }) => code && nationalCode === code);

/**
 * Newcomers are looked up first, so after enrolment this still gives their original record and not
 * the one in the book of people.
 */
export const citizenWith = (bank: Bank, code: string): Citizen =>
  Object.values(newcomers).find(({ nationalCode }) => nationalCode === code) ??
  customerWith(bank, code) ??
  refuse('اطلاعات واردشده با یکدیگر همخوانی ندارد.', "These details don't belong together.");

/** The national codes for which the central bank has given a Shahab code since the first day. */
export const shahabHolders = book('shahabHolders', (): string[] => []);

/**
 * True for any code outside the newcomers, even one that belongs to nobody. A newcomer's code has
 * to be put in shahabHolders first.
 */
export const hasShahab = (bank: Bank, code: string) =>
  shahabHolders(bank).includes(code) ||
  !Object.values(newcomers).some(({ nationalCode }) => nationalCode === code);

/** What customers have told in the identity form, by national code. */
export const customerFiles = book(
  'customerFiles',
  (): Record<string, CustomerFile> => ({
    '1234567891': {
      englishName: 'Negar',
      englishFamily: 'Ahmadi',
      birthCityGrptCode: '1101',
      cityGrptCode: '1101',
      idIssueDate: '1369/04/25',
      addressType: [
        {
          address1: 'تهران، خیابان گلستان، کوچه نسترن، پلاک ۱۲',
          address2: 'تهران، خیابان ولیعصر، پلاک ۲۰۰',
          cityCode: '1101',
          phoneNumber1: '02188004001',
          phoneNumber2: '02188005001',
          postalCode: '1465873921',
        },
      ],
    },
  }),
);

/**
 * Document numbers are cut from the national code: 0012345679 gives the serial 123456 and, for
 * somebody who isn't a customer yet, the issuance number 5679. Without a Shahab code the field is
 * an empty string, and without an identity form finalResult is undefined.
 */
export function applicantOf(bank: Bank, { nationalCode, name, family, birthDate }: Citizen): Applicant {
  const customer = customerWith(bank, nationalCode);
  return {
    resultStatus: customer ? 'CIF' : 'NEW',
    customerCode: customer?.customerCode,
    shahabCode: hasShahab(bank, nationalCode) ? `100000${nationalCode}` : '',
    fName: name,
    lName: family,
    fatherName: 'محمد',
    birthDate,
    sexType: women.includes(name) ? 'F' : 'M',
    issuanceNumber: customer?.birthCertificateNumber ?? nationalCode.slice(-4),
    issuanceSerial: nationalCode.slice(2, 8),
    issuanceSeri: 'الف12',
    finalResult: customerFiles(bank)[nationalCode],
  };
}

/** Nobody becomes a customer twice. */
export function enrol(bank: Bank, citizen: Citizen) {
  // Makes repeated calls harmless: the same person comes back with the same id, which the demo
  // openings rely on.
  const known = customerWith(bank, citizen.nationalCode);
  if (known) return known;
  const id = newId(bank);
  // The customer code is built from the new id, so an id of 12 would give 7000012. Contact details
  // that a citizen doesn't bring start empty.
  const person: Person = {
    ...citizen,
    id,
    fullName: `${citizen.name} ${citizen.family}`,
    customerCode: `70000${id}`,
    birthCertificateNumber: citizen.nationalCode.slice(-4),
    passportNumber: '',
    phoneNumber1: '',
    phoneNumber2: '',
    emailAddress: '',
    address: '',
  };
  people(bank).push(person);
  return person;
}
