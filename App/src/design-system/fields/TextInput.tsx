/*
 * Puts a `Field` into a coloured frame, with a label above, notes below, and icons, a switch and
 * the owner's own controls beside it. The text and its change handler come from `useStoredText`,
 * the error from the store or from the props. Error, focus and the disabled state together decide
 * the look of the frame, and the error is also handed to the label and the field. The parts are
 * given the same props object, on top of which this component sets the values that it works out
 * itself.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { own } from '@/core/records';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  IconName,
  InputSize,
  InputVariant,
  Size,
  TextInputVariant,
} from '@/design-system/theme/vocabulary';
import { Field, type FieldProps } from './Field';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';
import { FieldNotes, type FieldNotesProps } from './FieldNotes';
import { FieldSwitch, type FieldSwitchProps } from './FieldSwitch';
import { useStoredText } from './useStoredText';

/**
 * The omitted names are set or redefined here: `type` comes from `inputType`, `fontSize` from
 * `size` and `isGrouped` from `isLocalisedInput`. `onFocus` and `onBlur` are declared anew without
 * arguments, as the frame listens to both first and then calls them.
 */
export interface TextInputProps
  extends Omit<FieldProps, 'type' | 'fontSize' | 'isGrouped' | 'onFocus' | 'onBlur'>,
    FieldLabelProps,
    FieldSwitchProps,
    FieldNotesProps {
  /** A store path: the text there is shown instead of `value`. */
  stateKey?: string;
  errorMessage?: string;
  /** A store path: the error message there is shown instead of `errorMessage`. */
  errorMessageStateKey?: string;
  /** Only turns the border red, for a field whose error message stands elsewhere. */
  isInvalid?: boolean;
  variant?: TextInputVariant;
  inputType?: InputVariant;
  size?: InputSize;
  /** An amount, with its digits grouped. */
  isLocalisedInput?: boolean;
  icon?: IconName;
  iconSize?: Size;
  rightIconProps?: IconProps;
  onRightIconClick?: () => unknown;
  onFocus?: () => unknown;
  onBlur?: () => unknown;
  /** The user has pressed Enter. */
  onSubmit?: () => unknown;
  /** Gets the text when it has not changed for `debounceTime` milliseconds. */
  debouncedCallback?: (text: string) => void;
  debounceTime?: number;
  /**
   * A corner that is given overrides the common `radii.md`; one that is left out keeps it.
   */
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  borderBottomLeftRadius?: number;
  borderBottomRightRadius?: number;
  inputAccessLabel?: string;
  /** Controls inside the frame, before and after the text. */
  before?: ReactNode;
  /**
   * Stands last in the row, behind the right icon and the switch.
   */
  after?: ReactNode;
}

/** Colours of the frame: border, then background. */
const frames = {
  primary: {
    idle: ['brand04.01', 'brand05.08'],
    focused: ['brand05.09', 'brand05.08'],
    disabled: ['brand04.01', 'brand05.08'],
  },
  wallet: {
    idle: ['brand04.07', 'brand05.08'],
    focused: ['brand04.03', 'brand04.02'],
    disabled: ['brand04.01', 'brand05.08'],
  },
} as const;

/** A field with a title, in a frame that has room for icons and a switch, and notes below. */
export const TextInput = widget<TextInputProps>(
  'TextInput',
  { fetched: { value: 'text' } },
  ({ variant = 'primary', size = 'lg', inputType = 'text', ...props }) => {
    // `variant`, `size` and `inputType` are already taken out of `props`, so spreading it does not
    // carry them to the parts under these names.
    const { title, placeholder, isDisabled, icon, rightIconProps } = props;
    // Both are set on the field after `{...props}`, so they win over the `value` and `onChange` of
    // the owner. In the other order a stored text would not be shown.
    const { text, change } = useStoredText(props);
    const error = useLive(props.errorMessageStateKey, props.errorMessage);
    const [isFocused, setFocused] = useState(false);
    const { tokens } = useTheme();
    // Focus wins over disabled, and disabled over idle. A variant without an entry in `frames`
    // gives undefined: the field then has no background, and a border only if there is an error.
    const frame = own(frames, variant)?.[isFocused ? 'focused' : isDisabled ? 'disabled' : 'idle'];
    // An error changes the border but not the background. A focused `wallet` field with an error,
    // for example, has a `functions.error` border around `brand04.02`.
    const border = error || props.isInvalid ? 'functions.error' : frame?.[0];
    return (
      <View>
        <FieldLabel {...props} error={error} />
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            overflow: 'hidden',
            borderRadius: radii.md,
            borderTopLeftRadius: props.borderTopLeftRadius,
            borderTopRightRadius: props.borderTopRightRadius,
            borderBottomLeftRadius: props.borderBottomLeftRadius,
            borderBottomRightRadius: props.borderBottomRightRadius,
            borderWidth: border && 1,
            borderColor: border && tokens[border],
            backgroundColor: frame && tokens[frame[1]],
          }}
        >
          {props.before}
          {!!icon && (
            <View style={{ marginLeft: space(4) }}>
              <Icon name={icon} size={props.iconSize} />
            </View>
          )}
          <Field
            {...props}
            value={text}
            type={inputType}
            fontSize={size}
            isGrouped={props.isLocalisedInput}
            isOwned={props.isOwned || !!props.stateKey}
            isInvalid={!!error || props.isInvalid}
            accessibilityLabel={props.inputAccessLabel ?? (title || placeholder)}
            onChange={change}
            onFocus={() => {
              // This handler and the one for blur must stand after the spread of `props`.
              // Otherwise the owner's handlers would replace them, and the frame would not react
              // to focus.
              setFocused(true);
              props.onFocus?.();
            }}
            onBlur={() => {
              // Set before the owner is called, so the frame returns to its idle look even if that
              // handler throws.
              setFocused(false);
              props.onBlur?.();
            }}
          />
          {rightIconProps && (
            <View style={{ marginRight: space(4) }}>
              <Icon
                {...rightIconProps}
                onClick={props.onRightIconClick && (() => props.onRightIconClick?.())}
              />
            </View>
          )}
          <FieldSwitch {...props} />
          {props.after}
        </View>
        <FieldNotes {...props} />
      </View>
    );
  },
);
