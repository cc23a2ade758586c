/*
 * Turns customers, and persons typed into a request, into the `Party` that cheques name them by.
 * `partyOf` starts from a customer number, and `knownParty` and `actorOf` build on it; `partiesIn`
 * takes the request's own words and checks them against `partyTypes`. Both ways yield an `idCode`,
 * by which the rules recognise everybody but the drawer.
 */
import type { Bank } from '../../bank';
import type { Fields } from '../../fields';
import { isNationalCode } from '../../numbers';
import { refuse, type Text } from '../../subject';
import { companies, people, personOf } from '../people';
import type { Party } from './leaf';
import type { Actor } from './rules';

const foreignCode = {
  code: { fa: 'شماره فراگیر', en: 'Foreign national code' },
  isCode: (code: string) => /^\d{10,12}$/.test(code),
};

export const partyTypes: Record<string, { title: Text; code: Text; isCode: (code: string) => boolean }> = {
  1: {
    title: { fa: 'مشتری حقیقی', en: 'Natural person' },
    code: { fa: 'کد ملی', en: 'National code' },
    isCode: isNationalCode,
  },
  2: {
    title: { fa: 'مشتری حقوقی', en: 'Legal person' },
    code: { fa: 'شناسه شرکت', en: 'Company id' },
    isCode: (code) => /^\d{1,20}$/.test(code),
  },
  3: { title: { fa: 'اتباع بیگانه حقیقی', en: 'Foreign natural person' }, ...foreignCode },
  4: { title: { fa: 'اتباع بیگانه حقوقی', en: 'Foreign legal person' }, ...foreignCode },
};

/** A customer as cheques name them. */
export function partyOf(bank: Bank, holder: number): Party {
  const company = companies(bank).find(({ id }) => id === holder);
  if (company) return { idType: '2', idCode: company.businessCode, name: company.companyTitle };
  const { nationalCode, customerCode, fullName } = personOf(bank, holder);
  // Without a national code a person counts as foreign, type 3, and goes by the customer code.
  // Type 4 is never given here.
  return { idType: nationalCode ? '1' : '3', idCode: nationalCode || customerCode, name: fullName };
}

/**
 * Undefined when no customer has the code.
 */
export const knownParty = (bank: Bank, idCode: string) =>
  [...people(bank), ...companies(bank)]
    .map(({ id }) => partyOf(bank, id))
    .find((one) => one.idCode === idCode);

export const actorOf = ({ bank, holder }: { bank: Bank; holder: number }): Actor => ({
  holder,
  idCode: partyOf(bank, holder).idCode,
  at: bank.now().toISOString(),
});

/** The receivers or guarantors of a request. They need not be customers. */
export function partiesIn(list: Fields[]): Party[] {
  if (!list.length) refuse('دست‌کم یک نفر را وارد کنید.', 'Name at least one person.');
  return list.map(({ text }) => {
    const party = { idType: text('idType'), idCode: text('idCode'), name: text('name').trim() };
    // An empty name, an unknown type or a malformed code fails. The second `?.` is for a type such
    // as "constructor", which finds an inherited member without `isCode`.
    const isRight = party.name && partyTypes[party.idType]?.isCode?.(party.idCode);
    return isRight ? party : refuse('مشخصات یکی از اشخاص نادرست است.', "A person's details aren't valid.");
  });
}
