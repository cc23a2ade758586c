/*
 * Shows the shared biometric offer under the key `dashboardFingerPrintLogin` and goes on to the
 * counter when it is done.
 */
import { GateBiometricOffer } from '@/domain/gate/GateBiometricOffer';
import type { PageProps } from '@/state/navigation';

export default function DashboardActiveFingerPrint({
  navigation,
}: PageProps<'dashboardFingerPrint', { type: 'active' }>) {
  return (
    <GateBiometricOffer
      biometricKey="dashboardFingerPrintLogin"
      onDone={() => navigation.navigate('virtualCounter')}
    />
  );
}
