import { type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { watchNear } from '@/core/platform/nearScreen';

/** How many rows are added and removed together. */
const GROUP = 10;

/** The rows of a long list. Rows far from the screen are replaced by an empty space of the same height. */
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
  /** Gets the height of a row. */
  onUsual: (height: number) => void;
}

/**
 * A hook of its own, because a view keeps its first callbacks, and with them every variable around them. Inside `Group`
 * those would hold the whole list of that time in memory.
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
  /** The height of a row, used until the rows of this group have been measured. */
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
