import { widget } from '@/design-system/frame/widget';
import { Input } from './Input';
import { digitsIn } from './NumKeypad';

export interface InputTextProps {
  value?: string;
  placeholder?: string;
  maxLength?: number;
  onChange?: (text: string) => void;
  /** The text is a code from a message, typed on the keypad below. */
  isCode?: boolean;
}

/** A field for one line of text. */
export const InputText = widget<InputTextProps>(
  'InputText',
  {},
  ({ value, placeholder, maxLength, isCode, ...props }) => (
    <Input
      value={value}
      placeholder={placeholder}
      maxLength={maxLength}
      onChange={props.onChange}
      isCode={isCode}
      format={isCode ? (typed) => digitsIn(typed).slice(0, maxLength) : undefined}
      isOwned={isCode}
      fontSize="lg"
      accessibilityLabel={props.accessibilityLabel}
      testId={props.testId}
    />
  ),
);
