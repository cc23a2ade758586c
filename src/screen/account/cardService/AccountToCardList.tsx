import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DropDown } from '@/commons/ktv/DropDown';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { Screen } from '@/commons/ktv/Screen';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useReloadInDoubt } from '@/state/inDoubt';
import type { PageProps } from '@/state/navigation';
import { AccountList, AccountRow } from './AccountList';
import { getAccountToCardList } from './accountToCardActions';
import { hideGetAccountToCardListErrorModal, isDefault, type LinkedAccount } from './accountToCardSlice';

/** The accounts that the selected card reaches. */
export default function AccountToCardList({ navigation }: PageProps<'accountToCardList'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { list, getListLoading, getListShowError, getListServerError } = useAppSelector(
    (state) => state.accountToCard,
  );

  useOnOpen(() => dispatch(getAccountToCardList()));
  useReloadInDoubt(() => dispatch(getAccountToCardList()));

  return (
    <Screen>
      <BackHeader title={t('CardsListScreen.accountToCardList')} onBack={navigation.goBack} />
      <AccountList
        accounts={list}
        renderAccount={(account) => (
          <AccountListItem
            account={account}
            setAsDefaultAccount={() =>
              navigation.navigate('setAsDefaultAccount', {
                perDefAccount: list.find(isDefault),
                newDefAccount: account,
              })
            }
            removeAccount={() => navigation.navigate('removeAccountFromCard', { account })}
          />
        )}
        isLoading={getListLoading}
        reloadText={t('CardsListScreen.updateConnectedAccount')}
        onReload={() => dispatch(getAccountToCardList())}
        failure={getListServerError}
        showsFailure={getListShowError}
        onDismissFailure={() => dispatch(hideGetAccountToCardListErrorModal())}
      />
      <FloatIcon icon="plus" position="right" onPress={() => navigation.navigate('addableAccountList')} />
    </Screen>
  );
}

type ItemProps = { account: LinkedAccount; setAsDefaultAccount: () => void; removeAccount: () => void };

function AccountListItem({ account, setAsDefaultAccount, removeAccount }: ItemProps) {
  const { t } = useTranslation();
  const { accountType, accountNumber } = account;
  const disableMore = isDefault(account);
  const mark = disableMore ? ` (${t('CardsListScreen.defaultAccount')})` : '';

  return (
    <AccountRow name={`${accountType ?? ''}${mark}`} number={accountNumber}>
      <DropDown
        icon="more"
        disable={disableMore}
        textStyle={{ fontSize: fonts.smallFont }}
        iconColor={disableMore ? colors.gray : colors.orangeTheme}
        data={[
          { title: t('CardsListScreen.setAsDefault'), onPress: setAsDefaultAccount },
          { title: t('CardsListScreen.removeAccount'), onPress: removeAccount },
        ]}
      />
    </AccountRow>
  );
}
