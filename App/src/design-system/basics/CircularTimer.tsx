import { View } from 'react-native';
import { type SharedValue, useDerivedValue, withTiming } from 'react-native-reanimated';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { Icon, type IconProps } from './Icon';
import { Ring, type RingProps } from './Ring';
import { TextTimer, type TextTimerProps } from './TextTimer';

export interface CircularTimerProps
  extends TextTimerProps,
    Pick<RingProps, 'width' | 'height' | 'strokeWidth' | 'r' | 'cx' | 'cy'> {
  /** From 0 to 1. The owner of the ring counts the time and sets this value. */
  progress: SharedValue<number>;
  /** Despite its name, the length of the whole arc. */
  circleDiameter?: number;
  backgroundColor?: CardColour;
  backgroundStrokeColor?: CardColour;
  strokeColor?: CardColour;
  isTextVisible?: boolean;
  /** Shows an icon in the middle when the time is up, or when there is no text. */
  isIconVisible?: boolean;
  iconSrc?: IconProps['src'];
  iconName?: IconProps['name'];
  iconSize?: IconProps['size'];
  iconSameForLight?: boolean;
  iconLabel?: string;
}

/** A ring that follows a countdown, with the remaining time in its middle. */
export const CircularTimer = widget<CircularTimerProps>(
  'CircularTimer',
  { kinds: { r: 'number', cx: 'number', cy: 'number' } },
  ({ width, height, r, cx, cy, strokeWidth, progress, isTextVisible = true, fail: _, ...props }) => {
    const { card } = useTheme();
    const gliding = useDerivedValue(() => withTiming(progress.get()));
    return (
      <View
        style={{
          height,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: card[props.backgroundColor ?? 'black01'],
        }}
      >
        {!props.isTimerComplete && isTextVisible ? (
          <TextTimer {...props} />
        ) : (
          props.isIconVisible && (
            <Icon
              name={props.iconName}
              src={props.iconSrc}
              size={props.iconSize}
              sameForLight={props.iconSameForLight}
              label={props.iconLabel}
            />
          )
        )}
        <View style={{ position: 'absolute', pointerEvents: 'none' }}>
          <Ring
            {...{ width, height, r, cx, cy, strokeWidth }}
            viewBox={`0 0 ${width + strokeWidth} ${height + strokeWidth}`}
            length={props.circleDiameter}
            colour={card[props.strokeColor ?? 'green07']}
            track={card[props.backgroundStrokeColor ?? 'black02']}
            progress={gliding}
          />
        </View>
      </View>
    );
  },
);
