/*
 * Turns the bank's record of an applicant into a form of strings and choices, judges that form,
 * and turns it back into what the store and the bank take. It holds no state: formOf gives the
 * starting values, faultsOf finds entries that are present but malformed, and isFilled and
 * statusOf add the question of what is missing. At sending, recordOf and customerOf read the same
 * form, one for the later steps and one for the request.
 */
import type { Applicant, Province } from '@/api/answers/openAccount';
import { readDay, writeDay } from '@/bank/calendar';
import { asText, type Told } from '@/bank/digits';
import { ID_PROMT_STATUS } from '@/bank/statuses';
import type { Branch, Opening, Place } from '@/domain/opening/openAccountSlice';
import { APP_ID } from '@/domain/pin/dynamicPin';
import { type TypedDate, wrongPartsOf } from '../pieces/DateParts';

/** `year`, `month` and `day` are those on which the birth certificate was issued. */
export const blankForm = {
  nameEn: '',
  surnameEn: '',
  year: '',
  month: '',
  day: '',
  cityCode: '',
  phone: '',
  postalCode: '',
  address: '',
  workCityCode: '',
  workPhone: '',
  workAddress: '',
};
/**
 * Errors and the table of least lengths are keyed by this, so a text field added to blankForm is
 * known to both types at once.
 */
export type TypedField = keyof typeof blankForm;

/**
 * The members below are chosen and not typed. They are optional because blankForm, which lacks
 * them, must itself be a valid form.
 */
export type IdentityForm = typeof blankForm & {
  birthCity?: Opening['birthCity'];
  /** Where the birth certificate was issued. */
  iDissueOffice?: Opening['iDissueOffice'];
  residenceCity?: Place;
  maritualStatus?: 'S' | 'M';
  docDeliveryBranch?: Branch;
};

export type Section = 'identityInfo' | 'additionalInfo' | 'residentialInfo' | 'workplaceInfo';
export type Errors = Partial<Record<TypedField, string>>;

/** The last eight digits are the number; a text too short to hold an area code gives neither. */
function splitPhone(told: Told) {
  const whole = asText(told);
  // Eleven characters are the least: '02112345678' gives '021' and '12345678'. Ten would leave an
  // area code of two, below the three that leastLengths asks for.
  return whole.length > 10 ? [whole.slice(0, -8), whole.slice(-8)] : ['', ''];
}

/** The form as the bank has it on file of a customer. */
export function formOf(file: NonNullable<Applicant['finalResult']>, provinces: Province[]): IdentityForm {
  // `find` takes the first match, so the reversed order lets a city win over its province when
  // both have one code. `flatMap` has made a new array, so reversing it leaves the caller's
  // provinces as they were.
  const places = provinces.flatMap((province) => [province, ...(province.cities ?? [])]).reverse();
  // A code that is not in the list keeps its code but has no name. For the issuing office that
  // makes hasSupplements false until the customer chooses again.
  const placeOf = (code?: string) => ({ code, name: places.find((place) => place.code === code)?.name });
  const issued = readDay(file.idIssueDate);
  // Without an issue date the empty list lets the defaults give '' for all three parts.
  const [year = '', month = '', day = ''] = issued ? writeDay(issued, 2).split('/') : [];
  // One address entry holds both places: the first phone and address line are the home's, the
  // second the workplace's. customerOf sends them back in the same split.
  const home = file.addressType?.at(0);
  const [cityCode, phone] = splitPhone(home?.phoneNumber1);
  const [workCityCode, workPhone] = splitPhone(home?.phoneNumber2);
  // Marital status and delivery branch are not filled here, so the customer still has to choose a
  // branch before the form counts as filled.
  return {
    nameEn: file.englishName ?? '',
    surnameEn: file.englishFamily ?? '',
    birthCity: { city: placeOf(file.birthCityGrptCode) },
    iDissueOffice: { city: placeOf(file.cityGrptCode) },
    year,
    month,
    day,
    cityCode,
    phone,
    residenceCity: placeOf(home?.cityCode),
    postalCode: home?.postalCode ?? '',
    address: home?.address1 ?? '',
    workCityCode,
    workPhone,
    workAddress: home?.address2 ?? '',
  };
}

/**
 * The numbers in these three texts repeat the lengths in leastLengths, 10, 3 and 8. Change both
 * together.
 */
const SHORT_POSTAL_CODE = 'کدپستی نباید کمتر از ۱۰ رقم باشد';
const SHORT_AREA_CODE = 'کد شهر نباید کمتر از ۳ رقم باشد';
const SHORT_PHONE = 'شماره تلفن نباید کمتر از ۸ رقم باشد';
const WRONG_DAY = 'خطا در درج تاریخ صدور شناسنامه \n نمونه قابل قبول ۱۳۷۰/۰۱/۰۱';
const dateErrors: TypedDate = {
  year: 'خطا در درج تاریخ صدور \n نمونه قابل قبول ۱۳۷۰/۰۱/۰۱',
  month: WRONG_DAY,
  day: WRONG_DAY,
};

/**
 * The section lets the page open where the fault is, and lets statusOf judge one section apart
 * from the others.
 */
type Fault = { section: Section; field: TypedField; text: string };

