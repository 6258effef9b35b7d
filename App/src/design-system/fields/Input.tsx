import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, type TextStyle, View } from 'react-native';
import { useHardwareBack } from '@/core/react/focus';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { space } from '@/design-system/theme/spacing';
import { fontFamily } from '@/design-system/theme/textStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  AutoCapitalize,
  InputSize,
  InputVariant,
  KeyboardAppearance,
  TextColour,
} from '@/design-system/theme/vocabulary';

export interface InputProps {
  value?: string;
  /** Makes the text that is shown and reported out of a typed or pasted one: grouped digits, say. */
  format?: (text: string) => string;
  type?: InputVariant;
  fontSize?: InputSize;
  /** False: no surface of its own, for a field inside another frame. Prefix and suffix are drawn there only. */
  isStyled?: boolean;
  /** A border around a field that has no surface of its own. */
  isBorder?: boolean;
  isDisabled?: boolean;
  placeholder?: string;
  placeholderColor?: TextColour;
  prefix?: string;
  /** Follows the text, as a unit does. */
  suffix?: string;
  maxLength?: number;
  removeInputBoxHeight?: boolean;
  multiline?: boolean;
  numberOfLines?: number;
  textAlign?: TextInputProps['textAlign'];
  paddingHorizontal?: number;
  autoFocus?: boolean;
  autoCapitalize?: AutoCapitalize;
  keyboardAppearance?: KeyboardAppearance;
  isBlurOnBackHandler?: boolean;
  /** Without it the field only shows its text, as where digits are typed on a pad of the app. */
  onChange?: (text: string) => void;
  onFocus?: (text: string) => void;
  onBlur?: (text: string) => void;
}

const fontSizes = { xs: 14, sm: 16, md: 20, lg: 24, xl: 32 };
const keyboards = { number: 'decimal', pattern: 'numeric', email: 'email' } as const;
const HEIGHT = space(14);

/**
 * The text to show. It is the owner's, except where the owner never answers what is typed, as in a layout that
 * only brings a first value.
 */
function useShownText(value = '') {
  const [first] = useState(value);
  const [answers, setAnswers] = useState(false);
  const [typed, setTyped] = useState(value);
  if (value !== first && !answers) setAnswers(true);
  return [answers ? value : typed, setTyped] as const;
}

/** The hardware back key takes the focus from the field, and goes on to do what else it does. */
function BackKey({ field }: { field: RefObject<TextInput | null> }) {
  useHardwareBack(() => {
    field.current?.blur();
    return false;
  });
  return null;
}

/** Lies over the field and follows its text by an invisible copy of that. */
const Unit = ({
  text,
  suffix,
  font,
  color,
}: Record<'text' | 'suffix' | 'color', string> & { font: TextStyle }) => (
  <View
    style={[StyleSheet.absoluteFill, { flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' }]}
  >
    <Text style={[font, { opacity: 0 }]}>{text}</Text>
    <Text style={[font, { color, marginLeft: space(2) }]}>{suffix}</Text>
  </View>
);

/** The plain text field. */
export const Input = widget<InputProps>('Input', {}, ({ value, format, isStyled = true, ...props }) => {
  const { type, isDisabled = false, prefix, suffix, multiline, numberOfLines = 1 } = props;
  const [text, setText] = useShownText(value);
  const [isFocused, setFocused] = useState(false);
  const field = useRef<TextInput>(null);

  const { tokens, text: colours, theme } = useTheme();
  const pale = own(colours, props.placeholderColor) ?? colours.grey01;
  const font: TextStyle = {
    fontFamily: fontFamily(text ? 800 : 400),
    fontSize: own(fontSizes, props.fontSize) ?? fontSizes.sm,
    color: isDisabled ? pale : colours.white,
  };
  const change = (typed: string) => {
    const next = format ? format(typed) : typed;
    setText(next);
    if (next !== text) props.onChange?.(next);
  };
  return (
    <View
      style={[
        { flexDirection: 'row', alignItems: 'center', width: '100%', paddingHorizontal: space(4) },
        isStyled && { backgroundColor: tokens['brand04.01'] },
        (isStyled || props.isBorder) && {
          borderRadius: radii.md,
          borderWidth: 1,
          borderColor: tokens[isFocused ? 'brand02.01' : 'brand04.02'],
        },
      ]}
    >
      {props.isBlurOnBackHandler && <BackKey field={field} />}
      {!isStyled && !!prefix && <Text style={[font, { marginRight: space(1) }]}>{prefix}</Text>}
      <View style={{ flex: 1 }}>
        <TextInput
          ref={field}
          allowFontScaling={false}
          accessibilityLabel={props.accessibilityLabel ?? props.placeholder}
          testID={props.testId}
          value={text}
          onChangeText={change}
          onFocus={() => {
            setFocused(true);
            props.onFocus?.(text);
          }}
          onBlur={() => {
            setFocused(false);
            props.onBlur?.(text);
          }}
          inputMode={own(keyboards, type) ?? 'text'}
          secureTextEntry={type === 'password'}
          readOnly={isDisabled || !props.onChange}
          placeholder={props.placeholder}
          placeholderTextColor={pale}
          selectionColor={tokens['brand02.01']}
          maxLength={props.maxLength}
          multiline={multiline}
          numberOfLines={multiline ? numberOfLines : undefined}
          textAlignVertical={multiline ? 'top' : 'center'}
          autoFocus={props.autoFocus}
          autoCapitalize={props.autoCapitalize ?? 'none'}
          keyboardAppearance={props.keyboardAppearance ?? theme}
          style={[
            font,
            {
              width: '100%',
              height: props.removeInputBoxHeight ? undefined : HEIGHT * (multiline ? numberOfLines : 1),
              padding: 0,
              paddingVertical: multiline ? space(4) : 0,
              paddingHorizontal: props.paddingHorizontal,
              textAlign: props.textAlign,
              // the border tells the focus
              outlineStyle: 'solid',
              outlineWidth: 0,
            },
          ]}
        />
        {!isStyled && !!suffix && !!text && <Unit text={text} suffix={suffix} font={font} color={pale} />}
      </View>
    </View>
  );
});
