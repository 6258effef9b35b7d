import * as LocalAuthentication from 'expo-local-authentication';

export type Biometrics = 'fingerprint' | 'face';

/** What the device recognises its user by; nothing in a browser, nor before the user has shown it a finger or face. */
export async function biometrics(): Promise<Biometrics | undefined> {
  try {
    if (!(await LocalAuthentication.hasHardwareAsync())) return undefined;
    if (!(await LocalAuthentication.isEnrolledAsync())) return undefined;
    const [first] = await LocalAuthentication.supportedAuthenticationTypesAsync();
    return first === LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION ? 'face' : 'fingerprint';
  } catch {
    return undefined;
  }
}

/** Asks for finger or face, never for the device's passcode. False: refused, cancelled or not possible. */
export async function confirmByBiometrics(promptMessage: string, cancelLabel: string): Promise<boolean> {
  try {
    const options = { promptMessage, cancelLabel, disableDeviceFallback: true, fallbackLabel: '' };
    return (await LocalAuthentication.authenticateAsync(options)).success;
  } catch {
    return false;
  }
}
