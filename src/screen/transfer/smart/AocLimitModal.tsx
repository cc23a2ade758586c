import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { getCardWithSeparator } from '../../../bank/digits';
import { FullScreenModal } from '../../../commons/components/FullScreenModal';
import { KTVButton } from '../../../commons/components/KTVButton';
import { LimitRows } from '../../../commons/components/LimitRows';
import { TransactionRow } from '../../../commons/components/TransactionRow';
import { colors } from '../../../commons/ui/theme';
import { aocLimitsActions } from '../../../domain/records/aocLimitsSlice';
import { isTextKey, useTranslation } from '../../../i18n';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import type { PageProps } from '../../../state/navigation';

type Params = {
  title: string;
  type: 'account' | 'card';
  number: string;
  /** The kind of transfer, in words. */
  transactionType: string;
  isCard: boolean;
  serviceName: string;
};

/** What an account or a card may still do today in one kind of transfer. */
export default function AocLimitModal({ navigation, route }: PageProps<'AocLimitModal', Params>) {
  const { title, type, number = '', transactionType, isCard = false, serviceName = '' } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  useEffect(() => {
    const question = { aocNumber: number, serviceType: serviceName, isCard };
    if (number) dispatch(aocLimitsActions.getAocLimits(question, { sagas: true }));
  }, [dispatch, number, serviceName, isCard]);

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
          {!!number && <AocLimitsContent />}
        </View>
        <KTVButton buttonText={t('common.goBack')} color={colors.orangeTheme} onPress={navigation.goBack} />
      </ScrollView>
    </FullScreenModal>
  );
}

const unshown = [
  ...['isSuccessful', 'message', 'extendedMessage', 'errorCode'],
  ...['groupTransactionAmountThreshold', 'groupTransactionTotalRemainedCount'],
];

function AocLimitsContent() {
  const { t } = useTranslation();
  const { aocLimits, aocLimitLoading } = useAppSelector((state) => state.aocLimits);
  if (aocLimitLoading)
    return (
      <ActivityIndicator
        accessibilityLabel={t('common.loadingData')}
        color={colors.orangeTheme}
        style={{ margin: 40 }}
      />
    );

  const limits = Object.entries(aocLimits)
    .filter(([field]) => !unshown.includes(field))
    .map(([field, value]) => {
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
