/*
 * Shows one account's number and password status, and sends the opposite setting once the customer
 * has ticked a box and given a password. The account from the route is copied into local state, so
 * that a reload in doubt can replace it; status text, checkbox wording and PIN field are worked
 * out from that state at each render. The password comes from useAccountPin and goes to
 * changeAccountCheckPassword, which derives the new setting from the account it is given. A
 * receipt and an unknown outcome both end in finish, which tells the opener and goes back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AccountApplication } from '@/api/answers/accounts';
import type { DisplayItem } from '@/api/answers/display';
import type { Id } from '@/api/rows';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { Confirmation } from '@/domain/operation/Confirmation';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { useAccountPin, withOwnPin } from '@/domain/pin/useAccountPin';
import { sameId } from '@/domain/records/recordSlice';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { useReloadInDoubt } from '@/state/inDoubt';
import type { PageProps } from '@/state/navigation';
import { reportFault } from '@/state/workers';
import { getCardAccount } from '../management/displayActions';
import { asksPassword, changeAccountCheckPassword, getAccountApplications } from './passwordRequirement';

type Props = PageProps<
  'checkAccountPassword',
  { account: DisplayItem; onBackOperation: (account: DisplayItem) => void }
>;

/**
 * Used when the page is opened without params. Its type 3 counts as asking for a password, and
 * finish then skips the callback, because there is no given account to hand back.
 */
const NO_ACCOUNT = { id: 0, accountNumber: '', passwordType: 3 };

/** Switches whether an account asks for its password before an operation. */
export default function CheckAccountPassword({ navigation, route }: Props) {
  const { t, byLanguage } = useTranslation();
  const { account: given, onBackOperation } = route.params ?? {};
  const [account, setAccount] = useState<Pick<DisplayItem, keyof typeof NO_ACCOUNT>>(given ?? NO_ACCOUNT);
  const { isLoading, application, failure, dismiss } = useApplication(account.id);
  /** Which state the customer has ticked to leave: when it has turned meanwhile, the tick would mean the opposite. */
  const [ticked, setTicked] = useState<'on' | 'off'>();

  // A hidden account is not among these.
  const tokenSerial = useAppSelector(
    (state) => state.account.accounts.find(({ id }) => sameId(id, account.id))?.tokenSerial,
  );
  // Types 2 and 3 both reach the PIN hook as 3, so an account that asks for no password still gets
  // a field here.
  const isCode = account.passwordType === 1;
  const pin = useAccountPin({
    account: withOwnPin({
      number: account.accountNumber,
      // The switch itself wants the password, also of an account that asks for none.
      passwordType: isCode ? 1 : 3,
      tokenTypeId: application?.tokenTypeId,
      tokenSerial,
    }),
    service: 'Authorizer_Authenticate',
    amount: '0',
  });
  const password = pin.accountInfo.accountPin;

  // After a refusal: another phone may have switched it.
  useReloadInDoubt(async () => {
    // If the lists can't be had, or don't hold this account, the state stays as it was.
    const lists = await getCardAccount().catch(reportFault);
    const latest = lists?.Account.find(({ id }) => sameId(id, account.id));
    if (latest) setAccount(latest);
  });

  const isOn = asksPassword(account);
  const current = isOn ? 'on' : 'off';
  // Example: the box is ticked at type 3, so ticked is 'on'. A reload brings type 2, current
  // becomes 'off', and the box is unticked without any reset.
  const isChecked = ticked === current;
  const tokenName =
    application?.hasToken && byLanguage(application.tokenTypeFarsiName, application.tokenTypeEnglishName);
  // Without a token, while the application is still loading, or with an empty token name, the
  // general word for the account password is used.
  const passwordName = tokenName || t('TransferScreen.accountPassword');
  const status = t(`CheckAccountPassword.${isOn ? 'gettingPassword' : 'notGettingPassword'}`).trim();

  function finish() {
    // Hands back the item from the route, not the reloaded one, so the opener gets the account as
    // it was before the switch.
    if (given) onBackOperation?.(given);
    navigation.goBack();
  }

  return (
    <Confirmation
      title={t('CheckAccountPassword.header')}
      leaveIcon="close"
      rows={[
        { label: t('CheckAccountPassword.accountNumber'), value: account.accountNumber },
        { label: t('CheckAccountPassword.currentStatus'), value: isLoading ? '...' : status },
      ]}
      isReady={isChecked && password !== ''}
      send={() => changeAccountCheckPassword(account, password)}
      onReceipt={finish}
      // The list asks the bank how the switch stands now.
      onUnknown={finish}
    >
      {isLoading ? (
        <Spinner size="small" />
      ) : (
        <KTVCheckBox
          text={t(`CheckAccountPassword.accountPassCheckBox${isOn ? 'Deactive' : 'Active'}`, {
            passwordName,
          })}
          isChecked={isChecked}
          toggle={(isTicked) => setTicked(isTicked ? current : undefined)}
          style={styles.box}
          textStyle={styles.boxText}
        />
      )}
      {isChecked && (
        <AccountPinField
          {...pin.fields}
          placeholder={isCode ? passwordName : t('TransferScreen.accountPassword')}
        />
      )}
      <FailureDialog text={failure} onDismiss={dismiss} />
    </Confirmation>
  );
}

function useApplication(accountId: Id) {
  const [told, setTold] = useState<{ application?: AccountApplication; failure?: string }>();
  useEffect(() => {
    getAccountApplications(accountId).then(setTold);
  }, [accountId]);
  // Loading means that nothing has been told yet. Dismissing therefore sets an empty object:
  // undefined would bring the spinner back, and the effect doesn't run again for the same account.
  return { ...told, isLoading: !told, dismiss: () => setTold({}) };
}

const styles = StyleSheet.create({
  box: { justifyContent: 'flex-start', minHeight: 44 },
  boxText: { flexShrink: 1, color: colors.grayText },
});
