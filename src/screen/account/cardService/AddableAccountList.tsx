/*
 * Lets several addable accounts be ticked and passes them on to the confirming page. State holds
 * just the ticked numbers; the accounts themselves are looked up in the slice's list on each
 * render, so a reload cannot leave outdated objects among them. Single ticks and the box for all
 * both go through `select`, which turns accounts back into numbers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { Screen } from '@/commons/ktv/Screen';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { AccountList, AccountRow } from './AccountList';
import { getAddableAccountList } from './accountToCardActions';
import type { AddableAccount } from './accountToCardSlice';

/** Lets the customer choose further accounts for the selected card. */
export default function AddableAccountList({ navigation }: PageProps<'addableAccountList'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const addable = useAppSelector(({ accountToCard }) => accountToCard.addableAccountList);
  // Kept in the order of ticking. A number may stay here after a reload has dropped its account;
  // it then counts for nothing.
  const [ticked, setTicked] = useState<string[]>([]);

  const loading = usePageLoad(() => dispatch(getAddableAccountList()));

  // In the order of the ticks, and only what the list still holds.
  const accounts = ticked.flatMap((number) => addable.filter((one) => one.accountNumber === number));
  // Writes back only accounts that are still listed. With '7' and '3' ticked and '7' gone from the
  // list, ticking '5' stores '3' and '5', so '7' does not return ticked if it is listed again
  // later.
  const select = (chosen: AddableAccount[]) => setTicked(chosen.map(({ accountNumber }) => accountNumber));
  // Comparing objects works because `accounts` is filtered out of the very `addable` array that
  // the rows are drawn from. A new tick goes to the end.
  const toggle = (account: AddableAccount) =>
    select(accounts.includes(account) ? accounts.filter((one) => one !== account) : [...accounts, account]);
  // Lengths are enough, as `accounts` holds nothing from outside `addable`. Before the first
  // answer 0 equals 0, which is why the box also looks at `isLoading`.
  const hasAll = accounts.length === addable.length;

  // The confirming page receives whole accounts in the order of the ticks and numbers its rows in
  // that order.
  return (
    <Screen>
      <BackHeader title={t('CardsListScreen.addAccountToCard')} onBack={navigation.goBack} />
      <Row style={styles.head}>
        <KTVCheckBox
          text={t('CardsListScreen.selectAll')}
          isChecked={hasAll && !loading.isLoading}
          toggle={() => select(hasAll ? [] : addable)}
        />
        <Text size={fonts.smallFont} color={colors.grayZambezi}>
          {`${toFaDigit(accounts.length)} ${t('CardsListScreen.accountSelected')}`}
        </Text>
      </Row>
      <AccountList
        accounts={addable}
        renderAccount={(account) => (
          <AddableAccountListItem
            account={account}
            selected={accounts.includes(account)}
            onPress={() => toggle(account)}
          />
        )}
        loading={loading}
        reloadText={t('CardsListScreen.updateAddableAccounts')}
      />
      <View style={styles.foot}>
        <KTVButton
          buttonText={t('main.confirm')}
          disable={!accounts.length}
          loading={loading.isLoading}
          onPress={() => navigation.navigate('addAccountToCard', { accounts })}
        />
      </View>
    </Screen>
  );
}

type ItemProps = { account: AddableAccount; selected: boolean; onPress: () => void };

/**
 * The whole row is the checkbox, for touch and for screen readers alike; the picture at its end
 * merely repeats the state.
 */
const AddableAccountListItem = ({ account, selected, onPress }: ItemProps) => (
  <Pressable role="checkbox" aria-checked={selected} onPress={onPress}>
    <AccountRow name={account.accountType} number={account.accountNumber} selected={selected}>
      <Picture
        name={selected ? 'check-circle' : 'circle-outline'}
        color={selected ? colors.orangeTheme : colors.grayDark}
      />
    </AccountRow>
  </Pressable>
);

/**
 * `space-between` puts the box for all at one end of the head and the count at the other.
 */
const styles = StyleSheet.create({
  head: { justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 16 },
  foot: { padding: 16 },
});
