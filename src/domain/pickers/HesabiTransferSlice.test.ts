/*
 * Checks that a null payload leaves the reducer's built-in payment reasons in place.
 */
import { GET_REASON_CODES_SUCCESSFUL } from '@/state/actionTypes';
import { HesabiTransfer } from './HesabiTransferSlice';

test('the reasons at hand stay where the bank sends no list', () => {
  // An undefined state makes the reducer start from its initial one.
  const { reasons } = HesabiTransfer(undefined, { type: GET_REASON_CODES_SUCCESSFUL, payload: null });
  expect(reasons).not.toHaveLength(0);
});
