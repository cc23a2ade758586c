/*
 * Stands before the counter and opens it to whoever passes. The shared `Gate` gets the stored
 * password's check and the key of the fingerprint choice, and a pass leads to `virtualCounter`.
 * The two menu buttons need no pass: one goes back, the other opens the branches.
 */
import { KTVMenuButton } from '@/commons/ktv/KTVMenuButton';
import { openBranches } from '@/domain/branches/openBranches';
import { Gate } from '@/domain/gate/Gate';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';

export default function LoginDashboard({ navigation }: PageProps<'dashboardLogin'>) {
  const { t } = useTranslation();
  return (
    <Gate
      name={t('LoginScreen.dashboard')}
      verify={dashboardPasswordStore.verify}
      biometricKey="dashboardFingerPrintLogin"
      onPass={() => navigation.navigate('virtualCounter')}
      firstMenuButton={
        <KTVMenuButton right text={t('main.mobileBank')} icon="pishkhan" onPress={navigation.goBack} />
      }
      lastMenuButton={
        <KTVMenuButton text={t('LoginScreen.branches')} icon="map" onPress={() => openBranches(navigation)} />
      }
    />
  );
}
