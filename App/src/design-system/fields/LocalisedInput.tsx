import { widget } from '@/design-system/frame/widget';
import { FramedField, type InputProps } from './FramedField';

/** The field for an amount: digits, grouped as they are typed, and as many decimals as `precision` allows. */
export const LocalisedInput = widget<InputProps>('LocalisedInput', {}, (props) => (
  <FramedField fontSize="lg" {...props} isGrouped />
));
