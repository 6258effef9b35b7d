import { useState } from 'react';
import { View } from 'react-native';
import { radii } from '@/design-system/theme/sizes';
import { useTheme } from '@/design-system/theme/useTheme';
import { Field, type FieldProps } from './Field';
import { FieldError } from './FieldError';

export interface InputProps extends FieldProps {
  /** False: no surface of its own, for a field inside another frame. */
  isStyled?: boolean;
  /** A border around a field that has no surface of its own. */
  isBorder?: boolean;
  /** What is wrong with the text. Who tells that, if only by an empty text, also answers what is typed. */
  errorMessage?: string;
}

/** A field with its surface, and under it what is wrong with its text. */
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
          isOwned={props.isOwned || errorMessage !== undefined}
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
