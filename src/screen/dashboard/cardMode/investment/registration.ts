import type { Shareholder } from '@/api/answers/counter';
import type { CardInfo } from '@/api/requests';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { toFaDigit } from '@/bank/digits';
import { answerOrThrow, askBank, messageOf, textOf } from '@/state/askBank';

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
  const { id, fatherName, name, familyName, birthDate, nationalCode } = await answerOrThrow(
    () => virtualCounterApi.getPersonalInfo(typedCode, date.join('')),
    messageOf,
  );
  const showableBirthDate = toFaDigit(date.join('/'));
  return { id, fatherName, name, familyName, birthDate, showableBirthDate, nationalCode };
}

export async function findIbanOwner(digits: string) {
  const { said, refusal, failure } = await askBank(() => virtualCounterApi.getIbanSummary(digits), messageOf);
  const answer = said ?? refusal;
  if (answer?.errorCode !== '0') throw failure ?? textOf(answer?.message);
  return answer.owner;
}

export async function readBounds() {
  const { min, max, coefficient } = await answerOrThrow(virtualCounterApi.getConfigs, messageOf);
  return { min, max, coefficient };
}
