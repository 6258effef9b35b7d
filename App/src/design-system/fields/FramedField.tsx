import { useState } from 'react';
import { View } from 'react-native';
import { radii } from '@/design-system/theme/sizes';
import { useTheme } from '@/design-system/theme/useTheme';
import { Field, type FieldProps } from './Field';
import { FieldError } from './FieldError';

export interface InputProps extends FieldProps {
  /** False draws neither background nor border, for a field inside another frame. */
  isStyled?: boolean;
  /** Draws the border even if `isStyled` is false. */
  isBorder?: boolean;
  /** What is wrong with the text. */
  errorMessage?: string;
}

/** A field with a frame, and its error message below. */
export function FramedField({
  isStyled = true,
  isBorder,
  errorMessage,
  ...props
}: InputProps & { accessibilityLabel?: string; testId?: string }) {
  const [isFocused, setFocused] = useState(false);
  const { tokens } = useTheme();
  const border = errorMessage ? 'functions.error' : isFocused ? 'brand02.01' : 'brand04.02';
  return (
    <View style={{ width: '100%' }}>
      <View
        style={[
          { flexDirection: 'row' },
          isStyled && { backgroundColor: tokens['brand04.01'] },
          (isStyled || isBorder) && { borderRadius: radii.md, borderWidth: 1, borderColor: tokens[border] },
        ]}
      >
        <Field
          {...props}
          isInvalid={!!errorMessage}
          onFocus={(text) => {
            setFocused(true);
            props.onFocus?.(text);
          }}
          onBlur={(text) => {
            setFocused(false);
            props.onBlur?.(text);
          }}
        />
      </View>
      {errorMessage !== undefined && <FieldError>{errorMessage}</FieldError>}
    </View>
  );
}
