import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg from 'react-native-svg';

export interface DrawingProps {
  /** What it shows; without a label it is decoration, which a screen reader passes over. */
  label?: string;
  width: number;
  height: number;
  viewBox: string;
  children: ReactNode;
  testId?: string;
}

/** A picture that is drawn by the app itself, in the colours of the theme. */
export const Drawing = ({ label, width, height, viewBox, children, testId }: DrawingProps) => (
  <View
    accessible={Boolean(label)}
    aria-hidden={!label}
    role={label ? 'img' : undefined}
    accessibilityLabel={label}
    testID={testId}
    style={{ width, height }}
  >
    <Svg width={width} height={height} viewBox={viewBox}>
      {children}
    </Svg>
  </View>
);
