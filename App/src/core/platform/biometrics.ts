import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { canUseBiometricAuthentication } from 'expo-secure-store';

export type Biometrics = 'fingerprint' | 'face';

/**
 * What the device guards secrets by; nothing in a browser, nor before the user has shown it a finger or face. Some
 * phones know faces too badly for that.
 */
export async function biometrics(): Promise<Biometrics | undefined> {
  try {
    if (!canUseBiometricAuthentication()) return undefined;
    const [first] = await supportedAuthenticationTypesAsync();
    return first === AuthenticationType.FACIAL_RECOGNITION ? 'face' : 'fingerprint';
  } catch {
    return undefined;
  }
}
