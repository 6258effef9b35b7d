import { Spoken } from '@/design-system/basics/Spoken';
import { Text, type TextProps } from '@/design-system/basics/Text';

interface FieldErrorProps extends TextProps {
  children?: string;
}

/** The error message below a field. */
export const FieldError = ({ children = '', ...look }: FieldErrorProps) => (
  <Spoken words={children} isAlert>
    <Text variant="label2" weight={700} color="error" mt="1b" {...look}>
      {children}
    </Text>
  </Spoken>
);
