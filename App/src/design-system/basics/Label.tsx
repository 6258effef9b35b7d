import { Text, type TextProps, type TextStyle } from 'react-native';
import { fontOf } from '@/design-system/theme/textStyle';

export interface LabelProps extends TextProps {
  size: TextStyle;
  weight?: unknown;
  color: string;
}

/** The text on a control or badge: a single line, in the colour value that the control gives it. */
export const Label = ({ size, weight, color, style, ...props }: LabelProps) => (
  <Text
    allowFontScaling={false}
    numberOfLines={1}
    ellipsizeMode="tail"
    {...props}
    style={[{ ...size, ...fontOf(weight), color, flexShrink: 1 }, style]}
  />
);
