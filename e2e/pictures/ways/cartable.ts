/*
 * Reaches cartable pages by opening the list and clicking a named button on the item at a given
 * place, through the history tab for past ones.
 */
import { older, open, type Step, tap, type Ways } from '../steps';

const { sign, showDetail, showWorkFlow, history } = older.Cartable;

/**
 * Hidden items are dropped before counting, so place 0 is the first one on show in the current
 * tab.
 */
const onItem =
  (place: number, name: RegExp): Step =>
  (page) =>
    page.getByTestId('cartableItem').locator('visible=true').nth(place).getByRole('button', { name }).click();
const waiting = (place: number, name: RegExp) => [open('cartableScreen'), onItem(place, name)];
const past = (place: number) => [open('cartableScreen'), tap(history, 'tab'), onItem(place, showDetail)];

export const cartable: Ways = {
  cartableDetail: waiting(0, showDetail),
  cartableConfirm: waiting(0, sign),
  workflow: waiting(0, showWorkFlow),
  chequeCartableDetail: waiting(5, showDetail),
  chequeSign: waiting(5, sign),
  cartableReceipt: past(2),
  batchDetails: [...past(2), tap(/جزئیات|جزییات|Detail/)],
  chequeCartableReceipt: past(3),
};
