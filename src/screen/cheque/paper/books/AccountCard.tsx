/*
 * Shows one account with its number, type, balance, sharing and settings, and lets the customer
 * ask for a fresh balance. The outer component keys the inner one by account number, so a change
 * of account mounts a new card and drops the old one's state. A balance request runs through the
 * store, the new figure comes back in the `account` prop, and the parent is told through
 * `onBalance` only while the card that asked is still mounted.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { DropDown } from '@/commons/ktv/DropDown';
import { LoadingComponent } from '@/commons/ktv/LoadingComponent';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { getBalance } from '@/domain/records/lists/accountsListActions';
import { accountSettings, Balance, ownersOf, ShareButton } from '@/domain/records/lists/summaryParts';
import type { AccountDto } from '@/domain/records/records';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { reportFault } from '@/state/workers';

type Props = {
  account: AccountDto;
  /** A new balance has come, and the card still shows that account. */
  onBalance?: () => void;
};

/** The account on which cheques are drawn. Another one starts with its balance hidden. */
export const AccountCard = (props: Props) => <Card key={props.account.number} {...props} />;

/**
 * Keeps two flags of its own, revealed and fetching. The balance itself is never copied into
 * state, so what shows is what the parent passes down.
 */
function Card({ account, onBalance }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [isBalanceRevealed, setBalanceRevealed] = useState(false);
  // Shared by the refresh icon and the balance, so both show the same request as running.
  const [isFetchingBalance, setFetchingBalance] = useState(false);
  const { id, number, type, iban, balance } = account;

  // The request may outlast the render that started it. Through the ref it reaches the newest
  // callback and not the one captured when it began.
  const listener = useRef(onBalance);
  useEffect(() => {
    listener.current = onBalance;
    // Runs at unmount as well. An answer that arrives after the customer has moved to another
    // account then finds no listener, and the page isn't reloaded for it.
    return () => {
      listener.current = undefined;
    };
  }, [onBalance]);

  async function askBalance() {
    // Set before the request, so that the card shows it as running at once.
    setFetchingBalance(true);
    // A failure shows in place of the balance.
    await dispatch(getBalance(id)).then(() => listener.current?.(), reportFault);
    // Reached after a refused request too, because the rejection is handed to `reportFault` above.
    // Otherwise the card would go on loading.
    setFetchingBalance(false);
  }

  return (
    <View style={styles.card}>
      <Row style={styles.line}>
        <Picture name="account" size={22} color={colors.blue} />
        <Text numberOfLines={1} size={fonts.smallFont} color={colors.blue} style={styles.filling}>
          {type}
        </Text>
        {isBalanceRevealed && <LoadingComponent size={22} loading={isFetchingBalance} onPress={askBalance} />}
        <ShareButton kind="account" number={number} iban={iban} owner={ownersOf(account)} />
        <DropDown size={22} data={accountSettings(account, navigation)} />
      </Row>
      <Row style={styles.line}>
        <Text size={fonts.smallFont} weight="Bold" style={styles.filling}>
          {toFaDigit(number)}
        </Text>
        <Balance
          balance={balance}
          loading={isFetchingBalance}
          ask={askBalance}
          isRevealed={isBalanceRevealed}
          onTurn={setBalanceRevealed}
        />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardShadowStyle,
    height: 90,
    marginHorizontal: 10,
    paddingHorizontal: 12,
    justifyContent: 'space-evenly',
    backgroundColor: colors.white,
  },
  line: { gap: 12 },
  filling: { flex: 1 },
});
