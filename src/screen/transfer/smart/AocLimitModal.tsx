/*
 * Shows the limits of one account or card for one kind of transfer on a full-screen page. The
 * route's params form the question, and `AocLimits` dispatches it for a saga to answer. The answer
 * does not return to the caller but arrives through `state.aocLimits`, which one question after
 * another shares. From that state the page shows a spinner, a failure with a retry, or rows built
 * from the fields of the answer.
 */
import { useCallback, useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';
import type { Limits } from '@/api/answers/accounts';
import { getCardWithSeparator } from '@/bank/digits';
import { EmptyState } from '@/commons/components/EmptyState';
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { KTVButton } from '@/commons/components/KTVButton';
import { LimitRows } from '@/commons/components/LimitRows';
import { TransactionRow } from '@/commons/components/TransactionRow';
import { Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { aocLimitsActions, type LimitsQuestion } from '@/domain/records/aocLimitsSlice';
import { isTextKey, useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';

type Params = {
  title: string;
  type: 'account' | 'card';
  number: string;
  /** The kind of transfer, in words. */
  transactionType: string;
  /**
   * Goes into the question for the limits, while `type` only picks the label and format of the
   * number, so the two must agree.
   */
  isCard: boolean;
  serviceName: string;
};

/** What an account or a card may still do today in one kind of transfer. */
export default function AocLimitModal({ navigation, route }: PageProps<'AocLimitModal', Params>) {
  // The defaults let the page open without params: with an empty number the limits are not asked
  // for, and the headings and the button remain.
  const { title, type, number = '', transactionType, isCard = false, serviceName = '' } = route.params ?? {};
  const { t } = useTranslation();

  const subject =
    type === 'card'
      ? { name: t('common.cardNumber'), value: getCardWithSeparator(number) }
      : { name: t('common.accountNumber'), value: number };

  return (
    <FullScreenModal title={title} onClose={navigation.goBack} full>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <View>
          <TransactionRow type="heading" item={subject} />
          <TransactionRow
            type="heading"
            item={{ name: t('common.transactionType'), value: transactionType }}
          />
          {!!number && <AocLimits aocNumber={number} serviceType={serviceName} isCard={isCard} />}
        </View>
        <KTVButton buttonText={t('common.goBack')} color={colors.orangeTheme} onPress={navigation.goBack} />
      </ScrollView>
    </FullScreenModal>
  );
}

function AocLimits({ aocNumber, serviceType, isCard }: LimitsQuestion) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { aocLimits, aocLimitLoading } = useAppSelector((state) => state.aocLimits);

  // `useCallback` keeps the function the same until the question changes. Otherwise each render
  // would give the effect a new `load`, and each change in the store would ask again. The retry
  // button repeats the same question through it.
  const load = useCallback(() => {
    dispatch(aocLimitsActions.getAocLimits({ aocNumber, serviceType, isCard }, { sagas: true }));
  }, [dispatch, aocNumber, serviceType, isCard]);
  // Before anything is painted: the store still holds the answer to the last question.
  useLayoutEffect(load, [load]);

  // Loading is tested first, because the value beside it may still belong to the question before.
  if (aocLimitLoading) return <Spinner size="small" style={{ margin: 40 }} />;
  // An array means that there are no limits to show, since an answer is an object with named
  // fields; this test also narrows the type for the rows below.
  if (Array.isArray(aocLimits))
    return (
      <EmptyState
        description={t('common.serverError')}
        haveButton
        buttonText={t('common.tryAgain')}
        pressAction={load}
      />
    );
  return <AocLimitsContent aocLimits={aocLimits} />;
}

/**
 * Fields that get no row. Any other field of the answer is shown, so a new one appears without a
 * change here unless it is added to this list.
 */
const unshown = [
  ...['isSuccessful', 'message', 'extendedMessage', 'errorCode'],
  ...['groupTransactionAmountThreshold', 'groupTransactionTotalRemainedCount'],
];

function AocLimitsContent({ aocLimits }: { aocLimits: Limits }) {
  const { t } = useTranslation();
  // Rows whose field name contains 'amount', in either case, go last: `transactionAmountThreshold`
  // counts as 1 and a plain count as 0, so 0 - 1 puts the count first. The sort is stable, so
  // within each group the order of the answer remains. A value that is not a number becomes
  // undefined, but its row stays.
  const limits = Object.entries(aocLimits)
    .filter(([field]) => !unshown.includes(field))
    .map(([field, value]) => {
      // A field without a text of its own is labelled with this key, so it stays visible instead
      // of being dropped.
      const key = `aocLimits.${field}`;
      return {
        label: isTextKey(key) ? t(key) : key,
        value: typeof value === 'number' ? value : undefined,
        isAmount: /amount/i.test(field),
      };
    })
    .sort((one, other) => Number(one.isAmount) - Number(other.isAmount));
  return <LimitRows limits={limits} persianDigits />;
}
