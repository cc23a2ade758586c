/*
 * Supplies the history page with its default days, its type labels and the filtering itself. An
 * entry must meet all the conditions that are set, and a condition left unset lets it through.
 */
import { DashboardServices } from '@/bank/appConstants';
import { codeIn } from '@/bank/digits';
import { daysBack, dayText } from '@/bank/periods';
import { resourcesI18n } from '@/i18n';
import type { LocalTransaction } from './dashboardReprintSlice';

type Type = LocalTransaction['transactionType'];

export type HistoryFilter = { from?: Date; to?: Date; type?: Type; reference: string };

export const defaultDays = () => ({ from: daysBack(3), to: new Date() });

export const typeLabel = ({ name }: Type) => resourcesI18n.byLanguage(DashboardServices[name] ?? '', name);

/** The newest type of each label. */
export const typesIn = (list: LocalTransaction[]) =>
  list
    .map(({ transactionType }) => transactionType)
    .filter((type, place, all) => all.findIndex((other) => typeLabel(other) === typeLabel(type)) === place);

/** Whole days, both included; a reference must be whole too. */
export function filterHistory(list: LocalTransaction[], { from, to, type, reference }: HistoryFilter) {
  const wanted = codeIn(reference);
  return list.filter(({ executionDate, transactionType, retrievalReferenceNumber }) => {
    // Takes "1403/02/15" from "1403/02/15 09:30". Comparing days as text gives the order of dates
    // only while both sides write the year first and pad month and day: "1403/02/15" sorts before
    // "1403/10/01", but "1403/2/15" would not.
    const [day] = executionDate.split(' ');
    return (
      (!from || day >= dayText(from, 'fa')) &&
      (!to || day <= dayText(to, 'fa')) &&
      (!type || type.id === transactionType.id) &&
      (!wanted || wanted === String(retrievalReferenceNumber))
    );
  });
}
