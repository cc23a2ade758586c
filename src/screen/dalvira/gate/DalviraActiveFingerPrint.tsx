/*
 * Offers biometric entry under the same key that LoginDalvira hands to its gate, then goes on to
 * the token list.
 */
import { GateBiometricOffer } from '@/domain/gate/GateBiometricOffer';
import type { PageProps } from '@/state/navigation';

export default function DalviraActiveFingerPrint({
  navigation,
}: PageProps<'dalviraFingerprint', { type: 'active' }>) {
  return (
    <GateBiometricOffer
      biometricKey="dalviraFingerPrintLogin"
      onDone={() => navigation.navigate('dalvira')}
    />
  );
}
