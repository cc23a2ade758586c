/*
 * Shows one page of the e-counter site and gives the header's arrow and the phone's back key the
 * same way out.
 */
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CoveredWebPage } from '@/commons/ktv/CoveredWebPage';
import { Screen } from '@/commons/ktv/Screen';
import { useTranslation } from '@/i18n';
import { settings } from '@/platform/settings';
import { type PageProps, toLogin, useBackKey } from '@/state/navigation';

/** A page of the bank's e-counter site. Only the login page names a `path`. */
export default function ECounter({ navigation, route }: PageProps<'eCounter', { path: string }>) {
  const { t } = useTranslation();
  // Without parameters the path is empty, and the address is the site followed by a single slash.
  const path = route.params?.path ?? '';
  // A path marks the login page, so leaving it replaces the whole stack with the login. Otherwise
  // the screens above the first one are dropped.
  const leave = () => (path ? navigation.reset(toLogin) : navigation.popToTop());
  useBackKey({ onPress: leave });

  return (
    <Screen>
      <BackHeader title={t('OpenAccount.virtualDashboard')} onBack={leave} />
      <CoveredWebPage address={`${settings.eCounterSite}/${path}`} staysOnSite />
    </Screen>
  );
}
