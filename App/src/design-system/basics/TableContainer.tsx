import { View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { paddingStyle } from '@/design-system/theme/spacing';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { Card } from './Card';
import { Shimmer } from './Shimmer';

export interface TableContainerProps {
  backgroundColor?: CardColour;
  shimmerWidth?: number | `${number}%`;
  shimmerHeight?: number;
}

/** Holds the rows of a table. */
export const TableContainer = widget<TableContainerProps>(
  'TableContainer',
  {
    required: ['children'],
    skeleton: ({ shimmerWidth = '100%', shimmerHeight = 200 }) => (
      <Shimmer style={{ width: shimmerWidth, height: shimmerHeight, borderRadius: 8 }} />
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
