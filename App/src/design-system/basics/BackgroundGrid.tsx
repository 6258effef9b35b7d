import { View } from 'react-native';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { opacities } from '@/design-system/theme/colours';
import { paddings } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, Opacity, PaddingKey } from '@/design-system/theme/vocabulary';
import { GridLines } from './GridLines';

export interface BackgroundGridProps {
  /** Colour of the lines. */
  color?: CardColour;
  backgroundColor?: CardColour;
  opacity?: Opacity;
  /** Side of a square, in pixels. `gridColWidth` and `gridColHeight` win over it. */
  gridSize?: number;
  gridColWidth?: number;
  gridColHeight?: number;
  /** The half that has lines. */
  gridPosition?: 'left' | 'right' | 'both';
  onlyVertical?: boolean;
  /** The lines fade out downwards. */
  hasLinearGradient?: boolean;
  /** Reaches over the side padding of its parent, which `horizontalPadding` names. */
  isHorizontallyExpanded?: boolean;
  horizontalPadding?: PaddingKey;
  isOverflowHidden?: boolean;
  /** As wide as its parent, even if the parent centres its children. */
  isFluid?: boolean;
}

/** A grid of lines behind its children, like squared paper. */
export const BackgroundGrid = widget<BackgroundGridProps>(
  'BackgroundGrid',
  {},
  ({ children, color = 'black03', backgroundColor, isOverflowHidden = true, ...props }) => {
    const { card } = useTheme();
    const half = props.gridPosition;
    const side = props.isHorizontallyExpanded ? paddings.card[props.horizontalPadding ?? 'sm'] : 0;
    return (
      <View
        testID={props.testId}
        style={{
          width: props.isFluid && !side ? '100%' : undefined,
          marginHorizontal: -side,
          paddingHorizontal: side,
          backgroundColor: backgroundColor && card[backgroundColor],
          overflow: isOverflowHidden ? 'hidden' : 'visible',
        }}
      >
        <GridLines
          colour={fade(card[color], own(opacities, props.opacity) ?? '80')}
          columnWidth={props.gridColWidth ?? props.gridSize}
          rowHeight={props.onlyVertical ? 0 : (props.gridColHeight ?? props.gridSize)}
          half={half === 'left' || half === 'right' ? half : undefined}
          isFading={props.hasLinearGradient ?? true}
        />
        {children}
      </View>
    );
  },
);
