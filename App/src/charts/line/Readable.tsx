import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { momentText, priceText } from '@/charts/model/texts';
import { adjustable } from '@/design-system/fields/adjustable';
import type { Size } from './corners';
import { describeChart, type Told } from './describeChart';
import type { useCursor } from './useCursor';

interface ReadableProps
  extends Told,
    Pick<ReturnType<typeof useCursor>, 'press' | 'mouse' | 'read' | 'leave'> {
  size: Size;
  children: ReactNode;
}

/** The area of a chart where a finger, a mouse, the arrow keys or a screen reader can read its prices. */
export function Readable({ press, mouse, read, leave, size, children, ...told }: ReadableProps) {
  const { look, hasClock } = told;
  const points = told.lines[0]?.points ?? [];
  const last = Math.max(0, points.length - 1);
  const [asked, ask] = useState({ points, at: last });
  const now = asked.points === points ? asked.at : last;
  const point = points[now];
  return (
    <GestureDetector gesture={press} touchAction="pan-y">
      <View
        {...mouse}
        {...adjustable({
          label: describeChart(told),
          min: 0,
          max: last,
          now,
          text: point && `${priceText(point.price, look)} on ${momentText(point.time, hasClock)}`,
          step: 1,
          next: 'ArrowUp',
          onValue: (next) => {
            ask({ points, at: next });
            read(next);
          },
        })}
        onBlur={leave}
        style={size}
      >
        {children}
      </View>
    </GestureDetector>
  );
}