/**
 * Lower bounds only; the inputs set the upper ones by maxLength. A phone of '1234567' has 7
 * characters, under 8, and gets SHORT_PHONE. The order matters, since the first fault decides
 * which section is opened.
 */
const leastLengths: (Fault & { length: number })[] = [
  { section: 'residentialInfo', field: 'cityCode', length: 3, text: SHORT_AREA_CODE },
  { section: 'residentialInfo', field: 'phone', length: 8, text: SHORT_PHONE },
  { section: 'residentialInfo', field: 'postalCode', length: 10, text: SHORT_POSTAL_CODE },
  { section: 'workplaceInfo', field: 'workCityCode', length: 3, text: SHORT_AREA_CODE },
  { section: 'workplaceInfo', field: 'workPhone', length: 8, text: SHORT_PHONE },
];

/** In the order of the page. An empty number is no fault: where one is needed, `isFilled` says so. */
export const faultsOf = (form: IdentityForm): Fault[] => [
  ...wrongPartsOf(form).map(
    (field): Fault => ({ section: 'additionalInfo', field, text: dateErrors[field] }),
  ),
  ...leastLengths.filter(({ field, length }) => form[field] && form[field].length < length),
];

/**
 * The issuing office needs both name and code, as customerOf sends both.
 */
const hasSupplements = ({ nameEn, surnameEn, docDeliveryBranch, iDissueOffice }: IdentityForm) =>
  [nameEn, surnameEn, docDeliveryBranch, iDissueOffice?.city?.name, iDissueOffice?.city?.code].every(Boolean);

/**
 * An address of blanks alone counts as empty, hence the trim.
 */
const hasHome = ({ cityCode, phone, postalCode, address }: IdentityForm) =>
  [cityCode, phone, postalCode, address.trim()].every(Boolean);

/**
 * The workplace has no part in this, so leaving it empty does not make the form unfilled.
 */
export const isFilled = (form: IdentityForm) => hasSupplements(form) && hasHome(form);

/**
 * Missing comes before faulty: an empty home phone gives NOT_COMPLETED, while '1234567' in an
 * otherwise whole section gives FAULTY.
 */
export function statusOf(section: Section, form: IdentityForm) {
  // The values are a mix of strings and booleans, and only their truthiness counts. Nothing is
  // typed under identityInfo and no fault names it, so it comes out as COMPLETED.
  const isWhole = {
    identityInfo: true,
    additionalInfo: hasSupplements(form) && form.year && form.month && form.day,
    residentialInfo: hasHome(form) && form.residenceCity?.code,
    workplaceInfo: form.workCityCode && form.workPhone && form.workAddress,
  }[section];
  if (!isWhole) return ID_PROMT_STATUS.NOT_COMPLETED;
  const isFaulty = faultsOf(form).some((fault) => fault.section === section);
  return isFaulty ? ID_PROMT_STATUS.FAULTY : ID_PROMT_STATUS.COMPLETED;
}

/**
 * This decides whether the form is filled from the bank's file, whether saveCustomer stores the
 * code it gets, and the customer flag in the request.
 */
export const isCustomer = ({ resultStatus }: Applicant) => resultStatus === 'CIF';

/** What the later steps need to know. */
export const recordOf = (form: IdentityForm, person: Applicant): Partial<Opening> => ({
  faName: person.fName,
  faLastName: person.lName,
  fatherName: person.fatherName,
  gender: person.sexType === 'M' ? 'M' : 'F',
  legalId: person.issuanceNumber,
  latinFName: form.nameEn,
  latinLName: form.surnameEn,
  birthCity: form.birthCity,
  iDissueOffice: form.iDissueOffice,
  iDissueOfficeName: form.iDissueOffice?.city?.name,
  docDeliveryBranch: form.docDeliveryBranch,
});

/** The request that makes or changes the customer's file. */
export const customerOf = (
  form: IdentityForm,
  person: Applicant,
  { nationalCode, mobileNumber }: Opening,
) => ({
  nationalCode,
  birthDate: person.birthDate,
  mobileNumber,
  iDCityGrpt: form.iDissueOffice?.city?.code,
  IDissueOffice: form.iDissueOffice?.city?.name,
  iDissueDate: `${form.year}/${form.month}/${form.day}`,
  birthPlace: form.birthCity?.city?.name ?? null,
  birthCityGrpt: form.birthCity?.city?.code ?? null,
  address: form.address,
  address2: form.workAddress,
  phoneNumber: form.cityCode + form.phone,
  phoneNumber2: form.workCityCode + form.workPhone,
  issueCityCode: form.residenceCity?.code ?? '',
  deliveryBranch: form.docDeliveryBranch?.branchCode,
  issuanceNumber: person.issuanceNumber,
  issuanceSeri: person.issuanceSeri,
  issuanceSerial: person.issuanceSerial,
  maritalStatus: form.maritualStatus,
  latinFName: form.nameEn,
  latinLName: form.surnameEn,
  isOlvanaCustomer: isCustomer(person),
  hasAddress: true,
  hasGrothCertificate: false,
  isAuthenticated: true,
  isReplica: false,
  postalCode: form.postalCode,
  appId: APP_ID,
});
