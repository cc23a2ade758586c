/*
 * Supplies the digital section with the state of the profile and with the activation. Mounting
 * requests the profile and the reason codes, and `activated` is then read from the store. The
 * activation runs through `useChequeOperation`, whose lock is reopened after either outcome,
 * because the section doesn't close.
 */
import { useEffect } from 'react';
import { findCustomer } from '@/domain/asking/findCustomer';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectKnowsProfile } from '@/state/selectors';
import { profileActions } from '@/state/slices/profile';
import { submitActivation } from '../activation';
import { useChequeOperation } from '../useChequeOperation';

const loadProfile = () => profileActions.getUserProfile(null, { sagas: true });

export function useDigitalCheque() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(selectKnowsProfile);
  const isLoading = useAppSelector(({ profile }) => profile.loading);
  const activated = useAppSelector(({ profile }) => Boolean(profile.currentCustomer.isChakadActivated));

  useEffect(() => {
    dispatch(loadProfile());
    dispatch(transferMoneyActions.setReasonCodeList(null, { sagas: true }));
  }, [dispatch]);

  // The callbacks use `activation` before its declaration is complete. That works because they run
  // later, and their written `void` return types spare TypeScript a circular inference.
  const activation = useChequeOperation({
    // The section stays on show, and the customer may deactivate and come back.
    onReceipt: (): void => activation.reopen(),
    // With `onReceipt` given there is no result modal, so this is called only when the outcome is
    // unknown.
    onClose(): void {
      // The profile tells what became of an activation without an answer.
      dispatch(loadProfile());
      activation.reopen();
    },
  });

  return {
    profile: {
      isLoading,
      failure: isKnown || isLoading ? '' : t('common.noInternet'),
      load: () => dispatch(findCustomer()),
    },
    activated,
    loading: activation.isSending,
    handleActivation: () => activation.send(submitActivation()),
    dialog: activation.dialog,
  };
}
