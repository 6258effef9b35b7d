import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { canUseBiometricAuthentication } from 'expo-secure-store';

export type Biometrics = 'fingerprint' | 'face';

/**
 * The biometrics that can guard secrets on this device. Nothing in a browser, before the user has enrolled a finger or
 * face, or where the phone's face recognition is too weak.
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
