import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BackHeader } from '../../../commons/ktv/BackHeader';
import { Screen } from '../../../commons/ktv/Screen';
import { colors, themeColors } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';
import { settings } from '../../../platform/settings';
import { WebPage } from '../../../platform/WebPage';
import { type PageProps, toLogin, useBackKey } from '../../../state/navigation';

/** A page of the bank's e-counter site. Only the login page names a `path`. */
export default function ECounter({ navigation, route }: PageProps<'eCounter', { path: string }>) {
  const { t } = useTranslation();
  const path = route.params?.path ?? '';
  const [isLoaded, setLoaded] = useState(false);
  const leave = () => (path ? navigation.reset(toLogin) : navigation.popToTop());
  useBackKey({ onPress: leave });

  return (
    <Screen>
      <BackHeader title={t('OpenAccount.virtualDashboard')} onBack={leave} />
      <View style={{ flex: 1 }}>
        <WebPage address={`${settings.eCounterSite}/${path}`} onLoaded={() => setLoaded(true)} />
        {!isLoaded && (
          <View
            style={[StyleSheet.absoluteFill, { justifyContent: 'center', backgroundColor: colors.white }]}
          >
            <ActivityIndicator size="large" color={themeColors.secondaryColor} />
          </View>
        )}
      </View>
    </Screen>
  );
}
