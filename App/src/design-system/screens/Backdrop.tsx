import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';

/** A dark layer over its parent, with its children on top. */
export const Backdrop = widget('Backdrop', {}, ({ children }) => <View style={styles.veil}>{children}</View>);

/** A dark layer with a spinner, for a page that is busy. */
export const LoaderBackdrop = widget('LoaderBackdrop', {}, ({ accessibilityLabel = 'Please wait' }) => (
  <View accessible role="progressbar" accessibilityLabel={accessibilityLabel} style={styles.veil}>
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
