/*
 * Joins the accounts in the store to the shared records tab, giving it the account's own services,
 * the hidden ones and the actions that load and refresh. On opening it also asks for the login
 * settings. The back key is taken over while the page is in use: two presses close together send
 * the LOGOUT signal instead of going back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { appSignal } from '@/api/appSignal';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { accountActions } from '@/domain/records/accountSlice';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type PageProps, useBackKey } from '@/state/navigation';
import { commonActions } from '@/state/slices/common';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { userActions } from '@/state/slices/user';
import { RecordsTab } from './RecordsTab';
import { accountServices, hiddenAccountServices, type Services } from './serviceTiles';

const services: Services<AccountDto> = {
  ...accountServices,
  Account_Installment: {
    icon: 'InstallmentIcon',
    // The payment page gets a copy of the account marked as no card; the record in the store stays
    // as it is.
    open: (account, { navigation }) =>
      navigation.navigate('payLoan', { selectedAccount: { ...account, isCard: false } }),
  },
};

const DeletedFromAccountOtherServices = [
  ...hiddenAccountServices,
  // Cheques have a tab of their own.
  'GetAccountChequeStatus',
  'ChequeAmountConfirm',
  'ChequeBookRequest',
];

const AccountTransfersKeys = [
  'Account_PayaTransfer',
  'Account_ShetabTransfer',
  'Account_RegisterStandingOrder',
  'Account_Transfer',
  'Self_Account_Transfer',
];

/** The page that a customer sees first after the login. */
export default function Accounts({ navigation }: PageProps<'accountList'>) {
  const dispatch = useAppDispatch();
  const { accounts, loading, listError } = useAppSelector(({ account }) => account);

  useOnOpen(() => dispatch(userActions.getLoginConfigs()));
  useLogoutByBackKey();

  return (
    <RecordsTab
      kind="account"
      navigation={navigation}
      records={accounts}
      loading={loading}
      listError={listError}
      load={accountActions.setUserAccounts}
      refresh={() => dispatch(dashboard2Actions.syncUserInfo('account'))}
      services={services}
      hiddenServices={DeletedFromAccountOtherServices}
      transfers={AccountTransfersKeys}
    />
  );
}

/** Within which the second press has to come. */
const SECOND_PRESS = 3000;

/** There is no way back from here but out: the first press warns, the second logs out. */
function useLogoutByBackKey() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const warnedAt = useRef(0);

  const pressBack = () => {
    // The start value 0 lies far in the past, so a first press only warns. Presses at 10000 and
    // 12500 are 2500 ms apart and log out; at 13000 the gap is 3000, no longer less, and the
    // warning comes anew.
    const isSecond = Date.now() - warnedAt.current < SECOND_PRESS;
    // Set back after a logout, so that a third quick press would warn again.
    warnedAt.current = isSecond ? 0 : Date.now();
    if (isSecond) appSignal.dispatch('LOGOUT');
    else {
      const message = t('common.exit');
      // Asked for half the time of SECOND_PRESS, so a second press may still count when the
      // message has gone.
      dispatch(commonActions.setShowToast({ duration: 1500, showToast: true, message, type: 'info' }));
    }
  };
  useBackKey({ onPress: pressBack });
  // Leaving the page forgets the warning. The callback must stay the same between renders: a new
  // one would run the cleanup while the page is still in front, and the second press would only
  // warn again.
  useFocusEffect(
    useCallback(
      () => () => {
        warnedAt.current = 0;
      },
      [],
    ),
  );
}
