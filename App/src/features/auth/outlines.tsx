import { type DimensionValue, StyleSheet, View } from 'react-native';
import { keypadScreen } from '@/content/layouts/keypadScreen';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { NumKeypad, typeKey } from '@/design-system/fields/NumKeypad';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { space } from '@/design-system/theme/spacing';

// Placeholders for the server's sign-in pages while they load. Their keypad works from the start: the page continues
// with what was typed on it.

const typed = () => store.getState().authReducer;
/**
 * The current value is read from the store at each press, so quick presses build on each other
 * even before a new render. The OTP has 6 digits, the PIN below has 4.
 */
const typeOtp = (key: string) => put('authReducer', { otp: typeKey(typed().otp, key, 6) });
const typePin = (key: string) => put('authReducer', { authPin: typeKey(typed().authPin, key, 4) });

/**
 * `height` counts theme steps and goes through `space`, while `width` is used as given, so that it
 * can be a percentage.
 */
const line = (width: DimensionValue, height: number) => (
  <Shimmer style={{ width, height: space(height), borderRadius: 8 }} />
);
const field = <Shimmer style={{ height: space(14), borderRadius: 16 }} />;
/**
 * The size is in plain points. A radius as large as the side is more than the half that a circle
 * needs.
 */
const disc = (size: number) => <Shimmer style={{ width: size, height: size, borderRadius: size }} />;

export const OtpOutline = () => (
  <ScreenBody {...keypadScreen}>
    <View aria-busy style={styles.otp}>
      {line('40%', 8)}
      {line('70%', 4)}
      <View style={styles.field}>{field}</View>
    </View>
    <NumKeypad onChange={typeOtp}>
      <View style={styles.buttons}>{field}</View>
    </NumKeypad>
  </ScreenBody>
);

export const PinOutline = () => (
  <ScreenBody {...keypadScreen}>
    <View aria-busy style={styles.pin}>
      {disc(75)}
      {line('60%', 8)}
      {line('80%', 4)}
    </View>
    <NumKeypad onChange={typePin} />
  </ScreenBody>
);

export const BiometricOutline = () => (
  <ScreenBody {...keypadScreen}>
    <View aria-busy style={styles.biometric}>
      {disc(92)}
      {line('60%', 8)}
      {line('80%', 8)}
    </View>
    <View style={styles.buttons}>
      {field}
      {field}
    </View>
  </ScreenBody>
);

/**
 * Defined last, which works because the outlines read it only when they render. `field` is built
 * while the module loads and so must not use it.
 */
const styles = StyleSheet.create({
  otp: { padding: space(4), paddingTop: space(4) + 48, gap: 8 },
  field: { marginTop: space(8) },
  pin: { alignItems: 'center', paddingTop: space(6) + 40, gap: 16 },
  biometric: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  buttons: { padding: space(4), paddingTop: 0, gap: 12 },
});
