import { View } from 'react-native';
import { Text, type TextProps } from '@/design-system/basics/Text';

interface FieldErrorProps extends TextProps {
  children?: string;
}

/** What is wrong with the text of a field, under it. */
export const FieldError = ({ children = '', ...look }: FieldErrorProps) => (
  <View aria-live="polite">
    <Text variant="label2" weight={700} color="error" mt="1b" {...look}>
      {children}
    </Text>
  </View>
);
