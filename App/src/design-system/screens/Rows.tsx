import { type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { watchNear } from '@/core/platform/nearScreen';

/** Rows that come and go together. */
const GROUP = 10;

/** The rows of a long list, whoever scrolls it. Those far from the screen do not exist: only their room does. */
export function Rows({ children: rows }: { children: readonly ReactElement[] }) {
  const [usual, setUsual] = useState(80);
  return Array.from({ length: Math.ceil(rows.length / GROUP) }, (_, i) => {
    const part = rows.slice(i * GROUP, (i + 1) * GROUP);
    return (
      <Group
        // biome-ignore lint/suspicious/noArrayIndexKey: a group is a place in the list
        key={i}
        isFirst={i === 0}
        room={part.length * usual}
        onHeight={(height) => i === 0 && setUsual(height / part.length)}
      >
        {part}
      </Group>
    );
  });
}

interface GroupProps {
  isFirst: boolean;
  /** Its height as long as nobody has seen it. */
  room: number;
  onHeight: (height: number) => void;
  children: ReactNode;
}

function Group({ isFirst, room, onHeight, children }: GroupProps) {
  const ref = useRef<View>(null);
  const [isNear, setNear] = useState(isFirst);
  const [height, setHeight] = useState<number>();
  useEffect(() => watchNear(ref.current!, setNear), []);
  return (
    <View
      ref={ref}
      style={isNear ? undefined : { height: height ?? room }}
      onLayout={({ nativeEvent: { layout } }) => {
        if (!isNear || !layout.height) return;
        setHeight(layout.height);
        onHeight(layout.height);
      }}
    >
      {isNear && children}
    </View>
  );
}
