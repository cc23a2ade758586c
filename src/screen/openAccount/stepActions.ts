import { STEP_STATUS } from '@/bank/statuses';
import type { Opening, StepRoute, StepStatus } from '@/domain/opening/openAccountSlice';
import {
  OPEN_ACCOUNT_CHANGE,
  OPEN_ACCOUNT_CLEAR,
  OPEN_ACCOUNT_NAVIGATE,
  OPEN_ACCOUNT_SET_STEP,
} from '@/state/actionTypes';
import type { AppThunk } from '@/store';

const setStep = (id: number, status: StepStatus) => ({
  type: OPEN_ACCOUNT_SET_STEP,
  payload: { id, status },
});

export const changeOpenAccount = (fields: Partial<Opening>) => ({
  type: OPEN_ACCOUNT_CHANGE,
  payload: fields,
});

export const clearOpenAccount = () => ({ type: OPEN_ACCOUNT_CLEAR });

export const doneStep = (id: number) => setStep(id, STEP_STATUS.DONE);

/** This step is done, and the next may begin. */
export const changeStep =
  (id: number): AppThunk =>
  (dispatch) => {
    dispatch(doneStep(id));
    dispatch(setStep(id + 1, STEP_STATUS.BEGIN));
  };

/** Ends the first step, and lets a step begin on another page than its own. */
export const navigateToCheckIdentity =
  (id: number, name: StepRoute): AppThunk =>
  (dispatch) => {
    dispatch(changeStep(1));
    dispatch({ type: OPEN_ACCOUNT_NAVIGATE, payload: { id, name } });
  };
