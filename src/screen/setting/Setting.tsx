/*
 * Shows the settings page in two forms, chosen by a route parameter: one for a logged-in customer,
 * one for the counter. With a login it asks for the bank numbers on opening and again fetches what
 * depends on the language after a change of it. Results and errors come back through the `setting`
 * slice, whose `serverError` feeds the failure message over the page. The row of the app version
 * runs its own check and decides between a toast and a dialog.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { getVersion } from '@/api/baseUrl';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { Spinner } from '@/commons/ui/Spinner';
import { PageFailure } from '@/domain/asking/PageFailure';
import { UpdateDialog } from '@/domain/update/UpdateDialog';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { CounterRows, LoginRows } from './EntryRows';
import { LanguageRow } from './LanguageRow';
import { rowList, SettingItem } from './SettingItem';
import { settingActions } from './settingActions';

/** The settings of whoever has logged in, or those of the counter, where the bank would know nobody. */
export default function Setting({
  navigation,
  route,
}: PageProps<'settings', { isDashboardSetting: boolean }>) {
  // Missing parameters count as a login, so whoever opens this page from the counter must pass
  // `isDashboardSetting: true`.
  const isLoggedIn = !route.params?.isDashboardSetting;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const serverError = useAppSelector(({ setting }) => setting.serverError);

  // At the counter this does nothing, which keeps that form of the page free of requests on
  // opening.
  useEffect(() => {
    if (isLoggedIn) dispatch(settingActions.getBankNumbers());
  }, [dispatch, isLoggedIn]);

  return (
    <Screen>
      <BackHeader title={t('Settings.settings')} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={rowList}>
        <LanguageRow onChanged={isLoggedIn ? () => dispatch(settingActions.recall()) : undefined} />
        {isLoggedIn ? <LoginRows /> : <CounterRows />}
        {isLoggedIn && (
          <SettingItem
            icon="card"
            label={t('Settings.management')}
            onPress={() => navigation.navigate('management')}
          />
        )}
        <VersionRow />
        <SettingItem
          icon="olvana_icon"
          label={t('Settings.aboutUs')}
          onPress={() => navigation.navigate('about', { isDashboardSetting: !isLoggedIn })}
        />
      </ScrollView>
      <PageFailure text={serverError} onDismiss={() => dispatch(settingActions.hideModal())} />
    </Screen>
  );
}

/**
 * Shows the installed version and checks for a newer one when pressed. During the check `value` is
 * undefined, so the spinner takes the place of the number.
 */
function VersionRow() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { checkForUpdateLoading, updateDetails } = useAppSelector(({ setting }) => setting);
  // The details stay in the store after a check, so they alone must not open the dialog; this flag
  // does, and closing only resets it.
  const [isShowUpdateDialog, setOffering] = useState(false);

  // No details means the check failed, and a toast says so. Otherwise only
  // `canUpgradeCurrenVersion` opens the dialog: an answer with nothing but
  // `currenVersionForceUpdate: true` ends in the toast about the latest version.
  const onCheckForUpdatePress = async () => {
    const details = await dispatch(settingActions.checkForUpdate());
    // The check may outlast the visit. Without this line its toast would appear over whatever page
    // came next.
    if (!navigation.isFocused()) return;
    if (!details) toastService.show(t('main.opFailure'), 2000, 'failure', 'close');
    else if (details.canUpgradeCurrenVersion) setOffering(true);
    else toastService.show(t('Settings.youAreUsingLastVersion'), 2000, 'success', 'tick');
  };

  return (
    <>
      <SettingItem
        icon="application"
        label={t('Settings.appVersion')}
        value={checkForUpdateLoading ? undefined : getVersion()}
        onPress={onCheckForUpdatePress}
      >
        {checkForUpdateLoading && <Spinner size="small" />}
      </SettingItem>
      {isShowUpdateDialog && updateDetails && (
        <UpdateDialog
          // Only the start of the app holds anybody to an update.
          details={{ ...updateDetails, currenVersionForceUpdate: false }}
          onClose={() => setOffering(false)}
        />
      )}
    </>
  );
}
