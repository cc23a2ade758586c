/*
 * Shows the limits that apply to one account or card for one kind of transfer. The number and the
 * mode come in as route params, `usePageLoad` runs the request, and the figures are read from the
 * `cardAccountLimitsScreen` slice instead of from the request's result. Below the two subject rows
 * stands one of three things: a spinner, a failure with a retry, or the limits in the order of
 * `shown`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { isSmsi } from '@/api/channel';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { LimitRows } from '@/commons/components/LimitRows';
import { usePageLoad } from '@/commons/helpers/usePageLoad';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { isolate } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { getCardAccountLimits } from './getCardAccountLimits';

type Values = {
  isCard: boolean;
  accountOrCardNumber: string;
  /** What is to be done, in words and as the service's key. */
  transferType: string;
  transferMode: string;
};

/** What the customer may still do today with an account or a card. */
export default function CardAccountLimitsScreen({
  navigation,
  route,
}: PageProps<'cardAccountLimits', Values>) {
  // Each param has a default, so the page still draws when it is opened without params; it then
  // treats the subject as an account with an empty number.
  const {
    isCard = false,
    accountOrCardNumber = '',
    transferType = '',
    transferMode = '',
  } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The slice goes back to an empty object when loading starts, so every field may be undefined
  // until the answer is in.
  const limits = useAppSelector(({ cardAccountLimitsScreen }) => cardAccountLimitsScreen.limits);
  const { isLoading, failure, load, dialog } = usePageLoad(async () => {
    // When `isSmsi()` resolves to true the translated message is returned and the function ends
    // here, so no limits are requested.
    if (await isSmsi()) return t('TransferScreen.cardAccountLimitsSmsiMsg');
    // `transferMode`, the key, goes into the request; `transferType`, the wording, is just drawn
    // on the page.
    return dispatch(getCardAccountLimits(accountOrCardNumber, transferMode, isCard));
  });

  return (
    <Screen>
      <BackHeader
        title={t(isCard ? 'CardAccountLimits.cardLimits' : 'CardAccountLimits.accountLimits')}
        onBack={navigation.goBack}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Subject
          label={t(isCard ? 'main.cardNumber' : 'main.accountNumber')}
          value={displayFormatNumber(accountOrCardNumber)}
        />
        <Subject label={t('CardAccountLimits.transferType')} value={displayFormatNumber(transferType)} />
        {isLoading ? (
          <Spinner style={{ margin: 40 }} />
        ) : failure ? (
          <LoadAgain {...{ failure, isLoading, load }} />
        ) : (
          <LimitRows
            limits={shown.map(([field, isAmount]) => ({
              label: t(`CardAccountLimits.${field}`),
              value: limits[field],
              isAmount,
            }))}
          />
        )}
        <KTVButton buttonText={t('CardAccountLimits.return')} onPress={navigation.goBack} />
      </ScrollView>
      {dialog}
    </Screen>
  );
}

/** In the order on the page; the second value says whether it is an amount. */
const shown = [
  ['totalTransactionCountThreshold', false],
  ['totalAllowedTransactionCount', false],
  ['transactionAmountThreshold', true],
  ['transactionTotalRemainedAmount', true],
] as const;

/**
 * The value takes the rest of the row through `flex: 1` and is aligned to its end, so values line
 * up whatever the length of their labels.
 */
const Subject = ({ label, value }: { label: string; value: string }) => (
  <Row style={styles.subject}>
    <Text color={colors.grayDarker}>{label}</Text>
    <Text weight="Bold" align="end" style={{ flex: 1 }}>
      {isolate(value)}
    </Text>
  </Row>
);

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  subject: { paddingHorizontal: 16, gap: 16 },
});
