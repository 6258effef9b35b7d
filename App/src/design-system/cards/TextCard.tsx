/*
 * Shows the child at `currentIndex` on the left and a row of dots on the right, one of them in
 * another shade to mark the place. It keeps no state: a press on a dot only reports an index, and
 * the card changes when the caller passes a new `currentIndex`.
 */
import { Children } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Touchable } from '@/design-system/basics/Touchable';
import { widget } from '@/design-system/frame/widget';
import { themes } from '@/design-system/theme/theme';

export interface TextCardProps {
  /**
   * Past the last child, the text is empty and no dot is marked.
   */
  currentIndex?: number;
  onDotClick?: (index: number) => unknown;
}

/** Shows one of its children at a time, and a dot for each of them. */
export const TextCard = widget<TextCardProps>(
  'TextCard',
  { required: ['children'] },
  ({ children, currentIndex = 0, onDotClick }) => {
    // `toArray` drops null and booleans, so a child that a condition switches off gets no dot and
    // takes no index: of three children with the first one false, index 0 is the second.
    const lines = Children.toArray(children);
    // the card is bright in both themes
    const { black1, black07 } = themes.dark.card;
    return (
      <Card
        color="purple_secondary06"
        radius="md"
        hasTopRadius={false}
        p="xs"
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
      >
        <View style={{ flexShrink: 1 }}>{lines[currentIndex]}</View>
        <View style={{ flexDirection: 'row', gap: 4 }}>
          {lines.map((_, i) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: each dot belongs to a place
              key={i}
              accessibilityLabel={`${i + 1} of ${lines.length}`}
              hitSlop={8}
              onClick={onDotClick && (() => onDotClick(i))}
            >
              <View
                style={{
                  width: 10,
                  height: 10,
                  borderRadius: 5,
                  backgroundColor: i === currentIndex ? black1 : black07,
                }}
              />
            </Touchable>
          ))}
        </View>
      </Card>
    );
  },
);
