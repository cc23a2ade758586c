/*
 * Switches a customer's digital cheques on, renews that activation and switches it off. Switching
 * on and renewing share one path: a challenge from the bank, a signature through `cmsSign`, then
 * the signed answer. Switching off is a single request. When an operation ends as done, the
 * profile in the store is brought into line, and every outcome goes back to the caller.
 */
import { bankApi } from '@/api/bankApi';
import type { ActivationType } from '@/api/rows/chakad';
import { CHAKAD_TOKEN_TYPE as tokenType } from '@/bank/appConstants';
import { unsent } from '@/domain/operation/perform';
import { resourcesI18n } from '@/i18n';
import { askBank } from '@/state/askBank';
import { commonActions } from '@/state/slices/common';
import { profileActions } from '@/state/slices/profile';
import type { AppThunk } from '@/store';
import { cmsSign } from './cmsSign';
import { acknowledged, type ChequeOperation } from './operations';

const setActivated =
  (isChakadActivated: boolean): AppThunk<void> =>
  (dispatch, getState) => {
    const { currentCustomer, customers } = getState().profile;
    // Null and undefined both mean no commercial id, so a customer without one matches a current
    // customer without one.
    const isCurrent = (id?: number | null) => (id ?? null) === (currentCustomer.commercialCustomerId ?? null);
    // The flag is held twice, on the current customer and in the list. Both are set in one action
    // so that they don't differ.
    dispatch(
      profileActions.setUserProfile({
        currentCustomer: { ...currentCustomer, isChakadActivated },
        customers: customers.map((one) =>
          isCurrent(one.commercialCustomerId) ? { ...one, isChakadActivated } : one,
        ),
      }),
    );
  };

/** The bank hands out a challenge, the customer signs it, and it goes back. */
const activate =
  (requestType: ActivationType, placeholder: object): ChequeOperation =>
  async (dispatch) => {
    const { said, failure } = await askBank(() => bankApi.challengeCode({ requestType, tokenType }));
    const challenge = said?.result?.result?.data;
    if (!challenge) return unsent(failure);

    // The bank makes the text to sign from this model, placeholder included. The real `signData`
    // takes its place only in the request that follows the signing.
    const model = { ...challenge, requestType, signData: placeholder };
    const signed = cmsSign('customerActivation', model, ({ signData }) =>
      acknowledged('common.activation', () =>
        bankApi.activation({ ...model, signData, requestDateTime: signData.dateTime }),
      ),
    );
    const outcome = await dispatch(signed);
    // Any other end, such as a refused signature, leaves the flag as it was and shows no toast.
    if (outcome.end === 'done') {
      dispatch(setActivated(true));
      const message = resourcesI18n.t('dashboard.cheque.acivationResponse');
      dispatch(commonActions.setShowToast({ message, duration: 3000, showToast: true, type: 'success' }));
    }
    return outcome;
  };

/** Opens the digital cheques to the current profile. */
export const submitActivation = () => activate(1, { tokenType });

/** Renews the activation. */
export const updateProfile = () => activate(2, { tokenType, cms: '', dateTime: '' });

/**
 * Needs neither a challenge nor a signature, unlike `activate`.
 */
export const submitDeActivation = (): ChequeOperation => async (dispatch) => {
  const outcome = await dispatch(
    acknowledged('dashboard.cheque.activation.deActive', () => bankApi.deActivation({ tokenType })),
  );
  if (outcome.end === 'done') dispatch(setActivated(false));
  return outcome;
};
