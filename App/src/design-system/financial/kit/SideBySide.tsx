import { Children, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

interface SideBySideProps {
  /** Pixels between two. */
  gap?: number;
  alignItems?: ViewStyle['alignItems'];
  /** They share what room is left, and say for themselves at which edge of it they stand. */
  children: ReactNode;
}

/**
 * Things that share a line while there is room for all. Else the last ones move below: an amount is never cut, and never
 * lies on another.
 */
export const SideBySide = ({ gap = 8, alignItems, children }: SideBySideProps) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: gap, rowGap: 8, alignItems }}>
    {Children.map(children, (child) => child && <View style={{ flexGrow: 1, flexShrink: 1 }}>{child}</View>)}
  </View>
);
