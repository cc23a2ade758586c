/*
 * Lists the accounts linked to a card and leads on to the pages that change the links. The
 * accounts come from the `accountToCard` slice, which the load on this page fills. Nothing is
 * changed here: making an account the default, removing it or adding others each navigates to a
 * page of its own, the first two with the account in the params.
 */
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DropDown } from '@/commons/ktv/DropDown';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { Screen } from '@/commons/ktv/Screen';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { AccountList, AccountRow } from './AccountList';
import { getAccountToCardList } from './accountToCardActions';
import { isDefault, type LinkedAccount } from './accountToCardSlice';

/** The accounts that the selected card reaches. */
export default function AccountToCardList({ navigation }: PageProps<'accountToCardList'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const list = useAppSelector((state) => state.accountToCard.list);
  // No card is passed along, so the choice of card must already be settled when this page opens.
  const loading = usePageLoad(() => dispatch(getAccountToCardList()));

  // The present default is looked up at the press and is undefined if no account in the list is
  // one, so the target page has to accept that.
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
        loading={loading}
        reloadText={t('CardsListScreen.updateConnectedAccount')}
      />
      <FloatIcon icon="plus" position="right" onPress={() => navigation.navigate('addableAccountList')} />
    </Screen>
  );
}

type ItemProps = { account: LinkedAccount; setAsDefaultAccount: () => void; removeAccount: () => void };

function AccountListItem({ account, setAsDefaultAccount, removeAccount }: ItemProps) {
  const { t } = useTranslation();
  const { accountType, accountNumber } = account;
  // Both entries of the menu are barred for the default account: it is the default already, and to
  // remove it from here another account must first take its place.
  const disableMore = isDefault(account);
  // A default account of type 'A' reads 'A (…)' with the translated word inside. For others the
  // mark is empty, and a missing type gives an empty string, not the word 'undefined'.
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
