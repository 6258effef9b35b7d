/*
 * Wraps table rows in a card that has the table role for screen readers. While loading, a single
 * shimmer block stands in for the rows.
 */
import { View } from 'react-native';
import { Card } from './Card';
import type { CardColour } from './data/vocabulary';
import { Shimmer } from './Shimmer';
import { paddingStyle } from './spacing';
import { widget } from './widget';

export interface TableContainerProps {
  /**
   * Also adds vertical padding, which keeps the rows off the edges of the coloured area. Without a
   * colour there is none.
   */
  backgroundColor?: CardColour;
  shimmerWidth?: number | `${number}%`;
  shimmerHeight?: number;
}

/** Holds the rows of a table. */
export const TableContainer = widget<TableContainerProps>(
  'TableContainer',
  {
    required: ['children'],
    // The loading block is as wide as its parent and 200 high unless told otherwise.
    skeleton: ({ theme, shimmerWidth = '100%', shimmerHeight = 200 }) => (
      <Shimmer theme={theme} style={{ width: shimmerWidth, height: shimmerHeight, borderRadius: 8 }} />
    ),
  },
  ({ children, backgroundColor }) => (
    <Card color={backgroundColor}>
      <View role="table" style={backgroundColor && paddingStyle({ py: '3b' })}>
        {children}
      </View>
    </Card>
  ),
);
