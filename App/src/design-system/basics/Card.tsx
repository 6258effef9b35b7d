import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { own } from '@/core/records';
import { PressableView } from '@/design-system/frame/PressableView';
import { type ThemeName, widget } from '@/design-system/frame/widget';
import { type CardLayout, layoutStyle } from '@/design-system/theme/layoutStyle';
import { cornerStyle, type Surface, surfaceStyle } from '@/design-system/theme/surfaceStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type { ResizeMode } from '@/design-system/theme/vocabulary';
import { Gradient, type GradientProps } from './Gradient';
import { Picture } from './Picture';

export interface CardProps extends CardLayout, Surface {
  isVisible?: boolean;
  backgroundImage?: string;
  /** Replaces `backgroundImage` in the light theme. */
  backgroundImageLight?: string;
  resizeMode?: ResizeMode;
  isOverflowHiddenInBackgroundImage?: boolean;
  hasGradient?: boolean;
  /** Colour values for each theme, from top to bottom unless a start and an end say otherwise. */
  gradientColorObj?: Partial<Record<ThemeName, readonly string[]>>;
  gradientStart?: GradientProps['start'];
  gradientEnd?: GradientProps['end'];
  gradientLocations?: GradientProps['locations'];
  onClick?: (event?: unknown) => unknown;
  /** "button" for a card that is pressed as a whole. Screen readers then read its content as the button's name. */
  role?: 'button';
  applyHapticFeedback?: boolean;
  applyScalingFeedback?: boolean;
  hitSlop?: number;
  /** Wins over every other property. */
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
}

/** The surface that almost every widget is made of. */
export const Card = widget<CardProps>('Card', {}, (props) => {
  const { isVisible = true, children, onClick } = props;
  const { theme } = useTheme();
  if (!isVisible) return null;
  const { isOverflowHiddenInBackgroundImage: isClipped = true } = props;
  const view: ViewProps = {
    style: [
      props.backgroundImage && isClipped && { overflow: 'hidden' },
      surfaceStyle(props, theme),
      layoutStyle(props, 'card'),
      props.style,
    ],
    onLayout: props.onLayout,
    testID: props.testId,
    accessibilityLabel: props.accessibilityLabel,
    role: props.role,
    children: (
      <>
        {props.backgroundImage ? (
          <Picture
            addresses={[theme === 'light' ? props.backgroundImageLight : undefined, props.backgroundImage]}
            resizeMode={props.resizeMode}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          props.hasGradient && (
            <Gradient
              colours={own(props.gradientColorObj ?? {}, theme)}
              locations={props.gradientLocations}
              start={props.gradientStart}
              end={props.gradientEnd}
              style={cornerStyle(props)}
            />
          )
        )}
        {children}
      </>
    ),
  };
  // a button that cannot be pressed at the moment is still read
  if (!onClick) return <View {...view} accessible={!!props.role} aria-disabled={!!props.role || undefined} />;
  const { applyHapticFeedback, applyScalingFeedback, hitSlop } = props;
  return <PressableView {...view} {...{ onClick, applyHapticFeedback, applyScalingFeedback, hitSlop }} />;
});
