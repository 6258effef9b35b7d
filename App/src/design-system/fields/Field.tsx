import { type RefObject, useRef } from 'react';
import {
  StyleSheet,
  Text,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import type { Edit } from '@/core/money/typing';
import { useKeptCaret } from '@/core/platform/caret';
import { own } from '@/core/records';
import { space } from '@/design-system/theme/spacing';
import { fontOf } from '@/design-system/theme/textStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  AutoCapitalize,
  InputSize,
  KeyboardAppearance,
  TextColour,
} from '@/design-system/theme/vocabulary';
import { BackKey, LateFocus } from './fieldFocus';
import { type FieldTextProps, platformLength, useFieldText } from './useFieldText';

export interface FieldProps extends FieldTextProps {
  fontSize?: InputSize;
  /** From this number of characters on, the text gets smaller. */
  lengthToReduceFontSize?: number;
  reducedFontSize?: number;
  color?: TextColour;
  isDisabled?: boolean;
  placeholder?: string;
  placeholderColor?: TextColour;
  prefix?: string;
  /** A text behind the typed one, such as a unit. */
  suffix?: string;
  removeInputBoxHeight?: boolean;
  multiline?: boolean;
  /** The phone may correct the text. Without it, this holds for texts of several lines. */
  autoCorrect?: boolean;
  numberOfLines?: number;
  textAlign?: TextInputProps['textAlign'];
  paddingHorizontal?: number;
  autoFocus?: boolean;
  autoCapitalize?: AutoCapitalize;
  keyboardAppearance?: KeyboardAppearance;
  isBlurOnBackHandler?: boolean;
  onFocus?: (text: string) => void;
  onBlur?: (text: string) => void;
  /**
   * The text is a code from a message. The user types it on the app's own keypad, but can also paste it, and the system
   * may fill it in.
   */
  isCode?: boolean;
}

interface OwnProps extends FieldProps {
  isInvalid?: boolean;
  selectionColor?: string;
  onKeyPress?: TextInputProps['onKeyPress'];
  onSubmit?: () => unknown;
  ref?: RefObject<TextInput | null>;
  accessibilityLabel?: string;
  testId?: string;
  /** The font size in pixels, in place of `fontSize`. */
  textSize?: number;
  height?: number;
}

const fontSizes = { xs: 14, sm: 16, md: 20, lg: 24, xl: 32 };
// callers also use "pattern" for amounts, so its keyboard needs a decimal point
const keyboards = { number: 'decimal', pattern: 'decimal', digits: 'numeric', email: 'email' } as const;
const HEIGHT = space(14);

/**
 * The base of all text fields: the editable text with its prefix and suffix, but without a background. Without
 * `onChange` it only shows its text, for example when the user types digits on the app's own keypad.
 */
