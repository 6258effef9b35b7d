import type { ReactNode } from 'react';
import { View } from 'react-native';

/** What a row tells at its right edge: an amount, and what belongs to it below. */
export const RowFigures = ({ children }: { children: ReactNode }) => (
  <View style={{ alignItems: 'flex-end', gap: 2 }}>{children}</View>
);
