import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** What notch and system bars take from the screen, outside the screens of a navigator as well. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? none;
