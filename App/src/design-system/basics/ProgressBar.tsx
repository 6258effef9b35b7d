import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour } from '@/design-system/theme/vocabulary';

const fills = {
  neon_green: 'brand03.01',
  white: 'brand05.01',
  green: 'marketIndicators.marketUp',
  red: 'functions.error',
  neutral: 'brand02.07',
  neon_green_market: 'brand03.15',
} as const;

export interface ProgressBarProps {
  /** 0 to 100. */
  progressPercentage: number;
  color?: keyof typeof fills;
  /** Colour of the track. Without one, it is a paler shade of the bar's colour. */
  backgroundColor?: CardColour;
  backgroundColorOpacity?: string;
  height?: number;
  isHaveRadius?: boolean;
  /** Milliseconds in which the bar slides to a new value. */
  duration?: number;
}

/** How much of something is done. */
export const ProgressBar = widget<ProgressBarProps>(
  'ProgressBar',
  { required: ['progressPercentage'], fetched: { progressPercentage: 'number' } },
  ({ progressPercentage, color = 'neon_green', backgroundColor, height = 6, ...props }) => {
    const { card, tokens } = useTheme();
    const share = Math.min(100, Math.max(0, progressPercentage || 0));
    const token = own(fills, color);
    const fill = token && tokens[token];
    const track = backgroundColor ? card[backgroundColor] : fill;
    // the white bar lies on top of buttons, so it is invisible while it is empty
    const borderRadius = props.isHaveRadius === false ? 0 : radii.lg;
    const isBare = color === 'white' && share === 0 && !backgroundColor;
    return (
      <View
        accessible
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={share}
        accessibilityLabel={props.accessibilityLabel}
        style={{
          width: '100%',
          height,
          borderRadius,
          overflow: 'hidden',
          backgroundColor: isBare || !track ? undefined : fade(track, props.backgroundColorOpacity ?? '80'),
        }}
      >
        <Animated.View
          testID={props.testId}
          style={{
            height,
            borderRadius,
            backgroundColor: fill,
            // an empty bar lies just outside its track, but its glow would still be visible there
            boxShadow: fill && share ? `0 0 8px ${fade(fill, 60)}` : undefined,
            transform: [{ translateX: `${share - 100}%` }],
            transitionProperty: 'transform',
            transitionDuration: props.duration ?? 300,
          }}
        />
      </View>
    );
  },
);
