import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export interface OverlayProps {
  /** Closed, it lets the user go at once. */
  isOpen: boolean;
  onShow?: () => void;
  /** The user pressed the back key. */
  onBack: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

/** Lies over everything and keeps the user inside, with a screen reader too. */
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
