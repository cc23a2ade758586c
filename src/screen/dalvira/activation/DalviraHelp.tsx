/*
 * Shows the web page at the address in `settings.tokenHelpPage` below a header that goes back. The
 * view around it takes the height that the header leaves, with a white ground behind the page.
 */
import { View } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { settings } from '@/platform/settings';
import { WebPage } from '@/platform/WebPage';
import type { PageProps } from '@/state/navigation';

/** The bank's own page about the token. */
export default function DalviraHelp({ navigation }: PageProps<'dalviraHelp'>) {
  const { t } = useTranslation();
  return (
    <Screen>
      <BackHeader title={t('Dalvira.help')} onBack={navigation.goBack} />
      <View style={{ flex: 1, backgroundColor: colors.white }}>
        <WebPage address={settings.tokenHelpPage} staysOnSite />
      </View>
    </Screen>
  );
}
