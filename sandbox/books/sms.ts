import type { Bank } from '../bank';
import { book, newId } from './book';

/** The numbers from which the bank sends, by purpose. */
export const senders = {
  activation: '100099001',
  login: '100099002',
  card: '100099003',
  account: '100099004',
};

export type Sms = { id: number; from: string; to: string; text: string; at: string };

/** The latest first. */
export const sentSms = book('sms', (): Sms[] => []);

export function sendSms(bank: Bank, sms: Pick<Sms, 'from' | 'to' | 'text'>) {
  const all = sentSms(bank);
  all.unshift({ id: newId(bank), ...sms, at: bank.now().toISOString() });
  all.splice(50);
}
