/*
 * Words a cheque's receipt as labelled rows and a table of receivers. `chequeLines` lays the
 * step's data over a copy of the leaf, so a receipt can be made before the step is carried out,
 * and the leaf itself stays as it is.
 */
import type { Step } from './changes';
import type { Leaf, Party } from './leaf';
import { partyTypes } from './parties';

export const row = (fa: string, en: string, value: string) => ({ label: { fa, en }, value });

/**
 * 14030215 becomes 1403/02/15. An empty date doesn't match and stays empty, so `rowsOf` drops its
 * row.
 */
const slashed = (date: string) => date.replace(/^(\d{4})(\d\d)/, '$1/$2/');

function rowsOf({ sayadId, series, serial, amount, dueDate }: Leaf) {
  return [
    row('شناسه صیاد', 'Sayad id', sayadId),
    row('سری', 'Series', series),
    row('سریال', 'Serial', serial),
    { ...row('مبلغ', 'Amount', amount), type: 'Amount' as const },
    row('تاریخ سررسید', 'Due date', slashed(dueDate)),
  ].filter(({ value }) => value);
}

const tableOf = (receivers: Party[]) => ({
  headers: [
    { fa: 'نوع مشتری', en: 'Customer type' },
    { fa: 'شناسه', en: 'Identifier' },
    { fa: 'نام', en: 'Name' },
  ],
  rows: receivers.map(({ idType, idCode, name }) => [partyTypes[idType].title, idCode, name]),
});

/** What the receipt shows beyond the leaf as it is now. */
function newsOf(step: Step): Partial<Leaf> {
  if (step.act === 'confirmAmount') return { amount: step.data };
  return step.act === 'register' || step.act === 'issue' || step.act === 'transfer' ? step.data : {};
}

/** What the receipt of a step says of the cheque and its receivers. */
export function chequeLines(leaf: Leaf, step: Step) {
  const news = newsOf(step);
  // A transfer brings receivers but no amount, so the amount shown is the leaf's own.
  return { rows: rowsOf({ ...leaf, ...news }), table: news.receivers && tableOf(news.receivers) };
}