export function Field({ ref, ...props }: OwnProps) {
  const { type, isDisabled = false, prefix, suffix, multiline = false, numberOfLines = 1 } = props;
  const { autoCorrect = multiline } = props;
  const { text, change, settle } = useFieldText(props);
  const inner = useRef<TextInput>(null);
  const field = ref ?? inner;
  const keepCaret = useKeptCaret(field, text);

  const { tokens, text: colours, theme } = useTheme();
  const pale = own(colours, props.placeholderColor) ?? tokens['brand04.06'];
  const isLong = !!props.lengthToReduceFontSize && text.length >= props.lengthToReduceFontSize;
  const { textSize = own(fontSizes, props.fontSize) ?? fontSizes.sm, height = HEIGHT } = props;
  const font: TextStyle = {
    ...fontOf(text ? 800 : 400),
    fontSize: isLong ? (props.reducedFontSize ?? 16) : textSize,
    color: isDisabled ? colours.grey01_black04 : (own(colours, props.color) ?? colours.white),
  };
  // the padding belongs to the input, so that a press beside the text also focuses it
  const { paddingHorizontal: side = space(4) } = props;
  const isRight = props.textAlign === 'right';
  const start = prefix && !isRight ? 0 : side;

  return (
    <View style={styles.row}>
      {props.isBlurOnBackHandler && <BackKey field={field} />}
      {props.autoFocus && <LateFocus field={field} />}
      {!!prefix && !isRight && (
        <Text
          allowFontScaling={false}
          onPress={() => field.current?.focus()}
          style={[font, { paddingLeft: side, paddingRight: space(1) }, !text && { color: pale }]}
        >
          {prefix}
        </Text>
      )}
      <View style={styles.text}>
        <TextInput
          ref={field}
          allowFontScaling={false}
          accessibilityLabel={props.accessibilityLabel ?? props.placeholder}
          {...(props.isInvalid && { 'aria-invalid': true })}
          testID={props.testId}
          value={text}
          onChange={({ nativeEvent }: TextInputChangeEvent) => {
            keepCaret(nativeEvent);
            change(nativeEvent.text, editOf(nativeEvent));
          }}
          onKeyPress={props.onKeyPress}
          onSubmitEditing={props.onSubmit && (() => props.onSubmit?.())}
          onFocus={() => props.onFocus?.(text)}
          onBlur={() => {
            settle();
            props.onBlur?.(text);
          }}
          autoComplete={props.isCode ? 'one-time-code' : undefined}
          inputMode={props.isCode ? 'none' : props.isGrouped ? 'decimal' : (own(keyboards, type) ?? 'text')}
          secureTextEntry={type === 'password'}
          readOnly={isDisabled || !props.onChange}
          placeholder={props.placeholder}
          placeholderTextColor={pale}
          selectionColor={props.selectionColor ?? tokens['brand02.01']}
          maxLength={platformLength(props)}
          multiline={multiline}
          numberOfLines={multiline ? numberOfLines : undefined}
          textAlignVertical={multiline ? 'top' : 'center'}
          autoFocus={props.autoFocus}
          autoCapitalize={props.autoCapitalize ?? 'none'}
          // a phone would correct names and codes
          autoCorrect={autoCorrect}
          spellCheck={autoCorrect}
          keyboardAppearance={props.keyboardAppearance ?? theme}
          style={[
            font,
            styles.input,
            {
              height: height * (multiline ? numberOfLines : 1),
              paddingVertical: multiline ? space(4) : 0,
              paddingLeft: start,
              paddingRight: side,
              textAlign: props.textAlign,
            },
            props.removeInputBoxHeight && styles.low,
          ]}
        />
        {!!(isRight ? prefix : suffix && text) && (
          // an invisible copy of the text keeps prefix or suffix right beside it
          <View
            style={[
              StyleSheet.absoluteFill,
              styles.beside,
              { flexDirection: isRight ? 'row-reverse' : 'row', paddingLeft: start, paddingRight: side },
            ]}
          >
            <Text allowFontScaling={false} style={[font, { opacity: 0 }]}>
              {text || props.placeholder}
            </Text>
            <Text
              allowFontScaling={false}
              style={[font, { color: isRight ? font.color : pale, marginHorizontal: space(isRight ? 1 : 2) }]}
            >
              {isRight ? prefix : suffix}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * What a browser reports about a change. While a text is being composed, it reports the whole text as inserted, so that
 * is left out.
 */
function editOf(event: object): Edit {
  const { inputType = '', data }: Partial<InputEvent> = event;
  const isInserted = inputType.startsWith('insert') && inputType !== 'insertCompositionText';
  return { inserted: (isInserted && data) || undefined, isForward: inputType === 'deleteContentForward' };
}

const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, minWidth: 0 },
  // no outline, because the border of the frame already shows the focus
  input: { width: '100%', padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  beside: { alignItems: 'center', pointerEvents: 'none' },
  // as high as its text, and yet high enough for a finger
  low: { height: 'auto', paddingVertical: 11, marginVertical: -11 },
});
