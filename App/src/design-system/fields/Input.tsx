import { widget } from '@/design-system/frame/widget';
import { FramedField, type InputProps } from './FramedField';

/** The plain text field. */
export const Input = widget<InputProps>('Input', {}, (props) => <FramedField {...props} />);
