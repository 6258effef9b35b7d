import { Text, type TextProps, type TextStyle } from 'react-native';
import { fontOf } from '@/design-system/theme/textStyle';

export interface LabelProps extends TextProps {
  size: TextStyle;
  weight?: unknown;
  color: string;
}

/** The one line of text on a control or badge, in a colour that belongs to the look of the whole. */
export const Label = ({ size, weight, color, style, ...props }: LabelProps) => (
  <Text
    allowFontScaling={false}
    numberOfLines={1}
    ellipsizeMode="tail"
    {...props}
    style={[{ ...size, ...fontOf(weight), color, flexShrink: 1 }, style]}
  />
);
