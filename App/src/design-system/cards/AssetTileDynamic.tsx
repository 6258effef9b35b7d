/*
 * Draws a tile with an optional picture, a title and a description. The title goes through a
 * `Ticker`, which gets either the whole list or a single entry, and each entry is drawn by
 * `Title`, which puts the growth in place of the word "$variable". The description has two
 * possible places, of which exactly one is used.
 */
import { View } from 'react-native';
import { directionOf, trendColour } from '@/core/money/change';
import { Arrow } from '@/design-system/basics/Arrow';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { Ticker, type TickerProps } from '@/design-system/basics/Ticker';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, TextColour } from '@/design-system/theme/vocabulary';

interface TileTitle {
  /** The title. The word "$variable" in it is replaced by the growth. */
  title?: string;
  /**
   * Decides by its direction whether there is an arrow and a trend colour. If it is missing or
   * empty, the placeholder is dropped and the other words stay.
   */
  growthPercentage?: string;
  /**
   * Sets arrow and colour for a growth that is not zero; the text of the growth does not. Left
   * out, it counts as false, so the growth is shown as falling.
   */
  isPositive?: boolean;
}

export interface AssetTileDynamicProps extends Pick<TickerProps, 'delay' | 'transitionDuration'> {
  /** The address of a picture. */
  icon?: string;
  /** Without it there is no title, whatever the list says. */
  label?: string;
  /**
   * An empty text is allowed and means the default, `black01`. That is why it is resolved with
   * `||` and not `??`.
   */
  labelColor?: TextColour | '';
  titleList?: readonly TileTitle[];
  /** Shows the titles in turn. Only a tile with `isFullWidth` does this. */
  isTitleAnimation?: boolean;
  isFullWidth?: boolean;
  description?: string;
  descColor?: TextColour | '';
  color?: CardColour;
  /**
   * Gets the label of the tile, not the press event. Without a handler the card has no button role
   * either.
   */
  onClick?: (tile: { label?: string }) => unknown;
}

/** Introduces a kind of assets. */
export const AssetTileDynamic = widget<AssetTileDynamicProps>(
  'RNAssetTileDynamic',
  {},
  ({ icon, label, titleList = [], isFullWidth = false, color = 'lime_secondary05', onClick, ...props }) => {
    // Goes to the `Ticker` and to every `Title`, so that the entries are exactly as tall as the
    // ticker is told. Change both together.
    const height = isFullWidth ? 30 : 44;
    // Outside the animated full-width case only the first title is kept. An empty list becomes one
    // empty entry further down, whose title then falls back to the label, so the ticker has at
    // least one entry.
    const titles = isFullWidth && props.isTitleAnimation ? titleList : titleList.slice(0, 1);
    // Stands under the title inside the text column if the tile is full width and has a label,
    // otherwise below the whole row. The column does not exist without a label, so the second
    // condition must remain the exact opposite of the first.
    const description = !!props.description && (
      <Text variant="label2" weight={700} color={props.descColor || 'black04'}>
        {props.description}
      </Text>
    );
    return (
      <Card
        color={color}
        p="sm"
        gap={space(1)}
        role={onClick && 'button'}
        onClick={onClick && (() => onClick({ label }))}
        testId={props.testId}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: space(2) }}>
          {!!icon && <Icon src={icon} size="md" sameForLight />}
          {!!label && (
            <View style={{ flex: 1 }}>
              <Ticker
                height={height}
                delay={props.delay}
                transitionDuration={props.transitionDuration}
                entries={(titles.length ? titles : [{}]).map((title, i) => (
                  <Title
                    // biome-ignore lint/suspicious/noArrayIndexKey: the same title may come twice
                    key={i}
                    {...title}
                    title={title.title || label}
                    height={height}
                    color={props.labelColor || 'black01'}
                  />
                ))}
              />
              {isFullWidth && description}
            </View>
          )}
        </View>
        {!(isFullWidth && label) && description}
      </Card>
    );
  },
);

/**
 * One entry of the ticker. The height comes from the tile, and `color` serves for the words and
 * for a growth that stands still.
 */
interface TitleProps extends TileTitle {
  height: number;
  color: TextColour;
}

/**
 * Splits a title with the placeholder at the spaces and gives each word a space at its end: "Up
 * $variable today" becomes "Up ", "$variable " and "today ". The comparison therefore includes
 * that space, and the placeholder has to stand alone between spaces; "$variable," would be drawn
 * as written. A title without it stays one piece.
 */
function Title({ title = '', growthPercentage, isPositive = false, height, color }: TitleProps) {
  // `Arrow` takes an actual colour while `Text` takes a colour name, so the name in `ink` is
  // looked up here for the arrow.
  const { text } = useTheme();
  const isStill = directionOf(growthPercentage) === 0;
  const ink = isStill ? color : trendColour(isPositive ? 1 : -1);
  // word by word, so that the growth wraps like any other word
  const parts = title.includes('$variable') ? title.split(' ').map((word) => `${word} `) : [title];
  return (
    <View
      style={{ height, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', alignContent: 'center' }}
    >
      {parts.map((words, i) =>
        words !== '$variable ' ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a sentence keeps its order
          <Text key={i} variant="title2" weight={700} color={color}>
            {words}
          </Text>
        ) : (
          !!growthPercentage && (
            // biome-ignore lint/suspicious/noArrayIndexKey: a sentence keeps its order
            <View key={i} style={{ flexDirection: 'row', alignItems: 'center', gap: 2, marginRight: 4 }}>
              {!isStill && <Arrow isUp={isPositive} colour={text[ink]} />}
              <Text variant="value4" weight={700} color={ink}>
                {growthPercentage}
              </Text>
            </View>
          )
        ),
      )}
    </View>
  );
}
