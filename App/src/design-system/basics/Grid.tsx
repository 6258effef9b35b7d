import { Children } from 'react';
import { View, type ViewStyle } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { columnWidth, paddings, scale } from '@/design-system/theme/spacing';
import { surfaceStyle } from '@/design-system/theme/surfaceStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, PaddingKey, Radius } from '@/design-system/theme/vocabulary';

export interface GridProps {
  numColumns?: number;
  /** Pixels between columns and between rows. */
  horizontalGap?: number;
  verticalGap?: number;
  horizontalPadding?: PaddingKey;
  /** A line at the right of every cell but the last. */
  applyBorderInBetween?: boolean;
  borderColor?: CardColour;
  borderRadius?: Radius;
  flexWrap?: ViewStyle['flexWrap'];
  overflow?: ViewStyle['overflow'];
  isVisible?: boolean;
  /** The cells take no presses. */
  disabled?: boolean;
  /** The last one of an odd number of cells gets a row of its own. */
  isLastExpanded?: boolean;
  itemTestId?: string;
}

/** Lays its children out in columns of equal width. */
export const Grid = widget<GridProps>(
  'Grid',
  { required: ['children'], kinds: { numColumns: 'number' } },
  ({ children, numColumns = 2, horizontalGap = 8, verticalGap = 8, isVisible = true, ...props }) => {
    const { theme } = useTheme();
    const last = Children.count(children) - 1;
    const { borderColor = 'black02', borderRadius = 'zero' } = props;
    const cell: ViewStyle = {
      width: columnWidth(numColumns),
      // counts only in a row that must not wrap
      flexShrink: 1,
      paddingHorizontal: (horizontalGap / 2) * scale,
      paddingVertical: (verticalGap / 2) * scale,
    };
    const line = surfaceStyle({ borderRightColor: borderColor, radius: borderRadius }, theme);
    return (
      <View
        testID={props.testId}
        pointerEvents={props.disabled ? 'none' : undefined}
        style={{
          display: isVisible ? 'flex' : 'none',
          flexDirection: 'row',
          flexWrap: props.flexWrap ?? 'wrap',
          overflow: props.overflow ?? 'hidden',
          paddingHorizontal: props.horizontalPadding && paddings.card[props.horizontalPadding],
        }}
      >
        {Children.map(children, (child, i) =>
          child === null || child === undefined ? null : (
            <View
              testID={props.itemTestId}
              style={[
                cell,
                props.applyBorderInBetween && i < last && line,
                props.isLastExpanded && i === last && last % 2 === 0 && { width: '100%' },
              ]}
            >
              {child}
            </View>
          ),
        )}
      </View>
    );
  },
);
