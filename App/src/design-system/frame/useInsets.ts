import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** The space that notch and system bars take from the screen. It is also known outside the screens of a navigator. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? none;
