/*
 * Checks `passes` against one item, mostly with one criterion at a time, using Persian calendar
 * text on the item and `Date` values in the filter.
 */
import type { WorkflowItem } from '@/api/answers/cartable';
import { type Filter, passes } from './filter';

/**
 * 1403/02/15 is 4 May 2024 and 1403/02/16 is 5 May.
 */
const item = {
  accountNumber: '1500410081',
  serviceName: 'Paya',
  state: 2,
  initiateDateTimeCultured: '1403/02/15 09:30',
  endDateTimeCultured: '1403/02/16 18:00',
} as WorkflowItem;

/**
 * Months count from 0, so 4 is May. Noon falls after the item's 09:30 start and before its 18:00
 * end, so comparing hours would fail the "own days" case.
 */
const may = (day: number) => new Date(2024, 4, day, 12);

test.each<[string, Filter, boolean]>([
  ['a part of the account', { accountNumber: '4100' }, true],
  ['another account', { accountNumber: '77' }, false],
  ['the state as text', { state: { key: '2', title: '' } }, true],
  ['all states', { state: { title: 'all' } }, true],
  ['another type', { transactionType: { key: 'Bill', title: 'Bill' } }, false],
  ['its own days, whatever the hour', { from: may(4), to: may(5) }, true],
  ['a later first day', { from: may(5) }, false],
  ['an earlier last day', { to: may(4) }, false],
])('filtering by %s', (_, filter, isKept) => {
  expect(passes(item, filter, 'fa')).toBe(isKept);
});
