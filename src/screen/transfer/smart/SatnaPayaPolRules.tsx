/*
 * Lists the lowest and highest amounts for Paya, Satna and Pol on a full-screen page, headed by a
 * description of Paya. The Paya and Satna limits come from the transfer state, those of Pol from
 * the user's configs, and both ways out of the page go back.
 */
import { View } from 'react-native';
import { addAmountSeprator, toPersian } from '@/bank/digits';
import { EmptyState } from '@/commons/components/EmptyState';
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { KTVButton } from '@/commons/components/KTVButton';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';

/** Which amounts each way to an IBAN takes. It shows what the transfer form has loaded. */
export default function SatnaPayaPolRules({ navigation }: PageProps<'SatnaPayaPolRules'>) {
  const { t, byLanguage } = useTranslation();
  const transfer = useAppSelector((state) => state.transferMoney);
  const pol = useAppSelector((state) => state.user.configs);

  // `kind` picks the translation, 'paya' giving `transferMoney.payaMinMax`. Separators go in here;
  // the digits become Persian only when the notice is drawn.
  const bounds = (kind: 'paya' | 'satna' | 'pol', min: unknown, max: unknown) =>
    t(`transferMoney.${kind}MinMax`, { min: addAmountSeprator(min), max: addAmountSeprator(max) });
  // Screen order. An empty description is skipped below, and each text is its own React key, so no
  // two may be equal.
  const notices = [
    byLanguage(transfer.configs?.payaDescription, transfer.configs?.payaDescriptionEn),
    bounds('paya', transfer.minPayaAmount, transfer.maxPayaAmount),
    bounds('satna', transfer.minSatnaAmount, transfer.maxSatnaAmount),
    bounds('pol', pol?.instantPaymentMinAmount, pol?.instantPaymentMaxAmount),
  ];

  return (
    <FullScreenModal title={t('transferMoney.satnaPayaPolRules')} onClose={navigation.goBack} scrollY>
      <View style={{ gap: 16 }}>
        {notices.map((notice) => !!notice && <EmptyState key={notice} description={toPersian(notice)} />)}
        <KTVButton buttonText={t('common.goBack')} color={colors.orangeTheme} onPress={navigation.goBack} />
      </View>
    </FullScreenModal>
  );
}
