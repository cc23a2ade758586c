import type { Applicant } from '@/api/answers/openAccount';
import { STEP_STATUS } from '@/bank/statuses';
import type { AppThunk } from '@/store';
import { iDConfirmation, saveProgress } from '../openAccountActions';
import { changeOpenAccount, changeStep } from '../stepActions';
import { customerOf, type IdentityForm, isCustomer, recordOf } from './identityForm';

/** A newcomer gets a customer code by it. */
export const saveCustomer =
  (form: IdentityForm, person: Applicant): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(changeOpenAccount(recordOf(form, person)));
    const made = await dispatch(iDConfirmation(customerOf(form, person, getState().openAccount)));
    if (!isCustomer(person) && made?.customerCode)
      dispatch(changeOpenAccount({ customerCode: made.customerCode }));
  };

/** Has the bank note that this step is the next, and then opens it. A late answer reopens no step. */
export const reachStep =
  (next: 4 | 5): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(saveProgress(next));
    for (const { id, status } of getState().openAccount.steps)
      if (id < next && status !== STEP_STATUS.DONE) dispatch(changeStep(id));
  };
