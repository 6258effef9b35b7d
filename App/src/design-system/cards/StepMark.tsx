import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Gradient } from '@/design-system/basics/Gradient';

export interface StepLineProps {
  /** From top to bottom. */
  colours: readonly [string, string];
  /** Where the first colour ends, from 0 to 1. */
  fadesFrom?: number;
  width?: number;
  isDashed?: boolean;
}

export interface StepMarkProps {
  /** Height of the line of text beside the mark. */
  height: number;
  width: number;
  children: ReactNode;
  /** The line to the next step; the last step has none. */
  line?: StepLineProps;
  /**
   * Pixels between a mark and the edge of its line of text. The line is longer by this at both ends, so that it touches
   * the marks.
   */
  reach?: number;
}

/** The mark of a step in a column of steps. The line below it is as long as the step is high. */
export const StepMark = ({ height, width, children, line, reach = 0 }: StepMarkProps) => (
  <View style={{ width, alignItems: 'center' }}>
    <View style={{ height, justifyContent: 'center' }}>{children}</View>
    {line && (
      <View style={{ flex: 1, width: line.width ?? 1, marginVertical: -reach }}>
        {line.isDashed ? (
          <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
            <Line
              x1="50%"
              y1="0"
              x2="50%"
              y2="100%"
              stroke={line.colours[0]}
              strokeWidth={2}
              strokeDasharray="3 3"
            />
          </Svg>
        ) : (
          <Gradient colours={line.colours} locations={[line.fadesFrom ?? 0, 1]} />
        )}
      </View>
    )}
  </View>
);
