import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { CheckBox } from './CheckBox';
import { CodeInput } from './CodeInput';
import { Input } from './Input';
import { InputText } from './InputText';
import { NumKeypad } from './NumKeypad';
import { PinInput } from './PinInput';
import { RadioInput } from './RadioInput';
import { SwitchButton } from './SwitchButton';
import { TogglePill } from './TogglePill';

export const fields = fragment({
  components: {
    checkBox: () => CheckBox,
    codeInput: () => CodeInput,
    input: () => Input,
    inputText: () => InputText,
    numKeypad: () => NumKeypad,
    pinInput: () => PinInput,
    radioInput: () => RadioInput,
    switchButton: () => SwitchButton,
    togglePill: () => TogglePill,
    ...later(
      () => import('./widgets'),
      [
        'buttonSwipe',
        'dateTimePicker',
        'dropdown',
        'inputRange',
        'localisedInput',
        'returnsCalculator',
        'searchInput',
        'switch',
        'switchGroupPills',
        'textInput',
        'userRatingCard',
      ],
    ),
  },
});
