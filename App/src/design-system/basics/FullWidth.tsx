import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';
import { useWidth } from '@/core/react/useWidth';

/**
 * Gives its content the width of the app, or of what it lies in if that is less. A row that scrolls sideways has no
 * width of its own, so that 100% of it would be nothing.
 */
export const FullWidth = ({ height, children }: { height?: DimensionValue; children: ReactNode }) => (
  <View style={{ width: useWidth(), maxWidth: '100%', height }}>{children}</View>
);
