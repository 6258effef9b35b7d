import type { ReactNode } from 'react';
import { View } from 'react-native';

/** The figures at the right edge of a row: an amount, with details below it. */
export const RowFigures = ({ children }: { children: ReactNode }) => (
  <View style={{ alignItems: 'flex-end', gap: 2 }}>{children}</View>
);
