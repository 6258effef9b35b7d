import { View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { Gradient } from './Gradient';
import { GridLines } from './GridLines';

export interface GridBackgroundProps {
  backgroundColor?: CardColour;
  gridColor?: CardColour;
  /** 0 to 1. */
  gridOpacity?: number;
  /** Lets `gradientColor` fade out downwards from the top edge, over `gradientHeight` pixels. */
  hasTopGradient?: boolean;
  gradientColor?: CardColour;
  gradientHeight?: number;
}

/** A fine grid of lines behind its children, with a coloured top if `hasTopGradient` is set. */
export const GridBackground = widget<GridBackgroundProps>(
  'GridBackground',
  { required: ['children'], kinds: { gridOpacity: 'number' } },
  ({ children, backgroundColor = 'transparent', gridColor = 'black10', ...props }) => {
    const { card } = useTheme();
    const top = card[props.gradientColor ?? backgroundColor];
    return (
      <View testID={props.testId} style={{ backgroundColor: card[backgroundColor], overflow: 'hidden' }}>
        {props.hasTopGradient && top && (
          <Gradient
            colours={[top, fade(top, 0)]}
            style={{ bottom: 'auto', height: props.gradientHeight ?? 100 }}
          />
        )}
        <GridLines colour={card[gridColor]} opacity={props.gridOpacity ?? 0.1} />
        {children}
      </View>
    );
  },
);
