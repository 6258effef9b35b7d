/*
 * Draws an empty view that takes up exactly the given width and height.
 */
import type { DimensionValue } from 'react-native';
import { View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';

export interface SpacingContainerProps {
  /**
   * A side left out counts as 0, so a spacer with only a height has no width.
   */
  width?: DimensionValue;
  height?: DimensionValue;
}

/** Keeps its neighbours apart. */
export const SpacingContainer = widget<SpacingContainerProps>('SpacingContainer', {}, ({ width, height }) => (
  <View style={{ width: styleValue(width) ?? 0, height: styleValue(height) ?? 0 }} />
));
