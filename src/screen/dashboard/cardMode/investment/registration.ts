import type { Shareholder } from '../../../../api/answers/counter';
import type { CardInfo } from '../../../../api/requests';
import { virtualCounterApi } from '../../../../api/virtualCounterApi';
import { toFaDigit } from '../../../../bank/digits';

// The record of a subscription grows from page to page, and is sent to the bank as it stands at the end.

export type Identified = Shareholder & { showableBirthDate: string };
export type Completed = Identified & { mobileNo: string; postalCode: string; sheba: string };
export type Registration = Completed & { amount: string; cardInfo: CardInfo };

/** Jalali, as typed. */
type BirthDate = { birthYear: string; birthMonth: string; birthDay: string };

const isWithin = (text: string, min: number, max: number) => Number(text) >= min && Number(text) <= max;

export const isBirthDate = ({ birthYear, birthMonth, birthDay }: BirthDate) =>
  isWithin(birthYear, 1290, 1399) && isWithin(birthMonth, 1, 12) && isWithin(birthDay, 1, 31);

/** Looks the shareholder up at the securities registry. Like the two below, it fails with the bank's message. */
export async function findShareholder(typedCode: string, born: BirthDate): Promise<Identified> {
  const date = [born.birthYear, born.birthMonth.padStart(2, '0'), born.birthDay.padStart(2, '0')];
  const { data } = await virtualCounterApi.getPersonalInfo(typedCode, date.join(''));
  if (!data.isSuccessful) throw data.message;
  const { id, fatherName, name, familyName, birthDate, nationalCode } = data;
  const showableBirthDate = toFaDigit(date.join('/'));
  return { id, fatherName, name, familyName, birthDate, showableBirthDate, nationalCode };
}

export async function findIbanOwner(digits: string) {
  const { data } = await virtualCounterApi.getIbanSummary(digits);
  if (data.errorCode !== '0') throw data.message;
  return data.owner;
}

export async function readBounds() {
  const { data } = await virtualCounterApi.getConfigs();
  if (!data.isSuccessful) throw data.message;
  const { min, max, coefficient } = data;
  return { min, max, coefficient };
}
