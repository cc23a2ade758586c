import { useState } from 'react';
import { dayOf, readDay, writeDay } from '@/bank/calendar';
import { digitsIn } from '@/bank/digits';
import { resourcesI18n, type TextKey } from '@/i18n';
import { getIbanError } from '../chakadFormHelpers';

export const DESCRIPTION_LENGTH = 250;

/** What is written on a cheque, be it paper or digital. Numbers are ASCII digits, the date is "1403/05/10". */
type ChequeValues = Record<'amount' | 'dueDate' | 'toIban' | 'description' | 'reasonCode', string>;

const required = (label: TextKey) =>
  resourcesI18n.t('validations.isRequired', { field: resourcesI18n.t(label) });

function getDueDateError(dueDate: string) {
  const day = readDay(dueDate);
  if (!day) return required('dashboard.cheque.dueDate');
  const today = dayOf(new Date(), 'jalali');
  if (writeDay(day, 2) >= writeDay(today, 2)) return '';
  const field = resourcesI18n.t('dashboard.cheque.dueDate');
  return resourcesI18n.t('validations.minimumIsWrong', { field, minimum: writeDay(today) });
}

/** A message for each field; empty where it is right. An account without an IBAN passes. */
export const getChequeErrors = (values: ChequeValues, srcIban: string) => ({
  amount: values.amount ? '' : required('common.amount'),
  dueDate: getDueDateError(values.dueDate),
  description: values.description.trim() ? '' : required('common.description'),
  reasonCode: values.reasonCode ? '' : required('common.reason'),
  srcIban: srcIban && getIbanError(srcIban),
  toIban: values.toIban ? getIbanError(values.toIban) : required('transferMoney.destinationIban'),
});

/** The first step of writing a cheque. Errors show from the first check on, and then follow each change. */
export function useChequeForm(stored: Partial<ChequeValues>, accountIban?: string | null) {
  const { amount = '', dueDate = '', toIban = '', description = '', reasonCode = '' } = stored;
  const [values, setValues] = useState<ChequeValues>({ amount, dueDate, toIban, description, reasonCode });
  const [isChecked, setChecked] = useState(false);
  const srcIban = digitsIn(accountIban);
  const errors = getChequeErrors(values, srcIban);
  const isValid = !Object.values(errors).some(Boolean);

  return {
    values,
    isChecked,
    showsErrors: isChecked && !isValid,
    validate() {
      setChecked(true);
      return isValid;
    },
    /** The properties of a field of `chequeFields`. */
    field: (name: keyof ChequeValues) => ({
      value: values[name],
      errorText: isChecked ? errors[name] : '',
      onChange: (value: string) => setValues((former) => ({ ...former, [name]: value })),
    }),
    srcIban: { value: srcIban, errorText: isChecked ? errors.srcIban : '' },
  };
}
