import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export interface OverlayProps {
  /** When this turns false, the user can use the page below at once, even if the content is still moving out. */
  isOpen: boolean;
  onShow?: () => void;
  /** The user pressed the back key. */
  onBack: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

/**
 * A layer over the whole app. While it is open, the user cannot reach anything below, not even with a screen reader.
 */
export const Overlay = ({ isOpen, onShow, onBack, children }: OverlayProps) => (
  <Modal
    visible={isOpen}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    onShow={onShow}
    onRequestClose={onBack}
  >
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>{children}</GestureHandlerRootView>
  </Modal>
);
