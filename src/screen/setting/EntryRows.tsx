/*
 * Provides the switches for entering by biometrics or password, one set for login and one for the
 * counter. State and decisions come from the hooks in useEntrySettings; the components here only
 * connect them to rows and to a confirmation. Both sets draw their biometric switch through
 * BiometricRow, so icon and wording agree.
 */
import { getBiometryTypeName } from '@/bank/labels';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { useTranslation } from '@/i18n';
import type { BiometryType } from '@/platform/biometrics';
import { os } from '@/platform/os';
import { SettingItem } from './SettingItem';
import { useBiometricSetting, useCounterSettings, useSensor } from './useEntrySettings';

/** How the customer gets past the login page. */
export function LoginRows() {
  const { t } = useTranslation();
  const biometryType = useSensor();
  // A press only calls toggle; while the hook shows the question, yes calls switchOff and no calls
  // keep.
  const { isOn, toggle, isFingerPrintModalVisible, keep, switchOff } = useBiometricSetting(biometryType);
  return (
    <>
      <BiometricRow biometryType={biometryType} isOn={isOn} onPress={toggle} />
      <ModalMessage
        isModalVisible={isFingerPrintModalVisible}
        type="confirm"
        message={t('changePasswordScreen.FingerPrintDeactiveMsg')}
        onPressYes={switchOff}
        onPressNo={keep}
      />
    </>
  );
}

/** How the customer gets into the counter. */
export function CounterRows() {
  const { t } = useTranslation();
  const { activeDashboardPassword, activeDashboardFingerPrint, toggleFingerPrint, togglePassword } =
    useCounterSettings();
  // The biometric row is disabled as long as no counter password is active. Its useSensor call is
  // a hook, so that row must not be rendered conditionally around the call.
  return (
    <>
      <BiometricRow
        biometryType={useSensor()}
        isOn={activeDashboardFingerPrint}
        disable={!activeDashboardPassword}
        onPress={toggleFingerPrint}
      />
      <SettingItem
        icon="password"
        label={t(activeDashboardPassword ? 'Dashboard.deactivatePassword' : 'Dashboard.activePassword')}
        isOn={activeDashboardPassword}
        onPress={togglePassword}
      />
    </>
  );
}

type Props = { biometryType: BiometryType | null; isOn: boolean; disable?: boolean; onPress: () => void };

/**
 * Icon and label come after the spread and therefore win over anything in row. Android shows the
 * fingerprint icon even for 'FaceID', as does any system when the sensor is null.
 */
function BiometricRow({ biometryType, ...row }: Props) {
  const { t } = useTranslation();
  return (
    <SettingItem
      {...row}
      icon={os !== 'android' && biometryType === 'FaceID' ? 'faceid' : 'fingerprint'}
      label={t('Settings.enterWithFingerprint', { type: getBiometryTypeName(biometryType) })}
    />
  );
}
