import { useTranslation } from '@/i18n';
import { biometrics } from '@/platform/biometrics';
import { useAppDispatch } from '@/state/hooks';
import { useBackKey } from '@/state/navigation';
import { commonActions } from '@/state/slices/common';
import { plainStorage } from '@/storage';
import { BiometricOffer } from './BiometricOffer';
import { type BiometricKey, useBiometricChoice } from './biometricChoice';

type Props = { biometricKey: BiometricKey; onDone: () => void };

/** Offers finger or face for a local gate. The back key goes on without an answer, and stores none. */
export function GateBiometricOffer({ biometricKey, onDone }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { sensor } = useBiometricChoice(biometricKey);
  useBackKey({ onPress: onDone });

  const choose = (choice: 'true' | 'notWanted') => {
    // Should the phone not keep it, the password still opens the gate.
    plainStorage.setItem(biometricKey, choice).catch(() => {});
    onDone();
  };

  const activeFingerPrint = async () => {
    const isRecognised = await biometrics.ask().catch(() => null);
    // A prompt that didn't open has seen no finger to complain about.
    if (isRecognised === null) return;
    if (isRecognised) return choose('true');
    const message = t('changePasswordScreen.activeFingerPrintError');
    dispatch(commonActions.setShowToast({ message, showToast: true, duration: 2000, type: 'error' }));
  };

  return (
    <BiometricOffer
      biometryType={sensor ?? 'TouchID'}
      onActivate={activeFingerPrint}
      onDecline={() => choose('notWanted')}
    />
  );
}
