import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { userActions } from '@/state/slices/user';
import { registrationActions, smsRequestOf } from './registrationSlice';

const BY_SMS = 1;
const BY_FACE = 2;

/** The ways to activate the phone that the bank offers. */
export function useSelectMethod() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ common }) => common.loading);
  const customerData = useAppSelector(({ registration }) => registration.customerData);
  const { registerModels } = useAppSelector(({ user }) => user.configs);
  const areMethodsLoading = useAppSelector(({ user }) => user.loading);
  const [pressed, setPressed] = useState<number>();

  const onPressMethod = (id: number) => {
    if (id !== BY_SMS && id !== BY_FACE) return;
    setPressed(id);
    dispatch(registrationActions.sendSms(smsRequestOf(customerData, id === BY_SMS)));
  };

  return {
    methods: registerModels?.filter((method) => method?.isEnable) ?? [],
    areMethodsLoading,
    loadMethods: () => dispatch(userActions.getProjectConfigs()),
    isLoading,
    loadingMethod: isLoading ? pressed : undefined,
    onPressMethod,
  };
}
