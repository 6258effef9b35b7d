/*
 * Ties the names that layout nodes carry as their type to the input widgets. Each entry is a
 * function, so a widget is looked up only when its entry is called.
 */
import { fragment } from '@/core/layout';
import { CodeInput } from './CodeInput';
import { DualToneText } from './DualToneText';
import { FooterCard } from './FooterCard';
import { InfoBox } from './InfoBox';
import { NumKeypad } from './NumKeypad';
import { PinInput } from './PinInput';
import { TextBox } from './TextBox';

export const inputs = fragment({
  components: {
    codeInput: () => CodeInput,
    dualToneText: () => DualToneText,
    footerCard: () => FooterCard,
    infoBox: () => InfoBox,
    numKeypad: () => NumKeypad,
    pinInput: () => PinInput,
    textBox: () => TextBox,
  },
});
