import { TextInput } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { widget } from '@/design-system/frame/widget';
import { type TextLook, textStyle } from '@/design-system/theme/textStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextAlign } from '@/design-system/theme/vocabulary';

export interface SharedTextProps extends TextLook {
  sharedValue: SharedValue<string> | SharedValue<number>;
  /** Shown until the shared value first changes. */
  value?: string | number;
  textAlign?: TextAlign;
  opac?: number;
}

const Field = Animated.createAnimatedComponent(TextInput);

/** A text that changes with every frame: it shows an animated value without a redraw. */
export const SharedText = widget<SharedTextProps>(
  'SharedText',
  { required: ['sharedValue'], fetched: { sharedValue: 'any' } },
  ({
    sharedValue,
    value,
    variant = 'title2',
    weight = 400,
    color = 'white',
    textAlign = 'left',
    ...props
  }) => {
    const { theme } = useTheme();
    const text = useAnimatedProps(() => {
      const shown = String(sharedValue.get());
      return { text: shown, defaultValue: shown };
    });
    return (
      <Field
        animatedProps={text}
        defaultValue={value === undefined ? undefined : String(value)}
        editable={false}
        tabIndex={-1}
        allowFontScaling={false}
        accessibilityLabel={props.accessibilityLabel}
        testID={props.testId}
        style={[
          textStyle({ variant, weight, color }, theme),
          { textAlign: textAlign === 'justify' ? 'left' : textAlign, opacity: props.opac, padding: 0 },
        ]}
      />
    );
  },
);
