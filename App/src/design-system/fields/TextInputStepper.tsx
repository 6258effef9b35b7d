import { widget } from '@/design-system/frame/widget';
import type { TextInputVariant } from '@/design-system/theme/vocabulary';
import { Controls, type Place } from './Controls';
import { HeadedInput, type HeadedInputProps } from './HeadedInput';
import { STEP, StepButton, type Stepping } from './StepButton';
import { TextInputWithIncrement } from './TextInputWithIncrement';

export interface TextInputStepperProps extends Omit<HeadedInputProps, 'variant'>, Stepping, Place {
  /** "secondary" has both buttons at the end of the field. */
  variant?: TextInputVariant | 'secondary';
  /** Otherwise only the border tells of an error. */
  shouldShowErrorText?: boolean;
}

/** A field for a number between two buttons that ask for a step down or up. Its owner changes the value. */
export const TextInputStepper = widget<TextInputStepperProps>(
  'TextInputStepper',
  {},
  ({ variant, hasDecrement = true, hasIncrement = true, shouldShowErrorText = false, ...props }) => {
    if (variant === 'secondary')
      return <TextInputWithIncrement {...props} {...{ hasDecrement, hasIncrement }} />;
    const { top, right, bottom, left, decrementDisabled, incrementDisabled, ...rest } = props;
    const { onDecrement, onIncrement, ...input } = rest;
    const place = { top, right, bottom, left };
    return (
      <HeadedInput
        mx="10b"
        variant={variant}
        {...input}
        isErrorShown={shouldShowErrorText}
        before={
          hasDecrement && (
            <Controls side="left" {...place}>
              <StepButton sign="-" isDisabled={decrementDisabled} onClick={() => onDecrement?.(STEP)} />
            </Controls>
          )
        }
        after={
          hasIncrement && (
            <Controls side="right" {...place}>
              <StepButton sign="+" isDisabled={incrementDisabled} onClick={() => onIncrement?.(STEP)} />
            </Controls>
          )
        }
      />
    );
  },
);
