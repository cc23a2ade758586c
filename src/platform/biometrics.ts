import * as LocalAuthentication from 'expo-local-authentication';
import { os } from './os';

export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

/** Every prompt of the app says the same, in Persian. */
const prompt: LocalAuthentication.LocalAuthenticationOptions = {
  promptMessage: 'ورود با اثر انگشت',
  promptDescription: 'حسگر را لمس کنید',
  cancelLabel: 'انصراف',
  biometricsSecurityLevel: 'strong',
  // Others may know the PIN that unlocks the phone.
  disableDeviceFallback: true,
};

export const biometrics = {
  /** The kind of sensor, or null when there is none or nobody has set it up. */
  async getSensor(): Promise<BiometryType | null> {
    const { AuthenticationType, SecurityLevel } = LocalAuthentication;
    const level = await LocalAuthentication.getEnrolledLevelAsync();
    if (level !== SecurityLevel.BIOMETRIC_STRONG) return null;
    if (os === 'android') return 'Biometrics';
    const kinds = await LocalAuthentication.supportedAuthenticationTypesAsync();
    return kinds.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },

  /** Whether the phone recognised its owner; false also when the prompt was cancelled. */
  ask: async (): Promise<boolean> => (await LocalAuthentication.authenticateAsync(prompt)).success,
};
