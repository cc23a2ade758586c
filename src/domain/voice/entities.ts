import type { Entity } from '@/api/answers/speech';
import { convertNumberToEnglish } from '@/bank/digits';

export type { Entity };

type EntityName =
  'ORIGINACCOUNT' | 'AMOUNT' | 'Operatorname' | 'MOBILENUMBER' | 'BILLID' | 'PAYID' | 'PASSWORD' | 'PASS';

/** What the speaker gave under this name, with ASCII digits. */
export function entityOf(entities: Entity[], wanted: EntityName) {
  const value = entities.find(({ name }) => name === wanted)?.value;
  return value ? convertNumberToEnglish(String(value)) : undefined;
}
