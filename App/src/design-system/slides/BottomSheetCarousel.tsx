/*
 * Lays its children side by side in a horizontal scroll view from the gesture library, which a
 * mouse can drag as well. The gap is looked up in `margins` by the lower-case form of `spacing`,
 * so "2B" and "2b" give the same room.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { margins } from '@/design-system/theme/spacing';

export interface BottomSheetCarouselProps {
  /**
   * Goes to the outer view around the scroller, so it cannot change the row or its gap.
   */
  style?: StyleProp<ViewStyle>;
  /** Between two children: "2B". */
  spacing?: string;
}

/** A row that scrolls sideways, also inside a sheet that can be dragged. */
export const BottomSheetCarousel = widget<BottomSheetCarouselProps>(
  'BottomSheetCarousel',
  {},
  ({ children, style, spacing = '' }) => (
    <View style={style}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} {...mouseDrag}>
        <View style={{ flexDirection: 'row', gap: own(margins, spacing.toLowerCase()) }}>{children}</View>
      </ScrollView>
    </View>
  ),
);
