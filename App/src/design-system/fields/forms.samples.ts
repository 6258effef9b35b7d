import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { FormattedTextInput } from './FormattedTextInput';
import { SIPDateInput } from './SIPDateInput';
import { TextInputDropdown } from './TextInputDropdown';
import { TextInputStepper } from './TextInputStepper';
import { TextInputWithIncrement } from './TextInputWithIncrement';

const onChange = () => {};

export const samples: Samples = {
  title: 'Fields of forms',
  about: 'Screens place them, and keep what is typed.',
  nodes: [
    named(
      'A number, and steps of it',
      fromCode(TextInputStepper, { title: 'Every month', value: '5000', prefix: '₹', onChange }),
      fromCode(TextInputStepper, {
        title: 'Every month',
        value: '50',
        prefix: '₹',
        decrementDisabled: true,
        error: 'The fund takes ₹500 or more',
        shouldShowErrorText: true,
        onChange,
      }),
      fromCode(TextInputWithIncrement, { title: 'Lots', value: '12', incrementDisabled: true, onChange }),
    ),
    named(
      'With further choices',
      fromCode(TextInputDropdown, { title: 'Amount', value: '25000', prefix: '₹', onChange }),
    ),
    named(
      'The day of an instalment',
      fromCode(SIPDateInput, { defaultValue: 5 }),
      fromCode(SIPDateInput, { label: 'To be confirmed', showConfirmButton: true, buttonTitle: 'Confirm' }),
    ),
    named(
      'A code in groups',
      fromCode(FormattedTextInput, { maxLength: 12, spacing: 'four', value: '12345678', onChange }),
      fromCode(FormattedTextInput, { maxLength: 10, placeholder: 'ABCDE1234F', onChange }),
    ),
  ],
};
