/*
 * Arranges facts in a grid of two columns, each an icon with a text. Row places two facts around
 * an upright line, and a second Line lies between the rows. The opacities are chosen so that the
 * lines are strongest where they meet and fade towards the edges of the card. With a single row
 * there is no crossing, and the upright line just fades downwards.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Gradient } from '@/design-system/basics/Gradient';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, IconName } from '@/design-system/theme/vocabulary';

export interface FundDescriptionCardProps {
  leftTopIcon: IconName;
  leftTopText: string;
  rightTopIcon: IconName;
  rightTopText: string;
  /** The lower row is needed unless `numberOfRow` is 1. */
  leftBottomIcon?: IconName;
  leftBottomText?: string;
  rightBottomIcon?: IconName;
  rightBottomText?: string;
  /**
   * Two by default. Any number other than 2 leaves the lower row out, even if its texts are given.
   */
  numberOfRow?: number;
  backgroundColor?: CardColour;
}

/** Two or four facts about a fund, separated by lines that fade towards their ends. */
export const FundDescriptionCard = widget<FundDescriptionCardProps>(
  'FundDescriptionCard',
  {
    required: ['leftTopIcon', 'leftTopText', 'rightTopIcon', 'rightTopText'],
    kinds: { numberOfRow: 'number' },
  },
  ({ numberOfRow = 2, backgroundColor, ...facts }) => {
    // One lower text is enough for the row. Icons don't count: two lower icons without a text give
    // a card with one row.
    const hasBottom = numberOfRow === 2 && Boolean(facts.leftBottomText || facts.rightBottomText);
    return (
      <Card color={backgroundColor ?? 'black02'} py="sm" px="xsm">
        <Row isFadingDown={!hasBottom}>
          <Fact icon={facts.leftTopIcon} text={facts.leftTopText} />
          <Fact icon={facts.rightTopIcon} text={facts.rightTopText} />
        </Row>
        {hasBottom && (
          <>
            <Line isAcross stops={[0, 100, 0]} />
            <Row isFadingDown>
              <Fact icon={facts.leftBottomIcon} text={facts.leftBottomText} />
              <Fact icon={facts.rightBottomIcon} text={facts.rightBottomText} />
            </Row>
          </>
        )}
      </Card>
    );
  },
);

/**
 * With two rows, the upper line runs from 0 to 100 percent and the lower one from 100 to 0, so
 * they join at full strength in the middle.
 */
const Row = ({
  children: [left, right],
  isFadingDown,
}: {
  /**
   * Must be two elements, as they are taken apart by position. A single child is no array, and a
   * third would not be drawn.
   */
  children: ReactNode[];
  isFadingDown?: boolean;
}) => (
  <View style={{ flexDirection: 'row' }}>
    {left}
    <Line stops={isFadingDown ? [100, 0] : [0, 100]} />
    {right}
  </View>
);

/**
 * Both facts of a row take an equal share of the width, so the upright lines of the two rows stay
 * aligned even if a fact is empty.
 */
const Fact = ({ icon, text = '' }: { icon?: IconName; text?: string }) => (
  <View style={{ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 }}>
    {!!icon && <Icon name={icon} size="md" />}
    <Text variant="label2" weight={700} flexShrink={1}>
      {text}
    </Text>
  </View>
);

interface LineProps {
  isAcross?: boolean;
  /** Opacity of the line from its start to its end, in percent. */
  stops: readonly number[];
}

/**
 * Sets only the thickness of one pixel. The upright line gets its length by being stretched to the
 * height of its row, so the row must not align its items otherwise.
 */
function Line({ isAcross, stops }: LineProps) {
  const colour = useTheme().tokens['brand04.03'];
  return (
    <View style={isAcross ? { height: 1 } : { width: 1 }}>
      <Gradient
        colours={stops.map((stop) => fade(colour, stop))}
        start={{ x: 0, y: 0 }}
        end={isAcross ? { x: 1, y: 0 } : { x: 0, y: 1 }}
      />
    </View>
  );
}
