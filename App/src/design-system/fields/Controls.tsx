import type { ReactNode } from 'react';
import { View } from 'react-native';
import { styleValue } from '@/design-system/theme/layoutStyle';

/** Distances from the frame of the field. Without `top` and `bottom` controls stand in its middle. */
export interface Place {
  top?: string;
  right?: string;
  bottom?: string;
  left?: string;
}

interface ControlsProps extends Place {
  side: 'left' | 'right';
  children: ReactNode;
}

/** Holds buttons or icons at one end of a field, inside its frame. */
export const Controls = ({ side, top, right = '10px', bottom, left = '10px', children }: ControlsProps) => (
  <View
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: top ? 'flex-start' : bottom ? 'flex-end' : 'center',
      marginTop: styleValue(top),
      marginBottom: styleValue(bottom),
      marginLeft: side === 'left' ? styleValue(left) : 0,
      marginRight: side === 'right' ? styleValue(right) : 0,
    }}
  >
    {children}
  </View>
);
