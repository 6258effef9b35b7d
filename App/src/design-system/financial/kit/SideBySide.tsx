import { Children, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

interface SideBySideProps {
  /** Pixels between two children. */
  gap?: number;
  alignItems?: ViewStyle['alignItems'];
  /** The children share the free room. Each one aligns itself within its part. */
  children: ReactNode;
}

/**
 * Puts its children on one line if there is room for all of them. Otherwise the last ones move below, so that amounts
 * are never cut and never overlap.
 */
export const SideBySide = ({ gap = 8, alignItems, children }: SideBySideProps) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: gap, rowGap: 8, alignItems }}>
    {Children.map(children, (child) => child && <View style={{ flexGrow: 1, flexShrink: 1 }}>{child}</View>)}
  </View>
);
