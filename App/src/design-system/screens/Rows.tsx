import { type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { watchNear } from '@/core/platform/nearScreen';

/** Rows that come and go together. */
const GROUP = 10;

/** The rows of a long list, whoever scrolls it. Those far from the screen do not exist: only their room does. */
export function Rows({ children: rows }: { children: readonly ReactElement[] }) {
  const [usual, setUsual] = useState(80);
  return Array.from({ length: Math.ceil(rows.length / GROUP) }, (_, i) => {
    const part = rows.slice(i * GROUP, (i + 1) * GROUP);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a group is a place in the list
      <Group key={i} isFirst={i === 0} count={part.length} usual={usual} onUsual={setUsual}>
        {part}
      </Group>
    );
  });
}

interface Measured {
  isFirst: boolean;
  count: number;
  /** Tells how high a row is. */
  onUsual: (height: number) => void;
}

/**
 * By itself, because what a view is told when it begins is kept as long as the view, with all that is known there:
 * inside the group that would be the whole list as it was then.
 */
function useRoom({ isFirst, count, onUsual }: Measured) {
  const ref = useRef<View>(null);
  const [isNear, setNear] = useState(isFirst);
  const [height, setHeight] = useState<number>();
  useEffect(() => watchNear(ref.current!, setNear), []);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!isNear || !layout.height) return;
    setHeight(layout.height);
    if (isFirst) onUsual(layout.height / count);
  };
  return { ref, isNear, height, measure };
}

interface GroupProps extends Measured {
  /** The height of a row, as long as nobody has seen these. */
  usual: number;
  children: ReactNode;
}

function Group({ usual, children, isFirst, count, onUsual }: GroupProps) {
  const { ref, isNear, height = count * usual, measure } = useRoom({ isFirst, count, onUsual });
  return (
    <View ref={ref} style={isNear ? undefined : { height }} onLayout={measure}>
      {isNear && children}
    </View>
  );
}
