import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, type TextProps, View } from 'react-native';
import { hapticFeedback } from '@/core/platform/haptics';
import { own } from '@/core/records';
import { TouchArea } from '@/design-system/frame/TouchArea';
import { usePress } from '@/design-system/frame/usePress';
import { widget } from '@/design-system/frame/widget';
import { buttonPaddings, radii } from '@/design-system/theme/sizes';
import { space } from '@/design-system/theme/spacing';
import { labelStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  ButtonSize,
  ButtonVariant,
  IconName,
  IconPosition,
  Size,
} from '@/design-system/theme/vocabulary';
import { CoinIcon } from './CoinIcon';
import { ControlContent } from './ControlContent';
import { Icon } from './Icon';
import { Label } from './Label';
import { ProgressBar } from './ProgressBar';

export interface ButtonProps {
  /** A text, or any other content in its place. */
  title?: ReactNode;
  variant?: ButtonVariant;
  size?: ButtonSize;
  icon?: IconName;
  iconSrc?: string;
  coinIcon?: string;
  iconSize?: Size;
  /** "forward_leading" puts the label at one end and the icon at the other. */
  iconPosition?: IconPosition;
  iconSameForLight?: boolean;
  disabled?: boolean;
  /** Makes the button look disabled while `isLoading` is set. */
  disableOnLoading?: boolean;
  isButtonFluid?: boolean;
  onClick?: (event: GestureResponderEvent) => unknown;
  /** Milliseconds after a press in which further ones do nothing. */
  throttleDuration?: number;
  /** Shows the progress as a strip along the top edge. The button can only be pressed while the progress is 0. */
  isHaveProgressBar?: boolean;
  progressBarPercentage?: number;
  progressDuration?: number;
  /** Colour values in place of those of the variant. */
  textColor?: string;
  borderColor?: string;
  labelProps?: TextProps;
  textAccessLabel?: string;
}

function paddings(size: ButtonSize, isFluid: boolean, hasTitle: boolean) {
  const row = size !== 'medium' ? size : isFluid ? 'mediumFluid' : hasTitle ? 'medium' : 'mediumUntitled';
  const [vertical, horizontal] = own(buttonPaddings, row) ?? buttonPaddings.large;
  const roomy = hasTitle && !isFluid ? 2 : 0;
  return { paddingVertical: space(vertical), paddingHorizontal: space(horizontal + roomy) };
}

/** The button. One press starts one piece of work: further presses count only when that has ended. */
export const Button = widget<ButtonProps>(
  'Button',
  {
    anyOf: ['title', 'icon', 'iconSrc', 'coinIcon'],
    kinds: { progressBarPercentage: 'number' },
    checkWhileLoading: false,
  },
  ({ title, variant = 'primary', size = 'large', isButtonFluid = false, ...props }) => {
    const { icon, iconSrc, coinIcon, iconSize = 'sm', iconPosition = 'left' } = props;
    const progress = props.isHaveProgressBar ? (props.progressBarPercentage ?? 0) : 0;
    const isOff = props.disabled || (props.isLoading && props.disableOnLoading);
    const { press, isBusy, isHeldBack } = usePress(props.onClick, {
      says: title,
      disabled: isOff || props.isLoading || progress !== 0,
      throttle: props.throttleDuration ?? 1000,
    });
    // a button with a progress strip has no spinner: its owner reports the progress
    const isLoading = props.isLoading || (isBusy && !props.isHaveProgressBar);
    const looksDisabled = isOff || isHeldBack;

    const { button } = useTheme();
    const looks = own(button, variant) ?? button.primary;
    // variants that keep their text colour when disabled are faded instead
    const isFaded = looksDisabled && looks.disabled.text === looks.active.text;
    const hasTitle = title !== undefined && title !== null && title !== '';
    const isForward = iconPosition === 'forward_leading';
    const picture = !!(icon || iconSrc) && (
      <Icon
        name={icon}
        src={iconSrc}
        size={iconSize}
        tint={looksDisabled && !isFaded ? looks.disabled.text : undefined}
        // these two variants have the same fill in both themes
        sameForLight={props.iconSameForLight || variant === 'primary' || variant === 'critical'}
      />
    );
    const face = (color: string) => (
      <ControlContent
        icon={picture || (coinIcon && <CoinIcon src={coinIcon} size={iconSize} />)}
        label={
          typeof title === 'object'
            ? title
            : hasTitle && (
                <Label
                  size={labelStyles.md}
                  weight={800}
                  color={color}
                  accessibilityLabel={props.textAccessLabel}
                  {...props.labelProps}
                >
                  {title}
                </Label>
              )
        }
        isReversed={iconPosition !== 'left'}
        justifyContent={isForward ? 'space-between' : 'center'}
        gap={space(isForward && size === 'large' && !isButtonFluid ? 34 : 2)}
        lineHeight={labelStyles.md.lineHeight}
        isLoading={isLoading}
        spinner={color}
      />
    );
    return (
      <Pressable
        role="button"
        accessibilityLabel={props.accessibilityLabel}
        testID={props.testId}
        aria-busy={isLoading || progress !== 0}
        disabled={isOff || isLoading || progress !== 0}
        onPressIn={() => props.onClick && hapticFeedback('soft')}
        onPress={press}
        style={{
          borderRadius: radii.md,
          ...(isButtonFluid ? { width: '100%' } : { alignSelf: 'center', maxWidth: '100%' }),
        }}
      >
        {({ pressed }) => {
          const look = looks[looksDisabled ? 'disabled' : pressed ? 'pressed' : 'active'];
          return (
            <>
              <TouchArea />
              <View
                style={{
                  ...paddings(size, isButtonFluid, hasTitle),
                  borderRadius: radii.md,
                  borderWidth: 1,
                  borderColor: props.borderColor ?? look.border,
                  backgroundColor: look.fill,
                  opacity: isFaded ? 0.5 : 1,
                  overflow: 'hidden',
                }}
              >
                {!!props.isHaveProgressBar && (
                  <View aria-hidden style={{ position: 'absolute', top: 0, left: 0, right: 0 }}>
                    <ProgressBar
                      height={4}
                      color="white"
                      backgroundColorOpacity="33"
                      // back to 0 at once: only progress is animated
                      duration={progress ? props.progressDuration : 0}
                      progressPercentage={progress}
                    />
                  </View>
                )}
                {face(props.textColor ?? look.text)}
              </View>
            </>
          );
        }}
      </Pressable>
    );
  },
);
