import { widget } from '@/design-system/frame/widget';
import { Input } from './Input';

export interface InputTextProps {
  value?: string;
  placeholder?: string;
  maxLength?: number;
  onChange?: (text: string) => void;
}

/** A field for one line of text. */
export const InputText = widget<InputTextProps>(
  'InputText',
  {},
  ({ value, placeholder, maxLength, ...props }) => (
    <Input
      value={value}
      placeholder={placeholder}
      maxLength={maxLength}
      onChange={props.onChange}
      fontSize="lg"
      accessibilityLabel={props.accessibilityLabel}
      testId={props.testId}
    />
  ),
);
