import { Card, type CardProps } from '@/design-system/basics/Card';
import { Text, type TextProps } from '@/design-system/basics/Text';
import type { MarginKey } from '@/design-system/theme/vocabulary';
import { FieldError } from './FieldError';
import { TextInput, type TextInputProps } from './TextInput';

export interface HeadedInputProps extends Omit<TextInputProps, 'errorMessage' | 'errorMessageStateKey'> {
  titleTextProps?: TextProps;
  error?: string;
  errorTextProps?: TextProps;
  wrapperProps?: CardProps;
}

interface OwnProps extends HeadedInputProps {
  /** Between the field and the edges of the screen. */
  mx: MarginKey;
  isErrorShown?: boolean;
}

/** A field for a number on a page without side paddings, under a heading of its own. */
export function HeadedInput({ title, error = '', mx, isErrorShown = true, ...props }: OwnProps) {
  const { titleTextProps, errorTextProps, wrapperProps, ...input } = props;
  const isInvalid = error.trim() !== '';
  return (
    <>
      {!!title?.trim() && (
        <Card mx="10b">
          <Text weight={700} variant="label1" color="grey01_black04" mb="2b" {...titleTextProps}>
            {title}
          </Text>
        </Card>
      )}
      <Card mx={mx} {...wrapperProps}>
        <TextInput
          inputType="number"
          maxLength={10}
          inputAccessLabel={title}
          {...input}
          isInvalid={isInvalid}
        />
      </Card>
      {isInvalid && isErrorShown && (
        <Card mx="10b">
          <FieldError mt="4b" {...errorTextProps}>
            {error}
          </FieldError>
        </Card>
      )}
    </>
  );
}
