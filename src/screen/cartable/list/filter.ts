/*
 * Decides whether a loaded item meets every criterion of a filter. Criteria that aren't set let
 * the item through, and those that are set must all hold.
 */
import type { WorkflowItem } from '@/api/answers/cartable';
import { type Answered, asText, convertNumberToEnglish, holds, type Told } from '@/bank/digits';
import { dayText } from '@/bank/periods';
import type { DateRange } from '@/commons/ktv/DateRangeFields';
import type { CartableStateItem } from '../cartableSlice';

/** "All" is a choice without a key. */
export type Choice = Pick<CartableStateItem, 'title'> & Partial<CartableStateItem>;

export type Filter = DateRange & { accountNumber?: string; state?: Choice; transactionType?: Choice };

/** The bank writes yyyy/mm/dd HH:mm in the language's calendar, so days can be compared as text. */
const dayOf = (cultured: Told) => convertNumberToEnglish(asText(cultured)).slice(0, 10);

/**
 * Keys are compared as text, so key '2' matches state 2.
 */
const isChosen = (choice: Choice | undefined, value: Told) =>
  choice?.key === undefined || String(choice.key) === String(value);

/**
 * Both date bounds include their own day. With the language 'fa', a first day of 5 May 2024
 * becomes 1403/02/16, which is later than a start on 1403/02/15, so that item is dropped.
 */
export function passes(
  item: Answered<WorkflowItem>,
  filter: Filter,
  language: Parameters<typeof dayText>[1],
) {
  const { accountNumber = '', state, transactionType, from, to } = filter;
  // An item without an end passes whatever the last day is.
  const end = item.endDateTimeCultured;
  return (
    holds(item.accountNumber, accountNumber) &&
    isChosen(state, item.state) &&
    isChosen(transactionType, item.serviceName) &&
    (!from || dayText(from, language) <= dayOf(item.initiateDateTimeCultured)) &&
    (!to || !end || dayOf(end) <= dayText(to, language))
  );
}
