/*
 * Shows a web page of rules above a button that leads on to the payment.
 */
import { View } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CoveredWebPage } from '@/commons/ktv/CoveredWebPage';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { useTranslation } from '@/i18n';
import { settings } from '@/platform/settings';
import type { PageProps } from '@/state/navigation';

/** To accept the rules is to go on to the payment: nothing is sent or stored. */
export default function OpenAccountRule({
  navigation,
  route,
}: PageProps<'openAccountRules', { type: string }>) {
  const { t } = useTranslation();
  // Only 'acc' gives the rules of the account. Any other type, or a route without parameters,
  // gives those of the identity check.
  const address =
    route.params?.type === 'acc' ? settings.openAccountRulesPage : settings.checkIdentityRulesPage;
  // The payment replaces this page instead of lying on top of it, so the way back from there
  // doesn't pass the rules again.
  return (
    <Screen>
      <BackHeader title={t('OpenAccount.accountCondition')} onBack={navigation.goBack} />
      <CoveredWebPage address={address} staysOnSite />
      <View style={{ padding: 16 }}>
        <KTVButton
          buttonText={t('OpenAccount.confirmRules')}
          onPress={() => navigation.replace('openAccountPayment')}
        />
      </View>
    </Screen>
  );
}
