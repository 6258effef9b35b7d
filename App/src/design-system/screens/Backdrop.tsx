import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';

/** A veil over whatever it stands in, and on it what it holds. */
export const Backdrop = widget('Backdrop', {}, ({ children }) => <View style={styles.veil}>{children}</View>);

/** The veil of a page that is busy. */
export const LoaderBackdrop = widget('LoaderBackdrop', {}, ({ accessibilityLabel = 'Please wait' }) => (
  <View role="progressbar" accessibilityLabel={accessibilityLabel} style={styles.veil}>
    <ActivityIndicator size="large" color={useTheme().card.white_white} />
  </View>
));

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
