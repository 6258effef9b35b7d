import { View } from 'react-native';
import { Text, type TextProps } from '@/design-system/basics/Text';

interface FieldErrorProps extends TextProps {
  children?: string;
}

/** The error message below a field. */
export const FieldError = ({ children = '', ...look }: FieldErrorProps) => (
  <View aria-live="polite">
    <Text variant="label2" weight={700} color="error" mt="1b" {...look}>
      {children}
    </Text>
  </View>
);
