import { Text, type TextProps } from '@/design-system/basics/Text';
import { FieldAlert } from './FieldAlert';

interface FieldErrorProps extends TextProps {
  children?: string;
}

/** The error message below a field. */
export const FieldError = ({ children = '', ...look }: FieldErrorProps) => (
  <FieldAlert error={children}>
    <Text variant="label2" weight={700} color="error" mt="1b" {...look}>
      {children}
    </Text>
  </FieldAlert>
);
