/*
 * Shows the cheque books of one current account: a selector, the account's card, three counts of
 * cheques and a row for each series. The account comes from the customer's choice, else from the
 * route, else from the list of accounts, and its number drives the load of the books. The same
 * account is put in the store for the page that requests a new book. Without an account, a notice
 * takes the place of the whole body.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { asText, toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Screen } from '@/commons/ktv/Screen';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { useLoad } from '@/state/useRead';
import { ChequeAccountSelector } from '../../pieces/ChequeAccountSelector';
import { selectAccount } from '../chequeSlice';
import { getChequeList } from '../reads';
import { AccountCard } from './AccountCard';
import { NoCurrentAccount } from './NoCurrentAccount';
import { useCurrentAccount } from './useCurrentAccount';

/**
 * The parameter is read with `?.` below, so the page also opens without one.
 */
type Props = PageProps<'chequeBook', { selectedAccount: AccountDto }>;

/**
 * Each word completes two keys: `passed` reads `passedChequesNumber` from the answer and takes its
 * caption from `ChequeScreen.passed`. The order here is the order of the columns. Until an answer
 * is there, a count shows as a dash, which keeps it apart from a real zero.
 */
const COUNTS = ['notPassed', 'notProcessed', 'passed'] as const;

/** The cheque books of one current account. */
export default function ChequeScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Empty until the customer picks an account in the selector; from then on the pick outranks the
  // route's account. It may grow stale, as `useCurrentAccount` looks its id up in the list again
  // on each render and prefers the listed record with the latest balance.
  const [chosen, choose] = useState<AccountDto>();
  const { accounts, account } = useCurrentAccount(chosen ?? route.params?.selectedAccount);
  const { answer, isLoading, failure, ask, reload } = useLoad(getChequeList, account?.number);

  // A request for a book starts on this account.
  useEffect(() => void dispatch(selectAccount(account ?? null)), [account, dispatch]);

  // The failure and the series are drawn independently, so a failure text doesn't hide series that
  // are still in `answer`. The books can be loaded again in two ways: a new balance on the card
  // calls `reload`, and the button at the foot calls `ask`. Choosing another account changes the
  // number given to `useLoad`.
  return (
    <Screen>
      <BackHeader title={t('ChequeScreen.chequeBook')} onBack={navigation.goBack} />
      {account ? (
        <>
          <ChequeAccountSelector accounts={accounts} value={account.number} onChange={choose} />
          <ScrollView contentContainerStyle={styles.body}>
            <AccountCard account={account} onBalance={reload} />
            <Row style={[styles.card, styles.counts]}>
              {COUNTS.map((kind) => (
                <View key={kind} style={styles.filling}>
                  <Text align="center" weight="Bold" size={fonts.larggFont} color={colors.blueDark}>
                    {toFaDigit(answer?.[`${kind}ChequesNumber`] ?? '-')}
                  </Text>
                  <Text align="center" size={fonts.smallFont} color={colors.grayZambezi}>
                    {t(`ChequeScreen.${kind}`)}
                  </Text>
                </View>
              ))}
            </Row>
            {!!failure && <LoadFailure text={failure} style={styles.failure} />}
            {answer?.chequeSeries?.map(({ serie }) => (
              <SerieChequeItem
                key={serie}
                chequeNumber={asText(serie)}
                onPress={() => navigation.navigate('chequeSerieList', { account, serie: asText(serie) })}
              />
            ))}
            <ListFooterComponent text={t('ChequeScreen.updateList')} loading={isLoading} onPress={ask} />
          </ScrollView>
          <FloatIcon icon="plus" position="right" onPress={() => navigation.navigate('requestChequebook')} />
        </>
      ) : (
        <NoCurrentAccount />
      )}
    </Screen>
  );
}

/**
 * One series as a single button. The digits are turned to Persian for display only; the page above
 * passes the plain text of the series on to the list of its cheques.
 */
function SerieChequeItem({ chequeNumber, onPress }: { chequeNumber: string; onPress: () => void }) {
  const { t, isRtl } = useTranslation();
  // Used twice, for the visible caption and for the accessibility label, so a screen reader hears
  // the caption together with the number.
  const label = t('ChequeScreen.serieCheque');
  return (
    <Pressable
      accessibilityLabel={`${label} ${toFaDigit(chequeNumber)}`}
      onPress={onPress}
      style={styles.card}
    >
      <Row style={styles.serie}>
        <Text color={colors.grayZambezi}>{`${label} `}</Text>
        <Text weight="Bold" style={styles.filling}>
          {toFaDigit(chequeNumber)}
        </Text>
        <Picture name={isRtl ? 'chevron-left' : 'chevron-right'} size={22} color={colors.orangeTheme} />
      </Row>
    </Pressable>
  );
}

/**
 * The body's bottom padding leaves room for the floating button, which would otherwise cover the
 * end of the list.
 */
const styles = StyleSheet.create({
  body: { paddingTop: 2, paddingBottom: 64 },
  card: { ...cardShadowStyle, marginTop: 10, marginHorizontal: 10, backgroundColor: colors.white },
  failure: { marginTop: 10, marginHorizontal: 10 },
  counts: { paddingVertical: 12 },
  serie: { minHeight: 54, paddingHorizontal: 12, gap: 8 },
  filling: { flex: 1 },
});
